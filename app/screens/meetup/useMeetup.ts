/*
 * Loads a meetup together with the member's own profile, and offers to put the meetup into the
 * calendar. The order is confirmation, permission, calendar entry, then following on the server,
 * and each step runs only if the one before succeeded. After following, the loaded data is changed
 * in place of a new request.
 */
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { useLanguage } from '../../context/useLanguage';
import { showAlert } from '../../platform/alert';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { MemberSummary } from '../../state/connection/memberSummary';
import { showRootToast } from '../../utils/rootToast';
import { ShownError } from '../../utils/shownError';
import { useUncoveredSending } from '../../utils/useSending';
import { addToCalendar, getCalendarPermission } from './meetupCalendar';

async function read(mId: string) {
  // Both requests run side by side, and if either fails the whole read fails.
  const [{ Meetup: detail, Departments: departments }, profile] = await Promise.all([
    api.getMeetupDetails({ mId }),
    api.getLandingProfile({}),
  ]);
  if (!detail) throw new ShownError(strings('common.fetchError'));
  // An empty MemberIdInGroup also falls back to kqvId, because || is used there and not ??.
  const me: MemberSummary = {
    UserId: profile.kqvId ?? '',
    MemberId: profile.UserContext?.MemberIdInGroup || profile.kqvId || '',
    UserStatus: profile.Status,
    AvatarVersion: profile.AvatarVersion,
    DisplayName: profile.UserPersonal?.DisplayName,
  };
  return { detail, departments, me, userName: profile.UserName };
}

/** A meetup, who is interested in it, and how the member becomes so by putting it into the calendar. */
export function useMeetup(mId: string) {
  const request = useApiRequest(() => read(mId), `${mId} ${useLanguage()}`, { staysCurrent: true });
  const { data } = request;

  // The server comes first, so a failed request leaves the shown data as it was. Then the member
  // goes to the front and the count rises by one, from a missing number to 1.
  const follow = async () => {
    await api.followMeetup({ MeetupId: mId });
    request.change(({ detail, me, ...rest }) => ({
      ...rest,
      me,
      detail: {
        ...detail,
        Followers: [me, ...(detail.Followers ?? [])],
        FollowNumber: (detail.FollowNumber ?? 0) + 1,
      },
    }));
  };
  const [add] = useUncoveredSending(async () => {
    if (!data || !(await getCalendarPermission())) return;
    const { detail, me, userName = '' } = data;
    // Ends without a message, as addToCalendar has already shown its own.
    if (!(await addToCalendar({ ...detail, userName }))) return;
    // Only this puts it among the member's own meetups. After a failure another press does so.
    if (!detail.Followers?.some(({ UserId }) => UserId === me.UserId)) await follow();
    showRootToast(strings('meetup.add_calendar_success'));
  });
  const askToAdd = () =>
    showAlert(
      strings('meetup.add_confirm'),
      strings('meetup.confirm_tips'),
      [
        { text: strings('common.cancel'), style: 'cancel' },
        { text: strings('meetup.OK'), onPress: () => void add() },
      ],
      { cancelable: false },
    );
  return { request, askToAdd };
}
