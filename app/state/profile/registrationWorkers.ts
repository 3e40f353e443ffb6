/*
 * Carries out the registration steps: each worker sends one to the server, puts the SUCCESS and
 * then opens what comes next. The name and the import also put currentUser before moving on. A
 * failing call ends the worker before its move, so the member stays on the step.
 */
import { call, put } from 'typed-redux-saga';
import { jumpToScene } from '../../navigations/navigation';
import { shownScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { APP_PAGE } from '../../services/constants/scenes';
import { session } from '../../services/session';
import { currentUser } from '../accounts/actions';
import { action, inTurn } from '../requests';
import * as own from './actions';

/** What a registration goes on with, unless the member has left the present step by the time the server answers. */
function stepsFromHere() {
  // Must be taken before the server call, so that the scene is the one shown when the worker
  // began, not the one shown when the answer comes.
  const { open, isShown } = shownScene();
  return {
    chooseType: () => open('currentUserType'),
    fillIn: () => open('editBaseInfo'),
    // isShown is asked at the jump, not earlier, as the member may leave during the call.
    enter: () => void (isShown() && jumpToScene(APP_PAGE.FEEDS)),
  };
}

/** Steps with which somebody new tells who they are. */
export const registrationWorkers = [
  inTurn(own.UPDATE_FIRST_LAST_NAME, function* ({ data }) {
    const { chooseType, enter } = stepsFromHere();
    yield* put(action(own.UPDATE_FIRST_LAST_NAME.SUCCESS, { data: (yield* call(api.updateMyProfile, data)) ?? data }));
    yield* put(currentUser());
    if (data.isGoApp) enter();
    else chooseType();
  }),
  inTurn(own.IMPORT_MY_PROFILE, function* ({ stagedUserId }) {
    const { chooseType } = stepsFromHere();
    const data = yield* call(api.importMeFromStagedUser, { StagedUserId: stagedUserId });
    yield* put(action(own.IMPORT_MY_PROFILE.SUCCESS, { data }));
    yield* put(currentUser());
    chooseType();
  }),
  inTurn(own.UPDATE_USER_TYPE, function* ({ userType: { type, note }, noRouter }) {
    const { fillIn } = stepsFromHere();
    yield* call(api.updateUserType, { UserType: type, UserTypeNote: note });
    yield* put(action(own.UPDATE_USER_TYPE.SUCCESS));
    // Returning here also leaves session.auth.status untouched.
    if (noRouter) return;
    fillIn();
    session.auth.status = '';
  }),
];
