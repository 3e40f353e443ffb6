/*
 * Draws an applicant as a row, with a round picture and the name and details in white beside it,
 * and lets the whole row be pressed when it is given something to do.
 */
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { ProfileUserInfo } from '../../../components/Profile/ProfileUserInfo';
import { UserAvatar } from '../../../components/UserAvatar';
import type { Language } from '../../../services/constants/locale';
import type { Applicant } from '../../../state/opportunity/application';
import { ThemeColors } from '../../../theme/palette';

interface Props {
  /**
   * May be missing: the picture then gets undefined values and the texts an empty object, so the
   * row is still drawn.
   */
  data?: Applicant;
  language: Language;
  /** Of the picture. */
  size: number;
  /**
   * Without it the row does not react to a press, as on the status card, where the applicant is
   * only shown.
   */
  onPress?: () => void;
}

/** An applicant in white, for a coloured ground. */
export const ProfileBaseInfoHeader = ({ data, language, size, onPress }: Props) => (
  <PressableOpacity disabled={!onPress} style={styles.row} onPress={onPress}>
    <UserAvatar
      avatar={data?.UserId}
      avatarVersion={data?.AvatarVersion}
      userStatus={data?.Status}
      type={data?.UserType}
      avatarStyle={{ width: size, height: size, borderRadius: size / 2 }}
    />
    <ProfileUserInfo
      data={data ?? {}}
      language={language}
      numberOfLines={1}
      customStyles={{
        container: styles.texts,
        nameStyle: styles.white,
        degreeStyle: styles.white,
        descStyle: styles.white,
      }}
    />
  </PressableOpacity>
);

/**
 * The radius is not set here because it depends on the size: 50 gives 25, which makes a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: 8 },
  texts: { flex: 1, marginLeft: 15 },
  white: { color: ThemeColors.white },
});
