import type { Dispatch } from 'redux';
import { currentUser, resetUser } from '../state/accounts/actions';
import { getUserInstitutionsSummary } from '../state/group/actions';
import { getProfile } from '../state/profile/actions';
import { APP_PAGE } from '../services/constants/scenes';
import { session } from '../services/session';
import { currentScene } from './navigation';
import { scene } from './scene';
import { HideNavAction, onEnter, onExit } from './scenePresets';

const coming = () => import('../screens/ComingScreen');

const fixedRoom = { ...HideNavAction, gesturesEnabled: false };

/** The scenes that the router itself opens, or that do more than report when they come and go. */
export const routerScenes = {
  initLogin: scene(() => import('../screens/onboarding/InitLogin/InitLogin'), HideNavAction, {
    onEnter: () => {
      if (session.auth.token) onEnter();
    },
  }),
  bindAccount: scene(() => import('../screens/onboarding/BindAccount'), HideNavAction, {
    onExit: (dispatch: Dispatch) => {
      dispatch(resetUser());
      onExit();
    },
  }),
  editBaseInfo: scene(coming, HideNavAction, {
    onExit: (dispatch: Dispatch) => {
      if (currentScene() === APP_PAGE.PROFILE) {
        dispatch(getUserInstitutionsSummary());
        dispatch(getProfile());
        dispatch(currentUser());
      }
      onExit();
    },
  }),
  chatRoom: scene(coming, fixedRoom),
  patientChatRoom: scene(coming, fixedRoom),
};
