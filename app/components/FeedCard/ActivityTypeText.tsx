import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { ActivitiesType } from '../../state/feeds/feedEnums';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  activityType?: string;
  activityNote?: string;
  style?: StyleProp<TextStyle>;
}

const labels = new Map<string | undefined, () => string>([
  [ActivitiesType.Comment, () => strings('common.comment')],
  [ActivitiesType.Like, () => strings('common.like')],
  [ActivitiesType.Share, () => strings('common.share')],
]);

/** "[Comment] Third drawer.": what a member did, and said about it. */
export function ActivityTypeText({ activityType, activityNote = '', style }: Props) {
  useTheme();
  return (
    <Text numberOfLines={3} style={[styles.text, style]}>
      [<Text style={styles.label}>{labels.get(activityType)?.()}</Text>] {activityNote}
    </Text>
  );
}

const styles = createStyles({
  text: { fontSize: 13, lineHeight: 18, color: '$fontColor2' },
  label: { color: '$grayDarkFont3' },
});
