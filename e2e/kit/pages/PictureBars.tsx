import { useRef } from 'react';
import { Text, View } from 'react-native';
import { EventDetailBottomBtn } from '../../../app/components/Events/EventDetailBottomBtn';
import { ImmediatelyInvitationBottom } from '../../../app/components/Invite/ImmediatelyInvitationBottom';
import { ShareAction, type ShareActionHandle } from '../../../app/components/ShareAction/ShareAction';
import { ShotViewWrapper, type ShotViewHandle } from '../../../app/components/ShotViewWrapper';
import { SHARE_TYPE } from '../../../app/services/constants/share';
import { createStyles } from '../../../app/theme/styleSheet';
import { showError } from '../../../app/utils/rootToast';
import { Shown } from '../Shown';

const Poster = ({ text }: { text: string }) => (
  <View style={styles.poster}>
    <Text style={styles.text}>{text}</Text>
  </View>
);
const Shot = ShotViewWrapper(Poster);

export default function PictureBars() {
  const poster = useRef<ShotViewHandle>(null);
  const sheet = useRef<ShareActionHandle>(null);
  const save = () => void poster.current?.saveLocal();
  const send = async (way: 'onShare' | 'redictSendToWeChat' | 'redictSendToWeChatCircle') => {
    try {
      const picture = { data: await poster.current?.shotRef.capture(), kqvId: '1' };
      if (way === 'onShare') sheet.current?.onShare(picture, true, SHARE_TYPE.Event);
      else sheet.current?.[way](picture, SHARE_TYPE.InviteImage);
    } catch (error) {
      showError(error);
    }
  };
  return (
    <>
      <ShareAction ref={sheet} />
      <Shown as="what is kept and sent">
        <Shot ref={poster} text="A poster" />
      </Shown>
      <Shown as="below an invitation">
        <ImmediatelyInvitationBottom
          saveLocal={save}
          onShareWeChat={() => void send('redictSendToWeChat')}
          onShareWeChatCircle={() => void send('redictSendToWeChatCircle')}
        />
      </Shown>
      <Shown as="below a medical event">
        <EventDetailBottomBtn saveLocal={save} shareImg={() => void send('onShare')} />
      </Shown>
    </>
  );
}

const styles = createStyles({
  poster: { alignItems: 'center', padding: 40, borderRadius: 8, backgroundColor: '$EBFAFDAndDarkFifth' },
  text: { fontSize: 18, color: '$fontColor2' },
});
