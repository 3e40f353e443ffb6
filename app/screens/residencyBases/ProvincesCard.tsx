/*
 * Draws a province as a card with its name and two figures, and a matching placeholder for the
 * time before the data is there. Both use the same card style, so the grid keeps its shape when
 * the real cards arrive. A press opens the list of bases and passes on the whole State record,
 * from which that page takes its title and its request.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { PlaceholderLine } from '../../components/CustomPlaceholder/Placeholder';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { ProvinceSummary } from '../../state/uptodate/learningRecords';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { renderCount } from '../../utils/counts';

interface Props {
  data: ProvinceSummary;
  /**
   * Used for the test id alone; the position has no effect on the look.
   */
  index: number;
  language: Language;
  /**
   * Applied after the card's own style, so it can override it. The grid of all provinces uses it
   * for the space above the first row.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A province with its training bases. */
export function ProvincesCard({ data, index, language, containerStyle }: Props) {
  useTheme();
  const { State, ProvinceGroupNumber, ProvinceResidentNumber } = data;
  // One line with the count in larger type and its name after it. The count may be missing from
  // the record and is then passed to renderCount as undefined.
  const figure = (number: number | undefined, name: string) => (
    <Text numberOfLines={1} style={styles.text}>
      <Text style={styles.number}>{renderCount(number)}</Text> {name}
    </Text>
  );
  return (
    <PressableOpacity
      testID={`province_${index}`}
      style={[styles.card, containerStyle]}
      onPress={() => openScene('institutionsList', { State })}
    >
      {typeof State?.icon === 'string' && (
        <Picture
          source={config.staticProvinceIcon + State.icon}
          contentFit="contain"
          contentPosition="right"
          style={styles.picture}
        />
      )}
      <View style={styles.mark} />
      <Text numberOfLines={1} style={styles.name}>
        {inEitherLanguage(State, language)}
      </Text>
      {figure(ProvinceGroupNumber, strings('residencyBases.institutions_short'))}
      {figure(ProvinceResidentNumber, strings('residencyBases.members_short'))}
    </PressableOpacity>
  );
}

/** Stands for provinces that are still to come. */
export const ProvincePlaceholder = ({ itemCount = 2 }: { itemCount?: number }) =>
  Array.from({ length: itemCount }, (_, index) => (
    <View key={index} aria-hidden style={styles.card}>
      <View style={styles.mark} />
      <PlaceholderLine width={40} height={22} />
      <PlaceholderLine width={60} height={20} />
      <PlaceholderLine width={90} height={20} />
    </View>
  ));

/**
 * Two cards of 48% leave 4% between them in a row. The content needs 28 for padding, 14 for the
 * mark, 28 for the name and 40 for the figures, 110 in all, so minHeight decides the height at
 * normal text size. The picture fills the card and comes first in it, which keeps it behind the
 * text, and `overflow` cuts it at the round corners.
 */
const styles = createStyles({
  card: {
    width: '48%',
    minHeight: 124,
    marginBottom: 12,
    padding: 14,
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
    overflow: 'hidden',
  },
  picture: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  mark: { width: 16, height: 4, marginBottom: 10, borderRadius: 2, backgroundColor: '$themeColor' },
  name: { marginBottom: 6, fontSize: 16, lineHeight: 22, ...FontStyles.style.bold, color: '$fontColor2' },
  text: { fontSize: 12, lineHeight: 20, color: '$grayDarkFont2' },
  number: { fontSize: 14, color: '$fontColor2' },
});
