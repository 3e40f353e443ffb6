/*
 * Brings together the invitation link, the ways to use it and the number of invitations so far.
 * The link is requested when the page opens and handed down to InvitedContainer, whose buttons
 * pass it on to the next pages. The share button in the bar uses the same link, or asks for one
 * itself if it is not there yet. The member's points are loaded into the store on opening.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { ShareAction, type ShareActionHandle } from '../../components/ShareAction/ShareAction';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { SHARE_TYPE } from '../../services/constants/share';
import { strings } from '../../services/translations';
import { getMyPoints } from '../../state/profile/actions';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { showError } from '../../utils/rootToast';
import { useUncoveredSending } from '../../utils/useSending';
import { InvitedContainer } from './InvitedContainer';
import { NumberOfInvitations } from './NumberOfInvitations';
import { useInviteLink } from './useInviteLink';

/** Where members invite colleagues, and see what has come of it. */
export default function Invite() {
  const dark = checkIsDark(useTheme());
  useLanguage();
  const dispatch = useDispatch();
  // Called without an invitation, since this page is where the link is first obtained. It is
  // undefined until the reply arrives.
  const { data: link } = useInviteLink();
  const sharing = useRef<ShareActionHandle>(null);
  // An effect may return only a cleanup function or nothing; void drops what dispatch returns.
  useEffect(() => void dispatch(getMyPoints()), [dispatch]);

  const [share] = useUncoveredSending(async () => {
    // A link already loaded is used without another call. Otherwise the press waits for a new one,
    // and an empty reply falls back to an object without fields, so the destructuring cannot
    // throw.
    const { Url: inviteUrl, VoucherId: voucherId } = link ?? (await api.getMyInviteUrl()) ?? {};
    // With no address, the share sheet stays closed and the press ends quietly.
    if (inviteUrl) sharing.current?.onShare({ inviteUrl, voucherId }, true, SHARE_TYPE.Invite);
  });
  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={strings('invite.invitation')}
        showShadowStyle={false}
        imageSourceRight={dark ? Images.nav.white_share : Images.nav.invite_share}
        rightLabel={strings('contact.share')}
        onPressRight={share}
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <InvitedContainer inviteUrl={link?.Url ?? ''} voucherId={link?.VoucherId ?? ''}>
          <NumberOfInvitations />
        </InvitedContainer>
      </ScrollView>
      <ShareAction
        ref={sharing}
        canSendToHalvoraFriend={false}
        shareSocial={(report) => void api.shareInvite({ VoucherId: link?.VoucherId ?? '', ...report }).catch(showError)}
      />
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
