import type { ComponentType, ReactNode } from 'react';
import type { Dispatch } from 'redux';
import { fetchedLater } from '../hoc/fetchedLater';

/** What may be said of a scene beside its screen. */
export interface SceneSettings {
  /** Runs when the scene starts being shown; `currentScene` already names it. */
  onEnter?(dispatch: Dispatch): void;
  /** Runs when the scene stops being shown; `currentScene` already names the one shown after it. */
  onExit?(dispatch: Dispatch): void;
  hideNavBar?: boolean;
  hideTabBar?: boolean;
  /** False: the scene cannot be swiped away. */
  gesturesEnabled?: boolean;
  /** Where links lead to this scene; a piece that begins with ":" names a parameter. */
  path?: string | string[];
}

export interface SceneRow extends SceneSettings {
  Screen: ComponentType<{ fallback: ReactNode }>;
}

export interface Scene<Params = Record<string, unknown>> extends SceneRow {
  /** Only for the type: what the scene is opened with. */
  readonly params?: Params;
}

/** A row of the scene table: its screen is loaded when the scene is first opened. */
export const scene = <Params = Record<string, unknown>>(
  load: () => Promise<unknown>,
  ...settings: SceneSettings[]
): Scene<Params> =>
  Object.assign({ Screen: fetchedLater(load as () => Promise<{ default: ComponentType }>) }, ...settings);
