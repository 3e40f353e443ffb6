import { academyWorkers } from './academy/workers';
import { circleWorkers } from './circle/workers';
import { connectionWorkers } from './connection/workers';
import { eventsWorkers } from './events/workers';
import { groupWorkers } from './group/workers';
import { kolWorkers } from './kol/workers';
import { lookupWorkers } from './lookups/workers';
import { opportunityWorkers } from './opportunity/workers';
import { profileWorkers } from './profile/workers';
import { tagWorkers } from './tag/workers';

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
];
