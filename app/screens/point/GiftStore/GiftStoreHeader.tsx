/*
 * Draws the row above the gifts, with the balance on one side and a button to the order history on
 * the other. The balance arrives as a prop and shows as a dash while it is null; `??` lets a
 * balance of 0 appear as 0, where `||` would turn it into the dash.
 */
import { Text, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { openScene } from '../../../navigations/navigation';
import { strings } from '../../../services/translations';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';

/** The balance, and the way to earlier orders. */
export const GiftStoreHeader = ({ myPoints }: { myPoints: number | null }) => (
  <View style={styles.head}>
    <Text style={styles.label}>
      {`${strings('point.myPoints')}: `}
      <Text testID="store_balance" style={styles.balance}>
        {myPoints ?? '--'}
      </Text>
    </Text>
    <PressableOpacity testID="order_history" style={styles.history} onPress={() => openScene('orderHistory')}>
      <Text style={styles.historyText}>{strings('point.redemptionHistory')}</Text>
      <Picture source={Images.arrow.next} style={styles.arrow} />
    </PressableOpacity>
  </View>
);

/**
 * `flexShrink` lets a long balance give way instead of pushing the history button off the row, and
 * `minHeight: 44` keeps that button easy to hit although its text is 18 high.
 */
const styles = createStyles({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 56 },
  label: { flexShrink: 1, fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  balance: { ...FontStyles.style.bold, fontSize: 18 },
  history: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginLeft: 12 },
  historyText: { fontSize: 13, lineHeight: 18, color: '$commonDarkFont3' },
  arrow: { width: 12, height: 12, marginLeft: 4 },
});
