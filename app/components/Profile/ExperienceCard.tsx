import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { getNameFromObj, inEitherLanguage } from '../../services/translations/byLanguage';
import { EducationTypeEnum } from '../../state/accounts/userEnums';
import type { Education, Profession } from '../../state/experience/records';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { expDateFormat } from '../../utils/dates';
import { InstitutionLogo } from '../InstitutionLogo';
import { Picture } from '../Picture/Picture';
import { holdsControls } from '../Pressable/holdsControls';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { UrlText } from '../UrlText';

export type ResumeEntry = Profession & Education;

interface Props {
  exp: ResumeEntry;
  language: Language;
  /** The place in the list. With a `pageSize`, those beyond it are not drawn. */
  keyorder?: number;
  pageSize?: number;
  onPress?: () => void;
  /** A position; else a school or training. */
  isProfessions?: boolean;
  isLast?: boolean;
  hiddenBorder?: boolean;
  /** The résumé is the member's own. */
  canAdd?: boolean;
  showEdit?: boolean;
}

/** The two lines of an entry: what somebody was or became, and where. */
function textsOf(exp: ResumeEntry, language: Language, isProfession?: boolean) {
  const institution = getNameFromObj(exp.Group, language);
  if (isProfession) {
    const department = getNameFromObj(exp.SubDepartment, language) || getNameFromObj(exp.Department, language);
    return [[department, inEitherLanguage(exp.Title, language)].filter(Boolean).join(' / '), institution];
  }
  const { Name, DisplayText } = exp.EducationType ?? {};
  const kind =
    Name === EducationTypeEnum.School ? getNameFromObj(exp.Degree, language) : inEitherLanguage(DisplayText, language);
  return [institution, kind ?? ''];
}

/** One position, school or training of a member. */
export function ExperienceCard({ exp, language, keyorder = 0, pageSize, onPress, canAdd, ...props }: Props) {
  useTheme();
  if (pageSize && keyorder >= pageSize) return null;
  const [title, subtitle] = textsOf(exp, language, props.isProfessions);
  const period = expDateFormat(exp.StartDate, exp.EndDate, language);
  const isEditable = canAdd && props.showEdit;
  return (
    <PressableOpacity
      {...holdsControls}
      testID={`experience_${keyorder}`}
      disabled={!canAdd}
      style={[styles.card, !props.isLast && !props.hiddenBorder && styles.bordered]}
      onPress={onPress}
    >
      <InstitutionLogo
        id={exp.Group?.Id}
        logoFilename={exp.Group?.LogoFilename}
        logoVersion={exp.Group?.LogoVersion}
        logoStyle={styles.logo}
      />
      <View style={styles.texts}>
        {Boolean(title) && (
          <Text numberOfLines={3} style={styles.title}>
            {title}
          </Text>
        )}
        {Boolean(subtitle) && (
          <Text numberOfLines={3} style={styles.subtitle}>
            {subtitle}
          </Text>
        )}
        <UrlText url={exp.Url} />
        {(Boolean(period) || isEditable) && (
          <View style={styles.foot}>
            <Text numberOfLines={1} style={styles.period}>
              {period}
            </Text>
            {isEditable && (
              <PressableOpacity accessibilityLabel={strings('common.edit')} hitSlop={10} onPress={onPress}>
                <Picture source={Images.profile.icon_edit} style={styles.edit} />
              </PressableOpacity>
            )}
          </View>
        )}
      </View>
    </PressableOpacity>
  );
}

const styles = createStyles({
  card: { flexDirection: 'row', marginHorizontal: 16, paddingVertical: 12 },
  bordered: { borderBottomWidth: 0.5, borderBottomColor: '$borderColor2' },
  logo: { width: 40, height: 40, borderRadius: 4 },
  texts: { flex: 1, marginLeft: 12 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$fontColor2' },
  subtitle: { marginTop: 2, fontSize: 12, lineHeight: 17, color: '$commonDarkFont2' },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  period: { flex: 1, fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  edit: { width: 24, height: 24 },
});
