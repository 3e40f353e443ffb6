/*
 * Draws one tappable card for a service: a picture that fills the card, the name with a badge
 * beside it, and the number of unread messages below. The card keeps no state and opens no page.
 * It gets a service from its parent and hands the same object back on a press, so the parent
 * decides where the press leads.
 */
import { Text, useWindowDimensions, View } from 'react-native';
import { TextBadge } from '../../components/Badge/TextBadge';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import type { Service } from './PatientServicesModule';

interface Props {
  data: Service;
  /**
   * Governs the badge alone. The count is shown with either value.
   */
  patientCareEnabled: boolean;
  /** Its texts are in that language. */
  language: Language;
  onPressCard: (service: Service) => void;
}

/** One of the two services in which patients write: how much of it is unread. */
export function BaseServicesCard({ data, patientCareEnabled, onPressCard }: Props) {
  useTheme();
  // Rounded down so that two cards and the 56 points kept free fit in one row: a window of 375
  // gives 159, and 2 × 159 + 56 = 374.
  const width = Math.floor((useWindowDimensions().width - 56) / 2);
  // A service without a count is treated as 0: it shows a 0 in the colour of `none` and no badge.
  const { key, source, name, alertNum = 0 } = data;
  return (
    <PressableOpacity testID={`studio_${key}`} style={[styles.card, { width }]} onPress={() => onPressCard(data)}>
      <Picture source={source} contentFit="cover" contentPosition="right bottom" style={styles.ground} />
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.label}>
          {strings(name)}
        </Text>
        <TextBadge visible={patientCareEnabled && alertNum > 0} style={styles.tag} />
      </View>
      <Text numberOfLines={1} style={styles.unread}>
        <Text style={[styles.count, !alertNum && styles.none]}>{alertNum}</Text>
        {alertNum > 99 && <Text style={styles.plus}>+</Text>}
        {strings('chronicPain.unread_message')}
      </Text>
    </PressableOpacity>
  );
}

/**
 * `ground` is absolute and rendered first, so it lies behind the texts, and `overflow` cuts it to
 * the round corners.
 */
const styles = createStyles({
  card: {
    height: 92,
    paddingVertical: 12,
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: 10,
    overflow: 'hidden',
    justifyContent: 'space-between',
  },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  head: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, ...FontStyles.style.bold, fontSize: 15, lineHeight: 22, color: '$fontColor' },
  tag: { position: 'relative', top: -4, right: 0, marginLeft: 3 },
  unread: { fontSize: 12, color: '$commonDarkFont2' },
  count: { ...FontStyles.style.bold, fontSize: 26, lineHeight: 32, fontStyle: 'italic', color: '$fontColor' },
  none: { color: '$c2DarkFont3' },
  plus: { fontSize: 14, fontStyle: 'italic', color: '$fontColor' },
});
