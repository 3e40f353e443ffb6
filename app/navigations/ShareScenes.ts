import { scene } from './scene';
import { Action, ownStep } from './scenePresets';

/** The scenes that are opened both from the sign-in and from the signed-in application. */
export const ShareScenes = {
  authCodeEmail: scene(() => import('../screens/auth/AuthCodeEmail'), Action, ownStep),
  setPassword: scene(() => import('../screens/auth/SetPassword'), Action, ownStep),
  resetPassword: scene(() => import('../screens/auth/ResetPassword'), Action, ownStep),
  privacy: scene(() => import('../screens/control/Privacy'), Action),
  agreement: scene(() => import('../screens/control/Agreement'), Action),
};
