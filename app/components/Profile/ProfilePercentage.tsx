import { useState } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { isAuthUser } from '../../services/session';
import { strings, type TextKey } from '../../services/translations';
import { VerifyStatusEnums } from '../../state/accounts/userEnums';
import type { ProfileCompleteness } from '../../state/profile/userProfile';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { Picture } from '../Picture/Picture';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';

interface Props {
  language: Language;
  /** Whether what is missing is hidden at first. */
  dropMenuIsShow: boolean;
  profileCompleteness: Partial<ProfileCompleteness>;
  /** How far the proof of the identity is. */
  status?: string;
  percent?: number;
}

type Section = Exclude<keyof ProfileCompleteness, 'Total'>;
interface Missing {
  section: Section;
  /** What the section counts for when it is complete; together they are 100. */
  full: number;
  label: TextKey;
  scene: 'editBaseInfo' | 'authentication' | 'manageExp' | 'manageEdu';
}

const sections: Missing[] = [
  { section: 'BaseInfo', full: 54, label: 'profile.perfect_base_info', scene: 'editBaseInfo' },
  { section: 'Certification', full: 16, label: 'profile.profile_authentication', scene: 'authentication' },
  { section: 'JobExperience', full: 15, label: 'profile.addexp', scene: 'manageExp' },
  { section: 'EducationExperience', full: 15, label: 'profile.add_edu_exp', scene: 'manageEdu' },
];

/** How complete the own profile is, and what is missing. */
export function ProfilePercentage({ language, dropMenuIsShow, profileCompleteness, status, percent = 0 }: Props) {
  useTheme();
  const [{ isOpen, given }, setFold] = useState({ isOpen: !dropMenuIsShow, given: dropMenuIsShow });
  if (given !== dropMenuIsShow) setFold({ isOpen: !dropMenuIsShow, given: dropMenuIsShow });
  const isMember = isAuthUser();
  const shown = isMember ? percent : 0;
  if (shown >= 100) return null;

  const isUnfolded = isMember && isOpen;
  const add = ({ section, scene }: Missing) => {
    // No proof of identity can be handed in before the e-mail address is confirmed.
    if (section === 'Certification' && status === VerifyStatusEnums.Tentative)
      showRootToast(strings('userInfo.tentative'));
    else openScene(scene);
  };
  return (
    <View style={styles.card}>
      <TouchableHighlightEx
        testID="profile_percentage"
        aria-expanded={isUnfolded}
        onPress={() => (isMember ? setFold({ isOpen: !isOpen, given }) : openScene('onboard'))}
      >
        <View style={styles.head}>
          <Text style={styles.title}>{strings('profile.profile_percent')}</Text>
          <Text style={styles.percent}>{`${shown}%`}</Text>
          <View style={[styles.track, { width: language === 'zh' ? 140 : 90 }]}>
            <View style={[styles.filled, { width: `${shown}%` }]} />
          </View>
          <Picture source={isUnfolded ? Images.arrow.me_top_arrow : Images.arrow.drop_arrow} style={styles.icon} />
        </View>
      </TouchableHighlightEx>
      {isUnfolded &&
        sections
          .filter(({ section, full }) => (profileCompleteness[section] ?? 0) < full)
          .map((missing) => (
            <TouchableHighlightEx
              key={missing.section}
              testID={`complete_${missing.section}`}
              onPress={() => add(missing)}
            >
              <View style={styles.row}>
                <Text numberOfLines={1} style={styles.label}>
                  {strings(missing.label)}
                </Text>
                <Picture source={Images.common.add_more} style={styles.icon} />
              </View>
            </TouchableHighlightEx>
          ))}
    </View>
  );
}

const styles = createStyles({
  card: { marginTop: '$grid', backgroundColor: '$backgroundThirdColor' },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingHorizontal: 16 },
  title: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  percent: { marginLeft: 8, marginRight: 'auto', fontSize: 14, fontWeight: '500', color: '$themeColor' },
  track: { height: 3, marginHorizontal: 12, borderRadius: 2, overflow: 'hidden', backgroundColor: '$progressBack' },
  filled: { height: 3, backgroundColor: '$themeColor' },
  icon: { width: 18, height: 18 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginHorizontal: 16,
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
  },
  label: { flex: 1, fontSize: 14, lineHeight: 20, color: '$commonDarkFont2' },
});
