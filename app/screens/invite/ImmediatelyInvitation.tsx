/*
 * Shows the member's invitation poster and lets it be saved or sent to WeChat as an image. The
 * link is loaded first, the poster is drawn from it, and its ref then offers the capture and the
 * saving. Each button goes through one guarded step that needs this ref, and the captured image is
 * passed on to ShareAction.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { ImmediatelyInvitationBottom } from '../../components/Invite/ImmediatelyInvitationBottom';
import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { ShareAction, type ShareActionHandle } from '../../components/ShareAction/ShareAction';
import { type ShotViewHandle, ShotViewWrapper } from '../../components/ShotViewWrapper';
import { api } from '../../services/api';
import { SHARE_TYPE } from '../../services/constants/share';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { showError } from '../../utils/rootToast';
import { useUncoveredSending } from '../../utils/useSending';
import { InviteView } from './InviteView';
import { type Invitation, useInviteLink } from './useInviteLink';

/**
 * Wrapped outside the component, so that the poster keeps one component type between renders and
 * its ref stays attached.
 */
const CapturedPoster = ShotViewWrapper(InviteView);

/** The member's poster, to be kept or sent on. */
export default function ImmediatelyInvitation(invitation: Partial<Invitation>) {
  const request = useInviteLink(invitation);
  const voucher = request.data?.VoucherId ?? '';
  // It stays null until LoadedPage has a link and draws the poster, and that is how a press can
  // tell whether there is something to capture.
  const poster = useRef<ShotViewHandle>(null);
  const sharing = useRef<ShareActionHandle>(null);

  /** Without a link there is no poster yet: a press asks for it again. */
  const [use] = useUncoveredSending(async (act: (shown: ShotViewHandle) => Promise<void>) =>
    poster.current ? act(poster.current) : request.run(),
  );
  // Returns a handler for one way of sharing. The capture is awaited first because the image is
  // part of what is shared. Pressed without a poster, the handler only runs the request again and
  // shares nothing; the next press, with the poster drawn, captures and sends.
  const send = (way: 'redictSendToWeChat' | 'redictSendToWeChatCircle') => () =>
    use(async ({ shotRef }) =>
      sharing.current?.[way]({ data: await shotRef.capture(), kqvId: voucher }, SHARE_TYPE.InviteImage),
    );
  // The buttons stand outside LoadedPage, so they stay in reach while there is no link, which
  // makes asking again by a press possible.
  return (
    <View style={styles.screen}>
      <LoadedPage
        title={strings('invite.invite_friends')}
        request={request}
        renderPage={({ Url }) => (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
            <CapturedPoster ref={poster} shotViewContainer={styles.poster} inviteUrl={Url} />
          </ScrollView>
        )}
      />
      <ImmediatelyInvitationBottom
        onShareWeChat={send('redictSendToWeChat')}
        onShareWeChatCircle={send('redictSendToWeChatCircle')}
        saveLocal={() => use((shown) => shown.saveLocal())}
      />
      <ShareAction
        ref={sharing}
        shareSocial={(report) => void api.shareInvite({ VoucherId: voucher, ...report }).catch(showError)}
      />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  page: { alignItems: 'center', paddingVertical: 20 },
  poster: { borderRadius: 10, overflow: 'hidden' },
});
