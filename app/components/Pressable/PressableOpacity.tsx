import { useContext } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { withPreventDoubleTap } from '../../hoc/withPreventDoubleTap';
import { MustFit } from '../../platform/mustFit';

interface DimmingPressableProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** How much of the control still shows while the finger is down. */
  opacity?: number;
}

const inBrowser = Platform.OS === 'web';

/** A disabled <button> disables the controls in it, too. One that holds some is a mere box while it is disabled. */
function spareInnerControls(view: unknown) {
  const button = view as HTMLButtonElement | null;
  if (!button?.querySelector('[tabindex="0"], input')) return;
  button.disabled = false;
  button.removeAttribute('aria-disabled');
}

// By itself the space bar presses nothing but buttons in a browser: no tab, no check box.
const SPACE_PRESSES = inBrowser && {
  onKeyDown(event: KeyboardEvent) {
    const control = event.currentTarget as HTMLElement;
    if (event.key !== ' ' || event.target !== control || control.tagName === 'BUTTON') return;
    event.preventDefault();
    control.click();
  },
};

/** A touchable that dims while the finger is down, and passes every press. */
export function DimmingPressable({ style, opacity = 0.2, ...props }: DimmingPressableProps) {
  const isInBar = useContext(MustFit);
  // Rows and cards have no height of their own, and grow with their texts.
  const mustFit = isInBar || props.accessibilityRole === 'tab' || StyleSheet.flatten(style)?.height !== undefined;
  return (
    <MustFit value={mustFit}>
      <Pressable
        accessibilityRole="button"
        {...SPACE_PRESSES}
        // A new function each time, so that it runs after each drawing.
        ref={inBrowser && props.disabled ? (view) => spareInnerControls(view) : undefined}
        {...props}
        style={({ pressed }) => [style, pressed && { opacity }]}
      />
    </MustFit>
  );
}

/** The same behind the double-tap guard: the one to take for whatever starts an action. */
export const PressableOpacity = withPreventDoubleTap(DimmingPressable);
