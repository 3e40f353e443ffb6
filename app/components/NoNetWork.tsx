import { Text, View } from 'react-native';
import { strings } from '../services/translations';
import { FontStyles } from '../theme/fonts';
import { createStyles } from '../theme/styleSheet';

/** What the banner says when the phone goes offline. */
export const NoNetWork = () => (
  <View style={styles.banner}>
    <Text style={styles.detail}>
      <Text style={styles.header}>{strings('common.notnetwork_header').trim()}</Text>
      {` ${strings('common.notnetwork_text')}`}
    </Text>
  </View>
);

const styles = createStyles({
  banner: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: '$backgroundThirdColor',
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  detail: { fontSize: 12, lineHeight: 18, color: '$grayDarkFont2' },
  header: { ...FontStyles.style.bold, color: '$txtMainRedFont' },
});
