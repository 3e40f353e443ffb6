/*
 * Draws the invitation poster from the member's profile and the given link. Everything inside is
 * laid out once at a fixed size and then scaled as a whole to the window, so the proportions and
 * line breaks do not depend on the device. An outer box takes the scaled size, so that its
 * surroundings leave the right room.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Picture } from '../../components/Picture/Picture';
import { QrCode } from '../../components/QrCode';
import { avatarOf, UserAvatar } from '../../components/UserAvatar';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

/** The size in which the poster is drawn; on a screen it is as wide as fits. */
const WIDTH = 335;
/**
 * Offsets and font sizes in the styles below are measured against this fixed drawing, not against
 * the screen.
 */
const HEIGHT = 631;

/** The poster: who recommends the application, why, and the way in. It looks the same in both modes. */
export function InviteView({ inviteUrl }: { inviteUrl: string }) {
  const language = useLanguage();
  // The 40 leaves 20 on each side when the poster is centred. A window of 375 gives a width of 335
  // and a scale of 1; one of 415 gives 375, a scale of about 1.12 and a height of about 706.
  const width = useWindowDimensions().width - 40;
  const scale = width / WIDTH;
  // The profile can be absent, so the avatar and the name below both allow for that. The avatar
  // expects the status as UserStatus, while the profile holds it as Status.
  const profile = useSelector((state: RootState) => state.profile.currentProfile);
  // A transform changes what is drawn but not the room it takes, so the outer view states the
  // scaled size; without it the parent would still reserve 335 by 631. Font scaling is off in
  // every text, because larger system fonts would outgrow the fixed drawing.
  return (
    <View style={{ width, height: HEIGHT * scale }}>
      <View style={[styles.poster, { transform: [{ scale }] }]}>
        <Picture source={Images.invite.invite_friend_bg} style={StyleSheet.absoluteFill} />
        <View style={styles.card}>
          <UserAvatar
            {...avatarOf(profile && { ...profile, UserStatus: profile.Status })}
            avatarStyle={styles.avatar}
          />
          <Text numberOfLines={1} allowFontScaling={false} style={styles.name}>
            {inEitherLanguage(profile?.DisplayName, language)}
          </Text>
          <Text allowFontScaling={false} style={styles.words}>
            {strings('invite.immddiate_invite1')}
            {'\n'}
            {strings('invite.immddiate_invite2').trim()}
          </Text>
          <View style={styles.offer}>
            <Text allowFontScaling={false} style={styles.offerText}>
              {strings('invite.immddiate_invite3')}
              {'\n'}
              {strings('invite.immddiate_invite4')}
            </Text>
          </View>
          <View style={styles.box}>
            <QrCode value={inviteUrl} size={CODE} logo={Images.common.logo} />
            <View style={styles.reasons}>
              {(['invite.invite_desc1', 'invite.invite_desc2', 'invite.invite_desc3'] as const).map((key) => (
                <View key={key} style={styles.reason}>
                  <View style={styles.dot} />
                  <Text allowFontScaling={false} style={styles.reasonText}>
                    {strings(key)}
                  </Text>
                </View>
              ))}
            </View>
          </View>
          <Text allowFontScaling={false} style={styles.tip}>
            {strings('invite.invite_press_long_tip')}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * Declared below the component that uses it, which works because it is read only on rendering,
 * after the whole module has run. It is the code's side before scaling.
 */
const CODE = 74;

/**
 * The origin has to be the top left corner. Scaling works from the centre by default, so at a
 * width of 375 the poster would start 20 to the left of its box and end 20 short of its right
 * edge. The colours are ThemeColors and fixed values, not the '$' names used by the pages, which
 * is what keeps the poster alike in both modes.
 */
const styles = createStyles({
  poster: { width: WIDTH, height: HEIGHT, transformOrigin: 'top left' },
  card: {
    alignItems: 'center',
    marginTop: 144,
    marginHorizontal: 20,
    paddingTop: 34,
    paddingBottom: 28,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: ThemeColors.white,
  },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  name: { marginTop: 12, fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: ThemeColors.black },
  words: { marginTop: 18, fontSize: 13, lineHeight: 24, textAlign: 'center', color: ThemeColors.black },
  offer: {
    alignSelf: 'stretch',
    marginTop: 18,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: '#FFF4E6',
  },
  offerText: { fontSize: 12, lineHeight: 19, textAlign: 'center', color: '#B54708' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    marginTop: 18,
    padding: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ThemeColors.avatarBorderColor,
    backgroundColor: '#F4FCFE',
  },
  reasons: { flex: 1, marginLeft: 12 },
  reason: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  dot: { width: 5, height: 5, marginRight: 6, borderRadius: 2.5, backgroundColor: ThemeColors.theme },
  reasonText: { flex: 1, fontSize: 11, lineHeight: 16, color: ThemeColors.black },
  tip: { marginTop: 20, fontSize: 12, lineHeight: 17, textAlign: 'center', color: ThemeColors.gray },
});
