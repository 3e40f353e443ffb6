import type { View } from 'react-native';

/** Gives a view the whole screen. On a phone the application has it already. */
export const fullScreen = {
  enter: (_view: View | null) => undefined as void,
  leave: () => undefined as void,
  /** Tells when the member leaves by a way of the browser's own. */
  onLeft: (_listener: () => void) => () => undefined as void,
};
