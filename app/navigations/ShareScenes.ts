import { scene } from './scene';
import { Action } from './scenePresets';

/** The scenes that both the road into an account and the signed-in application open. */
export const ShareScenes = {
  authCodeEmail: scene(() => import('../screens/auth/AuthCodeEmail'), Action),
  setPassword: scene(() => import('../screens/auth/SetPassword'), Action),
  resetPassword: scene(() => import('../screens/auth/ResetPassword'), Action),
  privacy: scene(() => import('../screens/control/Privacy'), Action),
  agreement: scene(() => import('../screens/control/Agreement'), Action),
};
