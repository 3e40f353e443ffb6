import type { Dispatch } from 'redux';
import { resetUser } from '../state/accounts/actions';
import * as InitLogin from '../screens/onboarding/InitLogin/InitLogin';
import type { ChatRoomParams, PatientChatRoomParams } from '../state/chat/sceneParams';
import { session } from '../services/session';
import { scene } from './scene';
import { Action, onEnter, onExit, ownStep } from './scenePresets';

const chatRooms = () => import('../screens/chat/ChatRoom');
const fixedRoom = { ...Action, gesturesEnabled: false };

/** The scenes that the router itself opens, or that do more than report when they come and go. */
export const routerScenes = {
  // Comes with the application, whose first scene it is.
  initLogin: scene(async () => InitLogin, Action, ownStep, {
    onEnter: () => {
      if (session.auth.token) onEnter();
    },
  }),
  bindAccount: scene(() => import('../screens/onboarding/BindAccount'), Action, ownStep, {
    onExit: (dispatch: Dispatch) => {
      dispatch(resetUser());
      onExit();
    },
  }),
  editBaseInfo: scene(() => import('../screens/profile/EditBaseInfo/EditBaseInfo'), Action),
  chatRoom: scene<ChatRoomParams>(async () => ({ default: (await chatRooms()).ChatRoom }), fixedRoom),
  patientChatRoom: scene<PatientChatRoomParams>(
    async () => ({ default: (await chatRooms()).PatientChatRoom }),
    fixedRoom,
    {
      membersOnly: true,
    },
  ),
};
