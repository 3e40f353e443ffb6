import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { Meetup } from '../../app/state/meetup/meetupRecord';
import { Refusal } from '../handlers';
import { collection } from '../records';

type Told = 'HourMinuteSelected' | 'Country' | 'State' | 'City' | 'IncludeAllDepartments';

export interface StoredMeetup extends Pick<Meetup, Told> {
  id: string;
  titles: NameByLanguage;
  /** As HTML. */
  texts: NameByLanguage;
  startsAt: number;
  endsAt: number;
  /** The tag of posts that are written about the meetup afterwards. */
  mainTagId?: string;
  departments: string[];
  /** Members who are interested, the latest first. */
  followers: string[];
}

export const meetups = collection<StoredMeetup>('meetup');

export function theMeetup(id: string | undefined) {
  const meetup = meetups.get(id);
  if (!meetup) throw new Refusal('This conference has been removed.', '该会议已被删除。');
  return meetup;
}
