/*
 * Shows the card of an earned medal and turns it into a picture, which is either sent to WeChat or
 * stored on the device. Two refs do the work: one reaches the wrapped card, to capture or save it,
 * the other the ShareAction that does the sending. The buttons at the bottom only choose between
 * these ways.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ImmediatelyInvitationBottom } from '../../../components/Invite/ImmediatelyInvitationBottom';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { ShareAction, type ShareActionHandle } from '../../../components/ShareAction/ShareAction';
import { type ShotViewHandle, ShotViewWrapper } from '../../../components/ShotViewWrapper';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { SHARE_TYPE } from '../../../services/constants/share';
import { strings } from '../../../services/translations';
import type { NameByLanguage } from '../../../services/translations/byLanguage';
import type { MedalLevel } from '../../../state/point/pointTypes';
import { getCurrentProfile } from '../../../state/profile/selectors';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { useUncoveredSending } from '../../../utils/useSending';
import { ShareMedalCard } from './ShareMedalCard';

/**
 * Made once, outside the component. Wrapping during a render would give a new component type each
 * time, and React would mount the card afresh.
 */
const ShotView = ShotViewWrapper(ShareMedalCard);

interface Props {
  /**
   * Partial because MedalDetail passes an empty object when there is no level.
   */
  data: Partial<MedalLevel>;
  badgeName?: NameByLanguage;
}

/** Turns an earned medal into a picture to send or to keep. */
export default function ShareMedal({ data, badgeName }: Props) {
  useTheme();
  const language = useLanguage();
  const profile = useSelector(getCurrentProfile);
  const card = useRef<ShotViewHandle>(null);
  const sharing = useRef<ShareActionHandle>(null);

  // The parameter is the name of a method on the ShareAction handle, so one function serves both
  // the chat and the circle of WeChat.
  const [send] = useUncoveredSending(async (way: 'redictSendToWeChat' | 'redictSendToWeChatCircle') => {
    // The capture has to be finished before the hand-over, since its result is the data that is
    // shared.
    const picture = await card.current?.shotRef.capture();
    // Of several recognition ids only the first is sent: ['a', 'b'] gives 'a'. Without ids,
    // badgeId is undefined.
    sharing.current?.[way]({ data: picture, badgeId: data.RecognitionIds?.[0] }, SHARE_TYPE.Badge);
  });
  // Saving is left to the wrapper of the card and needs neither the capture above nor ShareAction.
  const [save] = useUncoveredSending(async () => card.current?.saveLocal());
  return (
    <View style={styles.page}>
      <CommonNavBar
        title={strings('study.share_badge')}
        imageSource={Images.nav.close}
        leftLabel={strings('common.close')}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ShotView ref={card} data={data} badgeName={badgeName} profile={profile} language={language} />
      </ScrollView>
      <ImmediatelyInvitationBottom
        onShareWeChat={() => void send('redictSendToWeChat')}
        onShareWeChatCircle={() => void send('redictSendToWeChatCircle')}
        saveLocal={() => void save()}
      />
      <ShareAction ref={sharing} />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { alignItems: 'center', paddingVertical: 24 },
});
