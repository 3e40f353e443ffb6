import { analytics } from '../services/analytics';
import { currentParams, currentScene } from './navigation';
import type { SceneSettings } from './scene';

let lastPageName = '';

export function onEnter() {
  const { umengPageKey = '' } = currentParams() as { umengPageKey?: string };
  lastPageName = `${currentScene()}${umengPageKey}`;
  analytics.onPageStart(lastPageName);
}

export const onExit = () => analytics.onPageEnd(lastPageName);

/** The scene tells the usage statistics when it starts and stops being shown. */
export const Action: SceneSettings = { onEnter, onExit };
export const modal: SceneSettings = { ...Action, isModal: true };
/** For scenes with patients or the member's practice. */
export const forMembers: SceneSettings = { ...Action, membersOnly: true };
/** For scenes in which something new begins for a patient; what was begun needs no open practice. */
export const forPractice: SceneSettings = { ...forMembers, needsPractice: true };
/** For scenes that would mislead whoever comes there by a link: sign-in, what tells that something was sent, debugging. */
export const ownStep: SceneSettings = { isOwnStep: true };
