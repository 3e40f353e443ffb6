import { isAuthUser } from '../services/session';
import { openScene } from './navigation';

interface Options {
  /** The handler runs for everybody. */
  exempt?: boolean;
  /** Runs before the sign-in screen opens, for instance to close a sheet. */
  onRefused?: () => void;
}

/** Lets a press handler run for members only; everybody else is sent to the sign-in screen. */
export const authDecorator =
  <Arguments extends unknown[], Result>(
    handler: (...given: Arguments) => Result,
    { exempt, onRefused }: Options = {},
  ) =>
  (...given: Arguments): Result | undefined => {
    if (exempt || isAuthUser()) return handler(...given);
    onRefused?.();
    openScene('onboard');
    return undefined;
  };
