import { useEffect, useState } from 'react';
import { Animated, type ModalProps } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { TapShield } from '../../navigations/TapShield';
import { useIsInSight } from '../../navigations/useIsInSight';
import { commonStyles } from '../../theme/commonStyles';
import { useNativeDriver } from '../../theme/motion';

const FADE_TIME = 200;

/**
 * iOS opens only one modal window at a time. A question would never show while another window is open or still closing.
 * This window is a layer above them all.
 */
export function TopWindow({ visible = true, ...props }: ModalProps) {
  const isInSight = useIsInSight();
  return visible && isInSight ? <Layer {...props} /> : null;
}

function Layer({ animationType, accessibilityLabel, onRequestClose, children }: ModalProps) {
  const [opacity] = useState(() => new Animated.Value(animationType === 'none' ? 1 : 0));
  useEffect(() => Animated.timing(opacity, { toValue: 1, duration: FADE_TIME, useNativeDriver }).start(), [opacity]);
  return (
    <FullWindowOverlay>
      <Animated.View
        accessibilityLabel={accessibilityLabel}
        style={[commonStyles.flex1, { opacity }]}
        onAccessibilityEscape={() => onRequestClose?.({} as never)}
      >
        {children}
        <TapShield />
      </Animated.View>
    </FullWindowOverlay>
  );
}
