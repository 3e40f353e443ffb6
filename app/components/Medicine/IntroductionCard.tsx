/*
 * Shows a heading with an optional icon above the first three lines of a longer text, all of it
 * one pressable area. The card neither opens anything nor knows the full text's scene: the caller
 * decides that in onPress, as CategoryPandect does.
 */
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  title: string;
  /**
   * Without it the title moves to the left edge, since the gap belongs to the icon's own style.
   */
  icon?: PictureSource;
  /** Only its beginning is shown. */
  text?: string;
  /**
   * Required, so each caller names its own card.
   */
  testID: string;
  onPress: () => void;
}

/** The beginning of a longer text above the rows that it introduces. */
export function IntroductionCard({ title, icon, text, testID, onPress }: Props) {
  useTheme();
  return (
    <PressableOpacity testID={testID} opacity={0.6} style={styles.card} onPress={onPress}>
      <View style={styles.head}>
        {icon && <Picture source={icon} style={styles.icon} />}
        <Text style={styles.title}>{title}</Text>
      </View>
      <Text numberOfLines={3} style={styles.text}>
        {text}
      </Text>
    </PressableOpacity>
  );
}

const styles = createStyles({
  card: { marginVertical: '$grid', padding: 16, backgroundColor: '$backgroundThirdColor' },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 6 },
  icon: { width: 18, height: 18, marginRight: 6 },
  title: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  text: { fontSize: 14, lineHeight: 22, color: '$fontColor2' },
});
