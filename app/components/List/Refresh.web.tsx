import { cloneElement, type MouseEvent, type ReactElement, useEffect, useRef, useState } from 'react';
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
import { useTheme } from '../../context/ThemeManager';
import { createStyles, styleVariable } from '../../theme/styleSheet';

const RESTING_PLACE = 56;
const LOWEST_PLACE = 88;

interface Props extends RefreshControlProps {
  /** Both are handed over by the scroll view that this control belongs to. */
  style?: StyleProp<ViewStyle>;
  children?: ReactElement<ScrollViewProps>;
}

/** Pull to refresh by finger or mouse; the browser has no control of its own for it. */
export function Refresh({ refreshing, onRefresh, enabled = true, tintColor, style, children }: Props) {
  useTheme();
  const box = useRef<View>(null);
  const place = useRef(new Animated.Value(0)).current;
  const [isShown, setShown] = useState(refreshing);
  const wasPulled = useRef(false);
  const newest = useRef({ refreshing, onRefresh, enabled });
  newest.current = { refreshing, onRefresh, enabled };

  const moveTo = (toValue: number, then?: () => void) =>
    Animated.timing(place, { toValue, duration: 200, useNativeDriver: false }).start(({ finished }) => finished && then?.());
  const hide = () => moveTo(0, () => setShown(false));

  useEffect(() => {
    if (refreshing) {
      setShown(true);
      moveTo(RESTING_PLACE);
    } else {
      hide();
    }
  }, [refreshing]);

  const pull = useRef(
    PanResponder.create({
      onMoveShouldSetPanResponderCapture(_, { dx, dy }) {
        const scroller = (box.current as unknown as HTMLElement).firstElementChild;
        const canPull = newest.current.enabled && !newest.current.refreshing && scroller?.scrollTop === 0;
        return canPull && dy > 8 && dy > 2 * Math.abs(dx);
      },
      onPanResponderGrant() {
        wasPulled.current = true;
        setShown(true);
      },
      onPanResponderMove: (_, { dy }) => place.setValue(Math.min(LOWEST_PLACE, Math.max(0, dy / 2))),
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: hide,
      onPanResponderRelease(_, { dy }) {
        hide();
        if (dy / 2 >= RESTING_PLACE) newest.current.onRefresh?.();
      },
    }),
  ).current;

  /** A mouse that lets go of the list has still clicked the row below it. */
  const dropClick = {
    onClickCapture(event: MouseEvent) {
      if (wasPulled.current) event.stopPropagation();
      wasPulled.current = false;
    },
  };

  return (
    <View ref={box} style={[style, styles.box]} {...pull.panHandlers} {...dropClick}>
      {children && cloneElement(children, { style: styles.scroller })}
      {isShown && (
        <Animated.View style={[styles.spinner, { transform: [{ translateY: place }] }]}>
          <ActivityIndicator size="small" color={tintColor ?? styleVariable('$fontColor3')} />
        </Animated.View>
      )}
    </View>
  );
}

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
