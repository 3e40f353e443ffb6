import { cloneElement, type ReactElement, type RefObject, useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  PanResponder,
  type RefreshControlProps,
  type ScrollViewProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { type Themed, withConsumerComponent } from '../../context/ThemeManager';
import { dropClick } from '../../platform/dropClick';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { themeValues } from '../../theme/themeValues';
import { useNewest } from '../../utils/useNewest';

const RESTING_PLACE = 56;
const LOWEST_PLACE = 88;

const elementOf = (view: RefObject<View | null>) => view.current as unknown as HTMLElement;

interface Props extends RefreshControlProps {
  /** Handed over by the scroll view that this control belongs to, which comes as the child. */
  style?: StyleProp<ViewStyle>;
}

/** Pull to refresh by finger or mouse; the browser has no control of its own for it. */
export const Refresh = withConsumerComponent(function Refresh({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  style,
  children,
  theme,
}: Props & Themed) {
  const box = useRef<View>(null);
  const [place] = useState(() => new Animated.Value(0));
  const [isPulled, setPulled] = useState(false);
  const newest = useNewest({ refreshing, onRefresh, enabled });

  useEffect(() => {
    if (!refreshing) return undefined;
    Animated.timing(place, { toValue: RESTING_PLACE, duration: 200, useNativeDriver: false }).start();
    return () => place.setValue(0);
  }, [refreshing, place]);

  const letGo = () => {
    setPulled(false);
    elementOf(box).style.userSelect = '';
  };
  // oxlint-disable-next-line react/refs -- the handlers run on touches, not now
  const [pull] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture(_, { dx, dy }) {
        const isAtTop = elementOf(box).firstElementChild?.scrollTop === 0;
        const canPull = newest.current.enabled && !newest.current.refreshing && isAtTop;
        return canPull && dy > 8 && dy > 2 * Math.abs(dx);
      },
      onPanResponderGrant() {
        setPulled(true);
        // The mouse would mark the text of the rows as well.
        window.getSelection()?.removeAllRanges();
        elementOf(box).style.userSelect = 'none';
      },
      onPanResponderMove: (_, { dy }) => place.setValue(Math.min(LOWEST_PLACE, Math.max(0, dy / 2))),
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: letGo,
      onPanResponderRelease(_, { dy }) {
        letGo();
        dropClick();
        if (dy / 2 >= RESTING_PLACE) newest.current.onRefresh?.();
      },
    }),
  );

  return (
    <View ref={box} style={[style, styles.box]} {...pull.panHandlers}>
      {children && cloneElement(children as ReactElement<ScrollViewProps>, { style: styles.scroller })}
      {(refreshing || isPulled) && (
        <Animated.View style={[styles.spinner, { transform: [{ translateY: place }] }]}>
          <ActivityIndicator
            accessibilityLabel={strings('common.loading')}
            size="small"
            color={tintColor ?? themeValues[theme].$fontColor3}
          />
        </Animated.View>
      )}
    </View>
  );
});

const styles = createStyles({
  box: { overflow: 'hidden' },
  // The browser's own pull to refresh would load the whole application anew.
  scroller: { flex: 1, overflowX: 'hidden', overflowY: 'auto', overscrollBehaviorY: 'contain' } as object,
  spinner: {
    position: 'absolute',
    top: -40,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: '$backgroundThirdColor',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
});
