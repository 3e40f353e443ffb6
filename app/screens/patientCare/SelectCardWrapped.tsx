/*
 * Renders a card of patient groups that works like a set of radio buttons and can be folded. The
 * chosen group belongs to the parent, which gets the id of a pressed row and passes the choice
 * back; folding is the card's own state. An animated value between 0 and 1 is turned into the
 * height of the row area, so rows stay mounted and are merely clipped when the card is closed.
 */
import { useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { Pictures } from '../../theme/morePictures';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../../components/Picture/Picture';
import { DimmingPressable } from '../../components/Pressable/PressableOpacity';
import type { PatientGroup } from '../../components/Patients/patientGroups';

interface Props {
  title: string;
  groups: PatientGroup[];
  /**
   * When this is undefined, or the id of a group that isn't in this card, no row is marked. That
   * lets several cards share one choice.
   */
  chosenId?: string;
  onChoose: (id: string) => void;
}

/**
 * Used both for the style of a row and for the height of the whole area. The two must agree, or
 * the last rows would be cut off or a gap would remain under them.
 */
const ROW_HEIGHT = 52;
/**
 * In milliseconds.
 */
const FOLD_TIME = 300;

/** Groups of patients of which one can be chosen, under a header that folds them away. */
export function SelectCardWrapped({ title, groups, chosenId, onChoose }: Props) {
  useTheme();
  const [isFolded, setFolded] = useState(false);
  // The initializer runs once, so the same animated value lives as long as the card. It starts at
  // 1, in step with isFolded being false.
  const [openness] = useState(() => new Animated.Value(1));
  const fold = () => {
    setFolded(!isFolded);
    // isFolded still holds the state before the press: an open card gives Number(false), so it
    // runs to 0, and a folded one runs to 1. The native driver can't animate height, which is a
    // layout property, so it has to be off.
    Animated.timing(openness, { toValue: Number(isFolded), duration: FOLD_TIME, useNativeDriver: false }).start();
  };

  // Three groups give 3 × 52 = 156 when open, 78 halfway and 0 when folded. It is worked out on
  // every render, so the area follows when the number of groups changes.
  const height = openness.interpolate({ inputRange: [0, 1], outputRange: [0, groups.length * ROW_HEIGHT] });
  return (
    <View style={styles.card}>
      <DimmingPressable aria-expanded={!isFolded} style={styles.header} onPress={fold}>
        <Text style={styles.title}>{title}</Text>
        <Picture
          source={isFolded ? Images.patientCare.bottom_icon : Images.patientCare.top_icon}
          style={styles.arrow}
        />
      </DimmingPressable>
      <Animated.View aria-hidden={isFolded} style={[styles.rows, { height }]}>
        {groups.map((group) => (
          <RenderItem
            key={group.id}
            group={group}
            isChosen={group.id === chosenId}
            onPress={() => onChoose(group.id)}
          />
        ))}
      </Animated.View>
    </View>
  );
}

interface RowProps {
  group: PatientGroup;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * A group without a count is shown with 0 in the brackets.
 */
function RenderItem({ group: { id, name, count = 0 }, isChosen, onPress }: RowProps) {
  const language = useLanguage();
  return (
    <DimmingPressable
      testID={`all_of_${id}`}
      accessibilityRole="radio"
      aria-checked={isChosen}
      style={styles.row}
      onPress={onPress}
    >
      <Picture source={isChosen ? Pictures.checkBoxChecked : Pictures.checkBoxUnchecked} style={styles.mark} />
      <Text numberOfLines={1} style={styles.name}>
        {inEitherLanguage(name, language)}
      </Text>
      <Text style={styles.count}>{`（${count}）`}</Text>
    </DimmingPressable>
  );
}

const styles = createStyles({
  card: { marginTop: 8, backgroundColor: '$backgroundThirdColor' },
  header: { flexDirection: 'row', alignItems: 'center', height: 52, paddingHorizontal: 16 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, ...FontStyles.style.bold, color: '$fontColor' },
  arrow: { width: 20, height: 20 },
  rows: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT, paddingHorizontal: 16 },
  mark: { width: 20, height: 20, marginRight: 12 },
  name: { flexShrink: 1, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  count: { fontSize: 15, lineHeight: 21, color: '$fontColor2' },
});
