/*
 * Renders the order rules as a titled panel. The translation is read with `returnObjects` and must
 * yield an array of strings; since each rule's text is also its React key, no two rules may be
 * worded the same.
 */
import { Text, View } from 'react-native';
import { strings } from '../../../services/translations';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';

/** The rules of an order. */
export const GiftStoreFooter = () => (
  <View style={styles.rules}>
    <Text accessibilityRole="header" style={styles.title}>
      {strings('point.redeem_instructions')}
    </Text>
    {strings('point.redeem_instructions_dec', { returnObjects: true }).map((rule) => (
      <Text key={rule} style={styles.rule}>
        {rule}
      </Text>
    ))}
  </View>
);

const styles = createStyles({
  rules: { marginTop: 4, padding: 16, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  title: { ...FontStyles.style.bold, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  rule: { marginTop: 8, fontSize: 13, lineHeight: 19, color: '$commonDarkFont3' },
});
