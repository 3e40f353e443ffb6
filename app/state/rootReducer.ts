import { academy } from './academy/slice';
import { auth } from './accounts/authSlice';
import { LOGOUT_USER } from './accounts/actions';
import { users } from './accounts/usersSlice';
import { circle } from './circle/slice';
import { connection } from './connection/slice';
import { events } from './events/slice';
import { feeds } from './feeds/slice';
import { group } from './group/slice';
import { commonData } from './lookups/slice';
import { medicalEnglish } from './medicalEnglish/slice';
import type { ChatSessionSummary } from './messages/actions';
import { notification } from './notifications/slice';
import { opportunity } from './opportunity/slice';
import { profile } from './profile/slice';
import { type Action, createReducer } from './requests';
import { search } from './search/slice';
import { settings } from './settings/slice';
import { navReducer } from './shell/navSlice';
import { storage } from './shell/storageSlice';
import { toast } from './shell/toastSlice';
import { tag } from './tag/slice';

/** The slice of an area that is still to be built, with what others already read of it. */
const coming = <State extends object>(initialState: State = {} as State) => createReducer(initialState, []);

/** The whole of the application's state, a slice for each area. */
const slices = {
  toast,
  users,
  auth,
  storage,
  navReducer,
  feeds,
  connection,
  messages: coming({ sessions: [] as ChatSessionSummary[] }),
  profile,
  commonData,
  settings,
  experience: coming(),
  notification,
  opportunity,
  group,
  achievement: coming(),
  colleagues: coming(),
  academy,
  search,
  uptodate: coming(),
  kol: coming(),
  events,
  meetup: coming(),
  medicalEnglish,
  customAcademy: coming(),
  tag,
  point: coming(),
  subscribe: coming(),
  residencyBases: coming(),
  circle,
  patientCare: coming({
    waitingConsultationCount: 0,
    newConsultationMessageCount: 0,
    newFollowUpMessageCount: 0,
    pendingPatientNumber: 0,
  }),
  patientMessages: coming(),
  medicine: coming(),
  chronicPain: coming({
    phoneWaitingNumber: 0,
    /** The doctor's own practice. */
    practiceInfo: null as { kqvId?: string } | null,
  }),
  edChoose: coming(),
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
