/*
 * Lays out one colleague as a row: the avatar, then the name with its tags above a line of further
 * details. Everything comes from the `data` and `language` passed in, and the row handles no
 * presses itself, so that ColleaguesListCard can wrap it in a touchable.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { type Colleague, ColleaguesType } from '../../state/colleagues/colleague';
import { createStyles } from '../../theme/styleSheet';
import { ColleaguesDescInfo } from '../Connection/ColleaguesDescInfo';
import { UserAvatar } from '../UserAvatar';
import { Identity } from './Identity';

interface Props {
  data: Colleague;
  language: Language;
  /**
   * Comes after the row's own style, and so wins over it.
   */
  customStyle?: StyleProp<ViewStyle>;
}

/** A colleague with the place in the hospital. */
export function ColleaguesDesc({ data, language, customStyle }: Props) {
  useTheme();
  const { Role, Department, SubDepartment } = data;
  // A sub-department alone decides when there is one. Whoever heads the department but not the
  // sub-department gets no head tag from this line.
  const isHead = (SubDepartment ?? Department)?.DepartmentHead;
  // Two tags can stand side by side: an Admin who heads a department shows both. The second
  // condition keeps a colleague whose role already is DepartmentHead from getting the same tag
  // twice.
  return (
    <View style={[styles.row, customStyle]}>
      <UserAvatar
        avatar={data.UserId}
        avatarVersion={data.AvatarVersion}
        type={data.UserType}
        userStatus={data.Status}
        avatarStyle={styles.avatar}
      />
      <View style={styles.texts}>
        <View style={styles.nameLine}>
          <Text numberOfLines={1} style={styles.name}>
            {inEitherLanguage(data.DisplayName, language)}
          </Text>
          {Role && Role !== ColleaguesType.Regular && <Identity role={Role} />}
          {isHead && Role !== ColleaguesType.DepartmentHead && <Identity role={ColleaguesType.DepartmentHead} />}
        </View>
        <ColleaguesDescInfo data={data} language={language} />
      </View>
    </View>
  );
}

/**
 * Only the name may shrink, as the tags have `flexShrink: 0`. A long name is cut while the tags
 * stay whole.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 15, paddingLeft: 20 },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, marginHorizontal: 15 },
  nameLine: { flexDirection: 'row', alignItems: 'center', marginBottom: 4 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor2' },
});
