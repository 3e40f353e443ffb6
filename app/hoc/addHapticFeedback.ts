import { lightTap } from '../platform/haptics';

/** Lets the phone confirm a press with a light tap before its handler runs. */
export const addHapticFeedback =
  <Arguments extends unknown[], Result>(handler: (...given: Arguments) => Result) =>
  (...given: Arguments) => {
    lightTap();
    return handler(...given);
  };
