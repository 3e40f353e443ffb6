import type { SuggestedInstitution } from './institution';

/** An institution as its own page shows it. */
export interface GroupDetail extends SuggestedInstitution {
  BusinessType?: string;
  Classification?: string;
  /** What the signed-in member may do there; `Maintain` lets a moderator speak in its name. */
  CanDoList?: { Maintain?: boolean };
}
