import type { ComponentType, ReactNode } from 'react';
import type { Dispatch } from 'redux';
import { fetchedLater } from '../hoc/fetchedLater';

/** What may be said of a scene beside its screen. */
export interface SceneSettings {
  /** Runs when the scene starts being shown; `currentScene` already names it. */
  onEnter?(dispatch: Dispatch): void;
  /** Runs when the scene stops being shown; `currentScene` already names the one shown after it. */
  onExit?(dispatch: Dispatch): void;
  /** False: the scene cannot be swiped away. */
  gesturesEnabled?: boolean;
  /** The scene always comes in from the bottom; others do when they are opened with `isModal`. */
  isModal?: boolean;
  /** It shows patients or the member's practice: whoever has not signed in is asked to do so instead. */
  membersOnly?: boolean;
  /** Something new begins there for a patient: a doctor without an open practice is invited to open one instead. */
  needsPractice?: boolean;
  /** A step of the application itself: no link, push, banner or record of the server may name it. */
  isOwnStep?: boolean;
  /** Where links lead to this scene; a piece that begins with ":" names a parameter. */
  path?: string | string[];
}

export interface SceneRow extends SceneSettings {
  Screen: ComponentType<{ fallback: ReactNode }> & { fetch(): Promise<void> };
}

export interface Scene<Params> extends SceneRow {
  /** Only for the type: what the scene is opened with. */
  readonly params?: Params;
}

/** What the screen receives beside the parameters. */
type Added = 'routeName';
type ParamsOf<Props> = Props extends unknown ? Omit<Props, Added> : never;

/**
 * A row of the scene table. Its screen is loaded when the scene is first opened, and its properties tell which
 * parameters the scene takes.
 */
export const scene = <Props extends object = object>(
  load: () => Promise<{ default: (props: Props) => ReactNode }>,
  ...settings: SceneSettings[]
): Scene<ParamsOf<Props>> => Object.assign({ Screen: fetchedLater(load) }, ...settings);
