/*
 * Shows the result card and sends it to WeChat as a picture or saves it on the device. Two refs
 * carry the work: one reaches the card to capture or save it, the other reaches the share
 * component, which receives the captured data. The buttons at the bottom count an event and start
 * one of these actions. When the share component reports back, shareQuizSocial is dispatched with
 * that report and the id of the quiz.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ImmediatelyInvitationBottom } from '../../../components/Invite/ImmediatelyInvitationBottom';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { ShareAction, type ShareActionHandle } from '../../../components/ShareAction/ShareAction';
import { type ShotViewHandle, ShotViewWrapper } from '../../../components/ShotViewWrapper';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { analytics } from '../../../services/analytics';
import type { EventId } from '../../../services/analytics/events';
import { SHARE_TYPE } from '../../../services/constants/share';
import { strings } from '../../../services/translations';
import { shareQuizSocial } from '../../../state/medicalEnglish/actions';
import { getProfile } from '../../../state/profile/actions';
import { getCurrentProfile } from '../../../state/profile/selectors';
import type { RootState } from '../../../state/rootReducer';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useUncoveredSending } from '../../../utils/useSending';
import { ResultShotView } from './ResultShotView';

/**
 * Wrapped once for the module. Wrapping during render would create a new component type each time,
 * and React would mount the card again and replace the handle behind the ref.
 */
const ShotView = ShotViewWrapper(ResultShotView);

/** Turns the result of a quiz into a picture to send or to keep. */
export default function ShareQuizResult({ QuizId }: { QuizId: string }) {
  const isDark = checkIsDark(useTheme());
  const language = useLanguage();
  const dispatch = useDispatch();
  const profile = useSelector(getCurrentProfile);
  // Only the profile is requested on this page. The result and the totals must already be in the
  // store, put there by an earlier step; until then the card shows no score and dashes for the
  // totals.
  const { examResult, totalDays, totalWords } = useSelector(({ medicalEnglish }: RootState) => medicalEnglish);
  const card = useRef<ShotViewHandle>(null);
  const sharing = useRef<ShareActionHandle>(null);
  // A profile that already has a UserId is used as it is, without another request.
  useBeforePaint(() => {
    if (!profile.UserId) dispatch(getProfile());
  });

  // The argument is the name of the method to call on the share handle, so both WeChat targets go
  // the same way. The capture must be awaited, because its result is the data that is shared, and
  // QuizId goes along as kqvId.
  const [send] = useUncoveredSending(async (way: 'redictSendToWeChat' | 'redictSendToWeChatCircle') => {
    const data = await card.current?.shotRef.capture();
    sharing.current?.[way]({ data, kqvId: QuizId }, SHARE_TYPE.QuizImage);
  });
  const [save] = useUncoveredSending(async () => card.current?.saveLocal());
  // Returns a handler and runs nothing itself. The event goes out before the action, so a press is
  // counted even when the capture or the saving fails later.
  const counted = (event: EventId, act: () => void) => () => {
    analytics.onEvent(event);
    act();
  };
  return (
    <View style={styles.page}>
      <CommonNavBar
        title={strings('common.share')}
        showShadowStyle={false}
        containerStyle={styles.bar}
        imageSource={isDark ? Images.nav.close_dark : Images.nav.close}
        leftLabel={strings('common.close')}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <ShotView
          ref={card}
          shotViewContainer={styles.shot}
          data={examResult}
          profile={profile}
          language={language}
          totalWords={totalWords}
          totalDays={totalDays}
        />
      </ScrollView>
      <ImmediatelyInvitationBottom
        weChatToFriends={strings('medWord.weChatToFriends')}
        weChatToCircle={strings('medWord.weChatToCircle')}
        saveToLocal={strings('medWord.saveToLocal')}
        onShareWeChat={counted('tab_quiz_share_weChat_friend', () => void send('redictSendToWeChat'))}
        onShareWeChatCircle={counted('tab_quiz_share_weChat_circle', () => void send('redictSendToWeChatCircle'))}
        saveLocal={counted('tab_quiz_share_save_local', () => void save())}
      />
      <ShareAction ref={sharing} shareSocial={(report) => dispatch(shareQuizSocial({ ...report, QuizId }))} />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  bar: { backgroundColor: 'transparent' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  shot: { borderRadius: 12 },
});
