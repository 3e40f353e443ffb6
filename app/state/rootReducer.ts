import { academy } from './academy/slice';
import { LOGOUT_USER } from './accounts/actions';
import { auth } from './accounts/authSlice';
import { users } from './accounts/usersSlice';
import { achievement } from './achievement/slice';
import { chronicPain } from './chronicPain/slice';
import { circle } from './circle/slice';
import { colleagues } from './colleagues/slice';
import { connection } from './connection/slice';
import { customAcademy } from './customAcademy/slice';
import { edChoose } from './edChoose/slice';
import { events } from './events/slice';
import { experience } from './experience/slice';
import { feeds } from './feeds/slice';
import { group } from './group/slice';
import { kol } from './kol/slice';
import { commonData } from './lookups/slice';
import { medicalEnglish } from './medicalEnglish/slice';
import { medicine } from './medicine/slice';
import { meetup } from './meetup/slice';
import { messages } from './messages/slice';
import { notification } from './notifications/slice';
import { opportunity } from './opportunity/slice';
import { patientCare } from './patientCare/slice';
import { patientMessages } from './patientMessages/slice';
import { point } from './point/slice';
import { profile } from './profile/slice';
import type { Action } from './requests';
import { residencyBases } from './residencyBases/slice';
import { search } from './search/slice';
import { settings } from './settings/slice';
import { navReducer } from './shell/navSlice';
import { storage } from './shell/storageSlice';
import { toast } from './shell/toastSlice';
import { subscribe } from './subscribe/slice';
import { tag } from './tag/slice';
import { uptodate } from './uptodate/slice';

/** The whole of the application's state, a slice for each area. */
const slices = {
  toast,
  users,
  auth,
  storage,
  navReducer,
  feeds,
  connection,
  messages,
  profile,
  commonData,
  settings,
  experience,
  notification,
  opportunity,
  group,
  achievement,
  colleagues,
  academy,
  search,
  uptodate,
  kol,
  events,
  meetup,
  medicalEnglish,
  customAcademy,
  tag,
  point,
  subscribe,
  residencyBases,
  circle,
  patientCare,
  patientMessages,
  medicine,
  chronicPain,
  edChoose,
};

export type RootState = { [Slice in keyof typeof slices]: ReturnType<(typeof slices)[Slice]> };

export function rootReducer(state: RootState | undefined, action: Action): RootState {
  // Signing out leaves nothing of the member behind but the phone's own display choices.
  const current = action.type === LOGOUT_USER.REQUEST ? { storage: state?.storage } : state;
  const entries = Object.entries(slices).map(([name, slice]) => [
    name,
    (slice as (state: unknown, action: Action) => unknown)(current?.[name as keyof typeof current], action),
  ]);
  const next = Object.fromEntries(entries) as RootState;
  const changed = entries.some(([name, slice]) => slice !== state?.[name as keyof RootState]);
  return changed || !state ? next : state;
}
