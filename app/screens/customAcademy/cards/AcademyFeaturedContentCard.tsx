import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { bannerPicture } from '../../../components/Banner/bannerPicture';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openSpot } from '../../../navigations/openSpot';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { SpotEvent } from '../../../state/feeds/spotEvent';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { type CardProps, cardStyles, countTap } from './cardProps';

/** A tile that leads anywhere in the application. */
export function AcademyFeaturedContentCard(props: CardProps<SpotEvent>) {
  useTheme();
  const width = Math.floor((207 / 375) * useWindowDimensions().width);
  const { item, index, language, testID } = props;
  const picture = bannerPicture(item, language);
  if (!picture) return null;

  const title = inEitherLanguage(item.Title, language);
  const open = () => {
    countTap(props, `${title} - ${item.RouteType}`);
    openSpot(item, language);
  };
  return (
    <PressableOpacity
      testID={`${testID}_${index}`}
      style={[cardStyles.card, cardStyles.inStrip, styles.card, { width, height: Math.floor((109 / 207) * width) }]}
      onPress={open}
    >
      <Picture source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
      <Text numberOfLines={3} style={styles.title}>
        {title}
      </Text>
      <View style={styles.line} />
    </PressableOpacity>
  );
}

const styles = createStyles({
  card: { justifyContent: 'center', paddingLeft: 12, overflow: 'hidden' },
  title: { width: 97, fontSize: 15, lineHeight: 20, fontWeight: '600', color: ThemeColors.white },
  line: { width: 12, height: 2, marginTop: 6, backgroundColor: '$themeColor' },
});
