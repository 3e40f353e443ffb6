import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { getNameFromObj, inEitherLanguage } from '../../services/translations/byLanguage';
import { UserTypeEnums } from '../../state/accounts/userEnums';
import type { Learner } from '../../state/uptodate/learningRecords';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { renderCount } from '../../utils/counts';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { avatarOf, UserAvatar } from '../UserAvatar';

export interface LearningUserCardProps {
  data: Learner;
  language: Language;
  onPress: (learner: Learner) => void;
  /** Off in the lists of one department. */
  showDepartment?: boolean;
  index?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Stands before the avatar. */
  children?: ReactNode;
}

function workOf(
  { SubDepartment, Department, UserType, Position }: Learner,
  language: Language,
  showDepartment: boolean,
) {
  const position =
    UserType === UserTypeEnums.Student ? strings('userInfo.student') : inEitherLanguage(Position, language);
  if (!showDepartment) return position;
  const department = getNameFromObj(SubDepartment, language) || getNameFromObj(Department, language);
  return `${department} ${position}`.trim();
}

/** A member and how long they have learned. */
export function LearningUserCard({
  data,
  language,
  onPress,
  showDepartment = true,
  index,
  containerStyle,
  children,
}: LearningUserCardProps) {
  useTheme();
  return (
    <TouchableHighlightEx testID={`learner_${index}`} onPress={() => onPress(data)}>
      <View style={[styles.row, containerStyle]}>
        {children}
        <UserAvatar {...avatarOf(data)} avatarStyle={styles.avatar} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {inEitherLanguage(data.DisplayName, language)}
          </Text>
          <Text numberOfLines={1} style={styles.work}>
            {workOf(data, language, showDepartment)}
          </Text>
        </View>
        <Text style={styles.time}>
          {renderCount(data.TotalTime ?? 0)}
          <Text style={styles.unit}> {strings('academy.mins')}</Text>
        </Text>
      </View>
    </TouchableHighlightEx>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, marginHorizontal: 12 },
  name: { fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  work: { marginTop: 2, fontSize: 13, lineHeight: 18, color: '$grayDarkFont2' },
  time: { fontSize: 22, lineHeight: 28, ...FontStyles.style.bold, color: '$fontColor2' },
  unit: { fontSize: 12, fontWeight: '400', color: '$grayDarkFont2' },
});
