/*
 * Shows a QR code of the member's invitation link on a tilted card, for somebody to scan on the
 * spot. The link is requested through useInviteLink, and LoadedPage draws the card from the
 * reply's Url. All large measures follow the window's width, while the code and the texts keep
 * fixed sizes.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { Picture } from '../../components/Picture/Picture';
import { QrCode } from '../../components/QrCode';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { INVITE_GROUND } from './inviteStyles';
import { type Invitation, useInviteLink } from './useInviteLink';

/**
 * The side of the code does not grow with the window, unlike the card around it.
 */
const CODE = 142;

/** A large code for a colleague who stands beside the member. */
export default function FaceInvitation(invitation: Partial<Invitation>) {
  const { width } = useWindowDimensions();
  const request = useInviteLink(invitation);
  // At a width of 400 the card is 352 wide, the header picture 400 by 280, and the card moves up
  // by 50 to overlap the picture's lower edge.
  const card = { width: 0.88 * width };
  // The mark for a face-to-face invitation is appended as it stands, so Url has to come without a
  // query of its own. The coloured shade is placed before the card so that it lies behind it; it
  // fills the same box, and its turn of 3 degrees makes its corners stick out.
  return (
    <LoadedPage
      title={strings('invite.face_to_face_invite')}
      showShadowStyle={false}
      request={request}
      renderPage={({ Url }) => (
        <LinearGradient colors={INVITE_GROUND} style={styles.page}>
          <Picture source={Images.invite.invite_grain_bg} contentFit="cover" style={StyleSheet.absoluteFill} />
          <ScrollView bounces={false} contentContainerStyle={styles.content}>
            <Picture source={Images.invite.invite_ftf_header} style={{ width, height: 0.7 * width }} />
            <View style={{ marginTop: -0.125 * width }}>
              <View style={[StyleSheet.absoluteFill, styles.card, styles.shade]} />
              <View style={[styles.card, card]}>
                <QrCode value={`${Url}?f2f=true`} size={CODE} />
                <Text style={styles.tip}>{strings('invite.f2f_tip1')}</Text>
                <Text style={styles.points}>{strings('invite.f2f_tip2')}</Text>
              </View>
            </View>
          </ScrollView>
        </LinearGradient>
      )}
    />
  );
}

const styles = createStyles({
  page: { flex: 1 },
  content: { alignItems: 'center', paddingBottom: 48 },
  card: { alignItems: 'center', padding: 28, borderRadius: 8, backgroundColor: ThemeColors.white },
  shade: { backgroundColor: '#8FE3F5', transform: [{ rotate: '-3deg' }] },
  tip: { marginTop: 20, fontSize: 14, lineHeight: 20, textAlign: 'center', color: ThemeColors.black },
  points: { marginTop: 4, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#E8590C' },
});
