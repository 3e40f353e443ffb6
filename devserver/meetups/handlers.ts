import type { Paging } from '../../app/state/paging';
import type { Meetup } from '../../app/state/meetup/meetupRecord';
import { acting } from '../accounts/acting';
import type { Handlers, MemberAsker } from '../handlers';
import { pageOf } from '../paging';
import { type Department, departmentEntry, specialtyEntries } from '../people/departments';
import { summaryOf } from '../people/members';
import { matcher } from '../search/matching';
import { meetups, type StoredMeetup, theMeetup } from './meetups';

const LIST_TAKE = 20;
const SHOWN_FOLLOWERS = 10;

type Reader = Pick<MemberAsker, 'account' | 'language'>;

/**
 * Some of the interested members. A reader who is interested comes first, because the application looks for the reader
 * here.
 */
const followersFor = ({ account }: Reader, { followers }: StoredMeetup) =>
  followers
    .toSorted((one, other) => Number(other === account.id) - Number(one === account.id))
    .slice(0, SHOWN_FOLLOWERS)
    .flatMap((id) => summaryOf(id) ?? []);

/** A meetup tells its title in one language: that of the reader. */
const meetupFor = (reader: Reader, meetup: StoredMeetup): Meetup => ({
  kqvId: meetup.id,
  Title: meetup.titles[reader.language],
  StartDate: new Date(meetup.startsAt).toISOString(),
  EndDate: new Date(meetup.endsAt).toISOString(),
  HourMinuteSelected: meetup.HourMinuteSelected,
  Country: meetup.Country,
  State: meetup.State,
  City: meetup.City,
  MainTag: meetup.mainTagId ? { TagId: meetup.mainTagId } : undefined,
  IncludeAllDepartments: meetup.IncludeAllDepartments,
  FollowNumber: meetup.followers.length,
  Followers: followersFor(reader, meetup),
});

const soonestFirst = (one: StoredMeetup, other: StoredMeetup) => one.startsAt - other.startsAt;

const pageFor = (reader: Reader, found: StoredMeetup[], paging: Paging) => ({
  Meetups: pageOf(found, paging, LIST_TAKE).map((meetup) => meetupFor(reader, meetup)),
  Total: found.length,
});

function idsIn(text?: string): string[] {
  const ids: unknown = text ? JSON.parse(text) : [];
  return Array.isArray(ids) ? ids : [];
}

export const meetupHandlers: Handlers = {
  getMeetups({ startDate, endDate, departmentIds, st = '', ...paging }, asker) {
    const wanted = idsIn(departmentIds);
    const matches = matcher(st);
    const found = meetups.filter(
      ({ titles, startsAt, endsAt, departments, IncludeAllDepartments }) =>
        endsAt >= Number(startDate ?? -Infinity) &&
        startsAt <= Number(endDate ?? Infinity) &&
        (!wanted.length || IncludeAllDepartments || departments.some((id) => wanted.includes(id))) &&
        (!st.trim() || matches(titles)),
    );
    return pageFor(asker, found.sort(soonestFirst), paging);
  },
  getMyFollowedMeetups({ past, ...paging }, asker) {
    const isOver = ({ endsAt }: StoredMeetup) => endsAt < Date.now();
    const own = meetups.filter(
      (meetup) => meetup.followers.includes(asker.account.id) && isOver(meetup) === (past === 'true'),
    );
    own.sort(soonestFirst);
    return pageFor(asker, past === 'true' ? own.reverse() : own, paging);
  },
  getMeetupDetails({ mId }, asker) {
    const meetup = theMeetup(mId);
    return {
      Meetup: { ...meetupFor(asker, meetup), HtmlContent: meetup.texts[asker.language] },
      Departments: meetup.departments.map((id) => departmentEntry(id as Department)),
    };
  },
  getDepartmentsForFilter: specialtyEntries,
  getMeetupParticipants: ({ mId, ...paging }) =>
    pageOf(theMeetup(mId).followers, paging).flatMap((id) => summaryOf(id) ?? []),
  followMeetup({ MeetupId }, asker) {
    const { id } = acting(asker);
    const { followers } = theMeetup(MeetupId);
    if (!followers.includes(id)) meetups.change(MeetupId, { followers: [id, ...followers] });
  },
};
