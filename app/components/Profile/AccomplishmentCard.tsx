import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { formatTime } from '../../utils/datePatterns';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  title?: string;
  desc?: string;
  customComponent?: ReactNode;
  institutionName?: string;
  /** In milliseconds. */
  date?: number | string | null;
  dateFormat?: string;
  /** The viewer's own, which can be edited. */
  isSelf?: boolean;
  onPress?: () => void;
  customStyle?: { container?: StyleProp<ViewStyle>; descStyle?: StyleProp<TextStyle> };
}

/** One publication or award of a member. */
export function AccomplishmentCard({
  title,
  desc,
  customComponent,
  institutionName,
  date,
  dateFormat = 'yyyy.MM.dd',
  isSelf = true,
  onPress,
  customStyle,
}: Props) {
  useTheme();
  const day = date ? formatTime(date, dateFormat) : '';
  return (
    <View style={[styles.card, customStyle?.container]}>
      <Text style={styles.title}>{title}</Text>
      {Boolean(desc) && <Text style={[styles.desc, customStyle?.descStyle]}>{desc}</Text>}
      {customComponent}
      <View style={styles.foot}>
        <View style={styles.origin}>
          {Boolean(institutionName) && (
            <Text numberOfLines={1} style={styles.quiet}>
              {institutionName}
            </Text>
          )}
          {Boolean(day) && <Text style={[styles.quiet, Boolean(institutionName) && styles.below]}>{day}</Text>}
        </View>
        {isSelf && (
          <PressableOpacity
            testID="accomplishment_edit"
            accessibilityLabel={strings('common.edit')}
            hitSlop={10}
            onPress={onPress}
          >
            <Picture source={Images.profile.icon_edit} style={styles.edit} />
          </PressableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = createStyles({
  card: { marginHorizontal: 16, paddingVertical: 14, borderBottomWidth: 0.5, borderBottomColor: '$borderColor2' },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '500', color: '$fontColor2' },
  desc: { marginTop: 4, fontSize: 13, lineHeight: 19, color: '$commonDarkFont2' },
  foot: { flexDirection: 'row', alignItems: 'flex-end', minHeight: 24, marginTop: 6 },
  origin: { flex: 1, marginRight: 12 },
  quiet: { fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  below: { marginTop: 2 },
  edit: { width: 24, height: 24 },
});
