import { scene } from './scene';
import { HideNavAction } from './scenePresets';

/** The scenes that both the road into an account and the signed-in application open. */
export const ShareScenes = {
  authCodeEmail: scene(() => import('../screens/auth/AuthCodeEmail'), HideNavAction),
  setPassword: scene<{ oldPassword?: string }>(() => import('../screens/auth/SetPassword'), HideNavAction),
  resetPassword: scene<{ userName?: string }>(() => import('../screens/auth/ResetPassword'), HideNavAction),
  privacy: scene(() => import('../screens/control/Privacy'), HideNavAction),
  agreement: scene(() => import('../screens/control/Agreement'), HideNavAction),
};
