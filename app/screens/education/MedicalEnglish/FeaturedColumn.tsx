/*
 * Draws the section of recommended columns: a header, then either a placeholder or the cards. The
 * first column gets a large card with a wide banner, the others a compact row with a small
 * picture, and pressing either kind opens the column through openSpot. Both kinds share the styles
 * and the small parts for the date, the lesson count and the picture address.
 */
import { Text, useWindowDimensions, View } from 'react-native';
import { Placeholder, PlaceholderBlock } from '../../../components/CustomPlaceholder/Placeholder';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openSpot } from '../../../navigations/openSpot';
import { analytics } from '../../../services/analytics';
import { config } from '../../../services/config';
import { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { FeaturedColumn as Column } from '../../../state/medicalEnglish/medWordEvents';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';
import { formatDay } from '../../../utils/datePatterns';
import { ContentHeader } from './ContentHeader';

/**
 * Side of the square picture in a compact card. The placeholder adds 32 for the card's padding of
 * 16 above and below, which makes its blocks 107 high.
 */
const COMPACT = 75;

/**
 * The 32 matches the margin of 16 on each side of the columns. The height keeps the ratio of 343
 * to 120: a window 375 wide gives 343 by 120, one 407 wide gives 375 by about 131.
 */
const useBannerSize = () => {
  const width = useWindowDimensions().width - 32;
  return { width, height: (120 * width) / 343 };
};

/** One large card for each, with three compact ones below. */
export function FeaturedColumnPlaceholder({ itemCount = 1 }: { itemCount?: number }) {
  const large = useBannerSize();
  const shapes = Array.from({ length: itemCount }, (_, index) => (
    <View key={index} style={styles.columns}>
      <PlaceholderBlock {...large} />
      {[1, 2, 3].map((place) => (
        <PlaceholderBlock key={place} height={COMPACT + 32} />
      ))}
    </View>
  ));
  return <Placeholder animate="fade" shapes={shapes} />;
}

interface CardProps {
  item: Column;
  language: Language;
  /**
   * Worked out once from language in FeaturedColumn; it must agree with language, because it only
   * picks the smaller title style.
   */
  isEn: boolean;
  index: number;
}

/**
 * The file names are kept by language and may be absent. The optional chaining and the fallback
 * keep a missing name from throwing or from putting the word "undefined" into the uri.
 */
const bannerOf = ({ BannerFileName }: Column, language: Language) => ({
  uri: `${config.staticBanner}${BannerFileName?.[language] ?? ''}`,
});

/**
 * Boolean turns a missing date into false, which React draws as nothing. A bare 0 would be drawn
 * as text outside a Text, which React Native does not allow.
 */
const Updated = ({ item, language }: Pick<CardProps, 'item' | 'language'>) =>
  Boolean(item.LastUpdateDate) && (
    <Text numberOfLines={1} style={styles.quiet}>
      {strings('academy.last_update') + formatDay(item.LastUpdateDate, language)}
    </Text>
  );
const Lessons = ({ item }: Pick<CardProps, 'item'>) => (
  <Text style={styles.quiet}>{strings('academy.lesson', { count: item.Lessons ?? 0 })}</Text>
);

/** The first column, with a large picture. */
export function PlusFeaturedColumnItem({ item, language, isEn, index }: CardProps) {
  useTheme();
  const size = useBannerSize();
  return (
    <PressableOpacity
      testID={`featured_card_${index}`}
      opacity={0.8}
      style={styles.card}
      onPress={() => openSpot(item, language)}
    >
      <Picture source={bannerOf(item, language)} contentFit="cover" style={size} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.tag}>
          {inEitherLanguage(item.TagName, language)}
        </Text>
        <Text numberOfLines={3} style={[styles.title, isEn && styles.englishTitle]}>
          {inEitherLanguage(item.Title, language)}
        </Text>
        <View style={styles.facts}>
          <Updated item={item} language={language} />
          <Lessons item={item} />
        </View>
      </View>
    </PressableOpacity>
  );
}

/**
 * The banner gives way to a small picture beside the texts, so the padding sits on the card
 * itself. A press opens the column first and then reports its tag name to analytics.
 */
function CompactColumnItem({ item, language, isEn, index }: CardProps) {
  useTheme();
  const press = () => {
    openSpot(item, language);
    analytics.onWrapperAttrEvent('tap_medicalEnglish_featured', inEitherLanguage(item.TagName, language) || '123');
  };
  return (
    <PressableOpacity
      testID={`featured_card_${index}`}
      opacity={0.8}
      style={[styles.card, styles.texts]}
      onPress={press}
    >
      <Text numberOfLines={1} style={styles.tag}>
        {inEitherLanguage(item.TagName, language)}
      </Text>
      <View style={styles.compact}>
        <View style={styles.beside}>
          <Text numberOfLines={3} style={[styles.title, isEn && styles.englishTitle]}>
            {inEitherLanguage(item.Title, language)}
          </Text>
          <View style={styles.facts}>
            <Lessons item={item} />
            <Updated item={item} language={language} />
          </View>
        </View>
        <Picture source={bannerOf(item, language)} contentFit="cover" style={styles.picture} />
      </View>
    </PressableOpacity>
  );
}

interface Props {
  loading: boolean;
  language: Language;
  data: readonly Column[];
}

/** Columns on medical English that editors recommend. */
export function FeaturedColumn({ loading, language, data }: Props) {
  // An empty list takes the header away too, but only once loading is over. While loading is true
  // the placeholder is drawn even if data still holds columns.
  if (!loading && !data.length) return null;
  const card = (item: Column, index: number) => {
    // Index 0 is falsy, so the large card goes to the first position: of three columns, 0 is large
    // and 1 and 2 are compact. A column that moves to or from the first place changes component
    // type and is mounted anew, in spite of its stable key.
    const Card = index ? CompactColumnItem : PlusFeaturedColumnItem;
    return <Card key={item.kqvId} item={item} language={language} isEn={language === Language.EN} index={index} />;
  };
  return (
    <>
      <ContentHeader language={language} title={strings('academy.featured_colums_list')} />
      <View style={styles.columns}>{loading ? <FeaturedColumnPlaceholder /> : data.map(card)}</View>
    </>
  );
}

/**
 * In the style arrays englishTitle follows title, so it overrides just the size and line height
 * and keeps the weight, margin and colour.
 */
const styles = createStyles({
  columns: { gap: 12, marginHorizontal: 16 },
  card: { overflow: 'hidden', borderRadius: 12, backgroundColor: '$backgroundThirdColor' },
  texts: { padding: 16 },
  tag: { fontSize: 13, lineHeight: 18, color: '$btnTheme' },
  title: { marginTop: 4, ...FontStyles.style.bold, fontSize: 16, lineHeight: 23, color: '$fontColor' },
  englishTitle: { fontSize: 15, lineHeight: 21 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4, marginTop: 8 },
  quiet: { fontSize: 12, lineHeight: 16, color: '$commonDarkFont2' },
  compact: { flexDirection: 'row', alignItems: 'center' },
  beside: { flex: 1, marginRight: 16 },
  picture: { width: COMPACT, height: COMPACT, borderRadius: 8 },
});
