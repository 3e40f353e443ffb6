import { CURRENT_SCENES } from '../../services/constants/scenes';
import { action, actionType, createReducer, createRequestTypes, on } from '../requests';

const MOST_SCENES = 20;
const KEPT_SCENES = 9;

/** Put each time a scene gains focus. */
const FOCUS_SCENE = actionType<{ routeName: string }>('FOCUS_SCENE');
export const REMOVE_CHAT_ROOM_SCENE = createRequestTypes('REMOVE_CHAT_ROOM_SCENE');

export const focusScene = (routeName: string) => action(FOCUS_SCENE, { routeName });
export const removeChatRoomScene = () => action(REMOVE_CHAT_ROOM_SCENE.REQUEST);

/** The scenes that gained focus lately, newest first. */
export const navReducer = createReducer<{ scenes: string[] }>({ scenes: [] }, [
  on(FOCUS_SCENE, ({ scenes }, { routeName }) => ({
    scenes: [routeName, ...(scenes.length > MOST_SCENES ? scenes.slice(0, KEPT_SCENES) : scenes)],
  })),
  on(REMOVE_CHAT_ROOM_SCENE.REQUEST, ({ scenes }) => {
    const newest = scenes.indexOf(CURRENT_SCENES.patientChatRoom);
    if (newest >= 0) scenes.splice(newest, 1);
  }),
]);
