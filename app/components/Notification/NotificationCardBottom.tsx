import { Text, View } from 'react-native';
import type { BellAlert } from '../../state/notifications/bellAlert';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { timeAgo } from '../../utils/dates';

interface Props {
  data: BellAlert;
  language: string;
  newStatus: boolean;
}

/** When it happened, and a red dot until the member has opened it. */
export const NotificationCardBottom = ({ data, language, newStatus }: Props) => (
  <View style={styles.row}>
    <Text style={styles.date}>{timeAgo(data.ModifiedDate, language)}</Text>
    {newStatus && <View testID="notification_new" style={styles.dot} />}
  </View>
);

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 6 },
  date: { fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  dot: { width: 6, height: 6, marginLeft: 6, borderRadius: 3, backgroundColor: ThemeColors.danger },
});
