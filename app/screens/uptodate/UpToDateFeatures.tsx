/*
 * Draws a heading and a row of cards from a fixed list of entries. A tap on a card opens the
 * entry's address in the `updDetail` scene and then hands the same address to `readPage`. The
 * component keeps no state and fetches nothing, so a further card takes only a further entry.
 */
import { Text, View } from 'react-native';
import { readPage } from '../../components/UpToDate/readPage';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { FEATURE_URL_LIST } from '../../state/uptodate/utdConstants';
import { FontStyles } from '../../theme/fonts';
import { icon } from '../../theme/images/icon';
import { createStyles } from '../../theme/styleSheet';

/**
 * `key` serves both as the React key and as the end of the test id, `upd_contents` for instance,
 * so it must be unique.
 */
const entries = [
  {
    key: 'contents',
    // A function, so that the text is looked up when the card is drawn or tapped. A plain string
    // would be fixed when the module loads and miss a later change of language.
    title: () => strings('upd.contents'),
    source: icon(require('lucide-static/icons/library-big.svg'), '$themeColor'),
    url: FEATURE_URL_LIST.CONTENTS,
  },
  {
    key: 'calculators',
    title: () => strings('upd.calculators'),
    source: icon(require('lucide-static/icons/calculator.svg'), '$themeColor'),
    url: FEATURE_URL_LIST.CALCULATORS,
  },
];

/** Pages of the clinical reference that are opened without a search. */
export const UpToDateFeatures = () => (
  <>
    <Text accessibilityRole="header" style={styles.heading}>
      {strings('upd.quick_entry')}
    </Text>
    <View style={styles.cards}>
      {entries.map(({ key, title, source, url }) => (
        <PressableOpacity
          key={key}
          testID={`upd_${key}`}
          style={styles.card}
          onPress={() => {
            openScene('updDetail', { url, hasFeature: true, title: title() });
            // `usePageHistory` reports the pages added after its first one, so the page that opens
            // the scene is reported here.
            readPage(url);
          }}
        >
          <View style={styles.holder}>
            <Picture source={source} style={styles.icon} />
          </View>
          <Text numberOfLines={2} style={styles.title}>
            {title()}
          </Text>
        </PressableOpacity>
      ))}
    </View>
  </>
);

const styles = createStyles({
  heading: { marginTop: 24, marginHorizontal: 16, fontSize: 16, ...FontStyles.style.bold, color: '$fontColor2' },
  cards: { flexDirection: 'row', gap: 12, marginTop: 12, marginHorizontal: 16 },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    padding: 12,
    borderRadius: 8,
    backgroundColor: '$backgroundColor',
  },
  holder: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: '$backgroundThirdColor',
  },
  icon: { width: 22, height: 22 },
  title: { flex: 1, marginLeft: 10, fontSize: 15, color: '$fontColor2' },
});
