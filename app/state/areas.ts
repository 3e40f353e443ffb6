import { academy } from './academy/slice';
import { academyWorkers } from './academy/workers';
import { endedSessionsWatcher } from './accounts/endedSessions';
import { achievement } from './achievement/slice';
import { awardWorkers } from './achievement/workers';
import { chronicPain } from './chronicPain/slice';
import { chronicPainWorkers } from './chronicPain/workers';
import { circle } from './circle/slice';
import { circleWorkers } from './circle/workers';
import { colleagues } from './colleagues/slice';
import { colleaguesWorkers } from './colleagues/workers';
import { connection } from './connection/slice';
import { connectionWorkers } from './connection/workers';
import { customAcademy } from './customAcademy/slice';
import { customAcademyWorkers } from './customAcademy/workers';
import { edChoose } from './edChoose/slice';
import { events } from './events/slice';
import { eventsWorkers } from './events/workers';
import { experience } from './experience/slice';
import { experienceWorkers } from './experience/workers';
import { feeds } from './feeds/slice';
import { feedsWorkers } from './feeds/workers';
import { group } from './group/slice';
import { groupWorkers } from './group/workers';
import { kol } from './kol/slice';
import { kolWorkers } from './kol/workers';
import { commonData } from './lookups/slice';
import { lookupWorkers } from './lookups/workers';
import { medicalEnglish } from './medicalEnglish/slice';
import { medicalEnglishWorkers } from './medicalEnglish/workers';
import { medicine } from './medicine/slice';
import { medicineWorkers } from './medicine/workers';
import { meetup } from './meetup/slice';
import { meetupWorkers } from './meetup/workers';
import { messages } from './messages/slice';
import { chatWorkers } from './messages/workers';
import { notification } from './notifications/slice';
import { correctionWatcher } from './notifications/numbers';
import { otherWindowsWatcher } from './notifications/otherWindowsWatcher';
import { notificationCountWorkers } from './notifications/workers';
import { opportunity } from './opportunity/slice';
import { opportunityWorkers } from './opportunity/workers';
import { patientCare } from './patientCare/slice';
import { patientCareWorkers } from './patientCare/workers';
import { patientMessages } from './patientMessages/slice';
import { patientChatWorkers } from './patientMessages/workers';
import { point } from './point/slice';
import { pointWorkers } from './point/workers';
import { profile } from './profile/slice';
import { profileWorkers } from './profile/workers';
import { residencyBases } from './residencyBases/slice';
import { residencyBasesWorkers } from './residencyBases/workers';
import { search } from './search/slice';
import { searchWorkers } from './search/workers';
import { appBadgeWatcher } from './shell/appBadgeCount';
import { subscribe } from './subscribe/slice';
import { subscribeWorkers } from './subscribe/workers';
import { tag } from './tag/slice';
import { tagWorkers } from './tag/workers';
import { uptodate } from './uptodate/slice';
import { uptodateWorkers } from './uptodate/workers';

/** What the application holds of its areas once somebody is signed in. */
export const areaSlices = {
  feeds,
  connection,
  messages,
  profile,
  commonData,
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

/** The request workers of the areas, a set for each, in the order in which they start. */
export const areaWorkers = [
  feedsWorkers,
  notificationCountWorkers,
  connectionWorkers,
  profileWorkers,
  lookupWorkers,
  opportunityWorkers,
  groupWorkers,
  kolWorkers,
  academyWorkers,
  eventsWorkers,
  tagWorkers,
  circleWorkers,
  chatWorkers,
  experienceWorkers,
  awardWorkers,
  colleaguesWorkers,
  uptodateWorkers,
  meetupWorkers,
  medicalEnglishWorkers,
  customAcademyWorkers,
  pointWorkers,
  searchWorkers,
  subscribeWorkers,
  residencyBasesWorkers,
  patientCareWorkers,
  patientChatWorkers,
  medicineWorkers,
  chronicPainWorkers,
  [endedSessionsWatcher, otherWindowsWatcher, correctionWatcher, appBadgeWatcher],
];
