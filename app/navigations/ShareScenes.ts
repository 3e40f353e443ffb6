import { scene } from './scene';
import { Action, ownStep } from './scenePresets';

/** The scenes that both the road into an account and the signed-in application open. */
export const ShareScenes = {
  authCodeEmail: scene(() => import('../screens/auth/AuthCodeEmail'), Action, ownStep),
  setPassword: scene(() => import('../screens/auth/SetPassword'), Action, ownStep),
  resetPassword: scene(() => import('../screens/auth/ResetPassword'), Action, ownStep),
  privacy: scene(() => import('../screens/control/Privacy'), Action),
  agreement: scene(() => import('../screens/control/Agreement'), Action),
};
