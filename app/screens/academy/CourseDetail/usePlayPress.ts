/*
 * Decides what a press on a course's cover leads to, from the broadcast's status, the state of the
 * meeting kit and the member's profile. A press first passes `authDecorator`, then the profile
 * check, and then either enters the meeting or starts the film through the caller's `play`. The
 * kit is prepared ahead of the press, and `isPreparing` lets the caller show that.
 */
import { useSelector } from 'react-redux';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { useLanguage } from '../../../context/useLanguage';
import { authDecorator } from '../../../navigations/authDecorator';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { session } from '../../../services/session';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { CourseDetail } from '../../../state/academy/courseDetail';
import { LIVE_SUB_BROAD_CAST_TYPE } from '../../../state/academy/courseTypes';
import type { RootState } from '../../../state/rootReducer';
import type { useBroadcastStatus } from './broadcastTimes';
import { joinZoomMeeting, showLiveNotStart, useMeetingKit } from './liveMeeting';

const { Upcoming, Live } = LIVE_SUB_BROAD_CAST_TYPE;

const showEditBaseInfoDialog = () =>
  ShowConfirmDialog.show({
    title: strings('profile.complete_profile'),
    message: strings('profile.complete_profile_can_play_video'),
    buttonRightName: strings('profile.to_edit'),
    onRightPress: () => openScene('editBaseInfo', { required: true }),
  });

/** What a press on the cover of a course does: it plays a recording, or enters a broadcast. */
export function usePlayPress(course: CourseDetail, now: ReturnType<typeof useBroadcastStatus>, play: () => void) {
  const language = useLanguage();
  const { kqvId, LiveMeetingId, Protected } = course;
  const { status, canJoin, isFarAhead } = now;
  // `canJoin` turns true 15 minutes before the start, and the kit is prepared from then on. Before
  // that, and without a meeting number, the answer is 'ready' because nothing is wanted.
  const kit = useMeetingKit(LiveMeetingId, canJoin);
  /** Unknown until the profile has been read. */
  const lacksProfile = useSelector(
    ({ profile: { currentProfile } }: RootState) =>
      Boolean(currentProfile.UserId) && !currentProfile.HasBaseInfoCompleted,
  );

  const joinMeeting = () => {
    analytics.onWrapperAttrEvent('tap_join_live_meeting', kqvId);
    // This test has to come first. Far ahead of the start the kit reads 'ready' although nothing
    // was prepared, so the next test alone would let the member through to the meeting.
    if (isFarAhead) showLiveNotStart(strings('academy.live_not_start'));
    else if (kit !== 'ready') showLiveNotStart(strings('academy.live_init_error'));
    else
      void joinZoomMeeting(
        LiveMeetingId ?? '',
        inEitherLanguage(session.UserData?.UserPersonal?.DisplayName, language) || 'Halvora',
      );
  };
  const playVideo = () => {
    // A broadcast to come is left out, so its press still reaches the messages of `joinMeeting`. A
    // running one that is protected does ask for the profile.
    if (Protected && lacksProfile && status !== Upcoming) return showEditBaseInfoDialog();
    if (status === Upcoming || status === Live) return joinMeeting();
    analytics.onWrapperAttrEvent('tap_play_course_video', kqvId);
    play();
  };
  // Only an unprotected course that is neither coming nor live is exempt.
  const isOpenToVisitors = status !== Upcoming && status !== Live && !Protected;
  return { isPreparing: kit === 'preparing', press: authDecorator(playVideo, { exempt: isOpenToVisitors }) };
}
