import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { useLanguage } from '../../context/useLanguage';
import { showAlert } from '../../platform/alert';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { MemberSummary } from '../../state/connection/memberSummary';
import { showError, showRootToast } from '../../utils/rootToast';
import { useSending } from '../../utils/useSending';
import { addToCalendar, getCalendarPermission } from './meetupCalendar';

async function read(mId: string) {
  const [reply, profile] = await Promise.all([api.getMeetupDetails({ mId }), api.getLandingProfile({})]);
  const me: MemberSummary = {
    UserId: profile.kqvId ?? '',
    MemberId: profile.UserContext?.MemberIdInGroup || profile.kqvId || '',
    UserStatus: profile.Status,
    AvatarVersion: profile.AvatarVersion,
    DisplayName: profile.UserPersonal?.DisplayName,
  };
  return { detail: reply?.Meetup, departments: reply?.Departments ?? [], me, userName: profile.UserName };
}

/** A meetup, who is interested in it, and how the member becomes so by putting it into the calendar. */
export function useMeetup(mId: string) {
  const request = useApiRequest(() => read(mId), `${mId} ${useLanguage()}`);
  const { data } = request;
  const detail = data?.detail;
  const followers = detail?.Followers ?? [];
  const isFollowed = followers.some(({ UserId }) => UserId === data?.me.UserId);

  const follow = async () => {
    try {
      await api.followMeetup({ MeetupId: mId });
      request.change(({ detail: held, me, ...rest }) => ({
        ...rest,
        me,
        detail: held && {
          ...held,
          Followers: [me, ...(held.Followers ?? [])],
          FollowNumber: (held.FollowNumber ?? 0) + 1,
        },
      }));
    } catch (error) {
      showError(error);
    }
  };
  const [add] = useSending(async () => {
    if (!(await getCalendarPermission())) return;
    if (!(await addToCalendar({ ...detail, userName: data?.userName ?? '' }))) return;
    if (!isFollowed) await follow();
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
  return { ...request, detail, departments: data?.departments, followers, number: detail?.FollowNumber ?? 0, askToAdd };
}
