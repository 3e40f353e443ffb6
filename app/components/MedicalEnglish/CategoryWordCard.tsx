/*
 * Draws a banner tile for one category of words, sized from the window so that two fit in a row.
 * The title and the banner follow the language handed in. A tap goes through authDecorator, then
 * opens the scene that the category itself names and reports the visit. It keeps no state, so a
 * new window width or new props simply lay it out afresh.
 */
import { type StyleProp, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { authDecorator } from '../../navigations/authDecorator';
import { openNamedScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { MedWordCategory } from '../../state/medicalEnglish/medWordEvents';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  data: MedWordCategory;
  /**
   * Goes into the testID and nothing else; the layout doesn't depend on it.
   */
  index: number;
  language: Language;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A group of words; two stand side by side. */
export function CategoryWordCard({ data, index, language, containerStyle }: Props) {
  useTheme();
  // Takes 55 points off the window before halving. Rounding down keeps two cards from eating into
  // those points: 375 gives 160, and 400 gives 172 rather than 172.5.
  const width = Math.floor((useWindowDimensions().width - 55) / 2);
  // Keeps the proportion of 160 to 85: a width of 160 gives 85, and 172 gives 91.
  const height = Math.floor((85 * width) / 160);
  // Undefined without banners or without one for this language. An empty name counts as none too,
  // so the default picture is drawn.
  const banner = data.BannerFileName?.[language];
  const open = authDecorator(() => {
    openNamedScene(data.RouteType, { tId: data.RouteData?.tId, hideRightBtn: true });
    analytics.onEvent('num_enter_med_word_cat_page');
  });
  return (
    <PressableOpacity
      testID={`category_word_card_${index}`}
      opacity={0.8}
      style={[styles.card, { width, height }, containerStyle]}
      onPress={open}
    >
      <Picture
        source={banner ? { uri: `${config.staticBanner}${banner}` } : Images.word.banner_default}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {inEitherLanguage(data.Title, language)}
        </Text>
        <Text numberOfLines={1} style={styles.count}>
          {strings('medWord.num_words', { count: data.MedWordCount ?? 0 })}
        </Text>
      </View>
    </PressableOpacity>
  );
}

const styles = createStyles({
  card: { overflow: 'hidden', borderRadius: 8, backgroundColor: '$backgroundSecondColor' },
  // Whatever the picture is like, the texts can be read.
  texts: { flex: 1, justifyContent: 'center', paddingHorizontal: 12, backgroundColor: 'rgba(0, 0, 0, 0.1)' },
  title: { ...FontStyles.style.bold, fontSize: 15, lineHeight: 20, color: ThemeColors.white },
  count: { marginTop: 2, fontSize: 12, lineHeight: 16, color: ThemeColors.white },
});
