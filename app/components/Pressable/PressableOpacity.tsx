import { type Ref, useContext } from 'react';
import {
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { withPreventDoubleTap } from '../../hoc/withPreventDoubleTap';
import { MustFit } from '../../platform/mustFit';

interface DimmingPressableProps extends Omit<PressableProps, 'style'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** How much of the control still shows while the finger is down. */
  opacity?: number;
}

const inBrowser = Platform.OS === 'web';

/**
 * A disabled <button> also disables the controls inside it. So a button with inner controls becomes a plain box while
 * it is disabled.
 */
function spareInnerControls(view: unknown) {
  const button = view as HTMLButtonElement | null;
  if (!button?.querySelector('[tabindex="0"], input')) return;
  button.disabled = false;
  button.removeAttribute('aria-disabled');
}

/** In browsers, a touchable sets `aria-disabled` by `disabled` alone. */
const markDisabled = (isDisabled: boolean) => (view: unknown) =>
  (view as HTMLElement | null)?.setAttribute('aria-disabled', String(isDisabled));

function browserRef({ disabled, 'aria-disabled': isMarked }: DimmingPressableProps) {
  // A new function each time, so that it runs after each drawing.
  if (disabled) return (view: unknown) => spareInnerControls(view);
  return isMarked === undefined ? undefined : markDisabled(isMarked);
}

/** In browsers a button can be pressed, but not selected as a tab can. */
const asPressed = ({ accessibilityRole = 'button', 'aria-selected': isSelected }: DimmingPressableProps) =>
  inBrowser && accessibilityRole === 'button' && isSelected !== undefined
    ? { 'aria-selected': undefined, 'aria-pressed': isSelected }
    : undefined;

/** A touchable that dims while the finger is down, and passes every press. */
export function DimmingPressable({ style, opacity = 0.2, ...props }: DimmingPressableProps) {
  const isInBar = useContext(MustFit);
  // Rows and cards have no height of their own, and grow with their texts.
  const mustFit = isInBar || props.accessibilityRole === 'tab' || StyleSheet.flatten(style)?.height !== undefined;
  return (
    <MustFit value={mustFit}>
      <Pressable
        accessibilityRole="button"
        ref={inBrowser ? browserRef(props) : undefined}
        {...props}
        {...asPressed(props)}
        style={({ pressed }) => [style, pressed && { opacity }]}
      />
    </MustFit>
  );
}

/** The same with a guard against double taps. Use this one for whatever starts an action. */
export const PressableOpacity = withPreventDoubleTap(DimmingPressable);
