import { academyWorkers } from './academy/workers';
import { endedSessionsWatcher } from './accounts/endedSessions';
import { achievementWorkers } from './achievement/workers';
import { chronicPainWorkers } from './chronicPain/workers';
import { circleWorkers } from './circle/workers';
import { colleaguesWorkers } from './colleagues/workers';
import { connectionWorkers } from './connection/workers';
import { customAcademyWorkers } from './customAcademy/workers';
import { eventsWorkers } from './events/workers';
import { experienceWorkers } from './experience/workers';
import { groupWorkers } from './group/workers';
import { kolWorkers } from './kol/workers';
import { lookupWorkers } from './lookups/workers';
import { medicalEnglishWorkers } from './medicalEnglish/workers';
import { medicineWorkers } from './medicine/workers';
import { meetupWorkers } from './meetup/workers';
import { messagesWorkers } from './messages/workers';
import { opportunityWorkers } from './opportunity/workers';
import { patientCareWorkers } from './patientCare/workers';
import { patientMessagesWorkers } from './patientMessages/workers';
import { pointWorkers } from './point/workers';
import { profileWorkers } from './profile/workers';
import { residencyBasesWorkers } from './residencyBases/workers';
import { searchWorkers } from './search/workers';
import { subscribeWorkers } from './subscribe/workers';
import { tagWorkers } from './tag/workers';
import { uptodateWorkers } from './uptodate/workers';

/** The request workers that the first screen does without, a set for each area, in the order in which they start. */
export const areaWorkers = [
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
  messagesWorkers,
  experienceWorkers,
  achievementWorkers,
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
  patientMessagesWorkers,
  medicineWorkers,
  chronicPainWorkers,
  [endedSessionsWatcher],
];
