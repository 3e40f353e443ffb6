/*
 * Draws a disease name with an icon button beside it, shared by the list that adds diseases and
 * the one that removes them. It keeps no state of its own: the caller decides on the icon, the
 * colour and what a press does.
 */
import { Text, View } from 'react-native';
import { Picture, type PictureProps } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  name: string;
  /** What its button does, in one word. */
  action: string;
  icon: PictureProps['source'];
  iconColor?: string;
  /**
   * The row doesn't pick another colour for this, so a caller that wants a greyed icon passes
   * `iconColor` too.
   */
  disabled?: boolean;
  testID: string;
  onPress: () => void;
}

/** A disease that can be added or taken away. */
export function DiseaseRow({ name, action, icon, iconColor, disabled, testID, onPress }: Props) {
  useTheme();
  // The label names the disease as well as the action, since the icon alone would sound the same
  // on every row.
  return (
    <View style={styles.row}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <PressableOpacity
        testID={testID}
        accessibilityLabel={`${action} ${name}`}
        disabled={disabled}
        style={styles.button}
        onPress={onPress}
      >
        <Picture source={icon} tintColor={iconColor} style={styles.icon} />
      </PressableOpacity>
    </View>
  );
}

/**
 * The button measures 56 by 44 around an icon of 22, which widens the area to press. It also
 * leaves (56 - 22) / 2 = 17 to the right of the icon, so the row needs padding on the left only.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingLeft: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  name: { flex: 1, marginVertical: 8, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  button: { width: 56, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 22, height: 22 },
});
