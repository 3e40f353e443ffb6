/*
 * Draws the card that is captured for sharing: the user at the top, the medal with its name and
 * description on a white panel, and a QR code with the name of the application at the bottom. It
 * holds no state and loads no data of its own; user, medal and language all come in as props, and
 * the address of the code comes from the configuration.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Medal } from '../../../components/Learn/Medal';
import { MedalDesc } from '../../../components/Learn/MedalDesc';
import { Picture } from '../../../components/Picture/Picture';
import { QrCode } from '../../../components/QrCode';
import { UserAvatar } from '../../../components/UserAvatar';
import { config } from '../../../services/config';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../../services/translations/byLanguage';
import type { MedalLevel } from '../../../state/point/pointTypes';
import type { UserProfile } from '../../../state/profile/userProfile';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  /**
   * Any field may be missing. The icon and the title are the only ones read here, and the medal is
   * drawn without the disabled look, whatever the level holds.
   */
  data: Partial<MedalLevel>;
  badgeName?: NameByLanguage;
  /**
   * Partial as well, so name, avatar and status may be undefined. A long name is cut to one line,
   * to keep the height of the card steady.
   */
  profile: Partial<UserProfile>;
  /**
   * Picks the user's name, the medal's name and the description. The application's name comes from
   * strings instead, which isn't given this value.
   */
  language: Language;
}

/** The card that leaves the application as a picture. */
export function ShareMedalCard({ data, badgeName, profile, language }: Props) {
  // Leaves 20 on either side when centred, up to a limit of 390: a window of 375 gives 335, one of
  // 430 just reaches 390, and one of 800 stays at 390.
  const width = Math.min(useWindowDimensions().width - 40, 390);
  // The background fills the card and is cut at its round corners by the hidden overflow. In the
  // panel the medal, 90 wide, stands in the middle of a flower 224 wide, which leaves 67 of it to
  // be seen on each side. The code is 60 wide and gets a white rim of 2, which sets it off from
  // the background.
  return (
    <View style={[styles.card, { width }]}>
      <Picture source={Images.learn.share_badge_background} contentFit="cover" style={StyleSheet.absoluteFill} />
      <UserAvatar
        type={profile.UserType}
        avatar={profile.UserId}
        userStatus={profile.Status}
        avatarVersion={profile.AvatarVersion}
        avatarStyle={styles.avatar}
      />
      <Text numberOfLines={1} style={styles.user}>
        {inEitherLanguage(profile.DisplayName, language)}
      </Text>
      <View style={styles.inner}>
        <View style={styles.flower}>
          <Picture source={Images.learn.share_badge_flower} style={StyleSheet.absoluteFill} />
          <Medal fileName={data.IconFileName} style={styles.medal} />
        </View>
        <Text numberOfLines={2} style={styles.name}>
          {inEitherLanguage(badgeName, language)}
        </Text>
        <MedalDesc text={inEitherLanguage(data.Title, language)} style={styles.desc} />
      </View>
      <View style={styles.code}>
        <QrCode value={config.uptodateQrCode} size={60} />
      </View>
      <Text style={styles.app}>{strings('feeds.halvora')}</Text>
    </View>
  );
}

// A picture that is sent looks the same in both modes.
const styles = createStyles({
  card: { alignItems: 'center', overflow: 'hidden', paddingVertical: 28, borderRadius: 12 },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  user: { marginTop: 10, paddingHorizontal: 20, fontSize: 16, lineHeight: 22, color: ThemeColors.white },
  inner: {
    alignSelf: 'stretch',
    alignItems: 'center',
    marginTop: 20,
    marginHorizontal: 24,
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: ThemeColors.white,
  },
  flower: { alignItems: 'center', width: 224, height: 90 },
  medal: { width: 90, height: 90 },
  name: {
    ...FontStyles.style.bold,
    marginTop: 16,
    fontSize: 18,
    lineHeight: 25,
    textAlign: 'center',
    color: ThemeColors.black,
  },
  desc: { marginTop: 8, fontSize: 13, lineHeight: 19, color: ThemeColors.common },
  code: { marginTop: 24, padding: 2, backgroundColor: ThemeColors.white },
  app: { marginTop: 8, fontSize: 12, lineHeight: 17, color: ThemeColors.white },
});
