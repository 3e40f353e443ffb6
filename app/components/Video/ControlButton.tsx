import { View } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureSource } from '../Picture/Picture';
import { DimmingPressable } from '../Pressable/PressableOpacity';

interface Props {
  picture: PictureSource;
  label: string;
  testID: string;
  size?: number;
  /** Leaves the button's place empty. */
  isOff?: boolean;
  onPress: () => void;
}

export const ControlButton = ({ picture, label, testID, size = 20, isOff, onPress }: Props) =>
  isOff ? (
    <View style={styles.empty} />
  ) : (
    <DimmingPressable testID={testID} accessibilityLabel={label} style={styles.button} onPress={onPress}>
      <Picture source={picture} style={{ width: size, height: size }} />
    </DimmingPressable>
  );

const styles = createStyles({
  empty: { padding: 10 },
  button: { minWidth: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
});
