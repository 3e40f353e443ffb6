import { Text, View } from 'react-native';
import { strings } from '../../services/translations';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

/** The "Delete" button behind a `SwipeableRow` that opens 75 points wide. */
export function SwipeHiddenCard({ onPress }: { onPress?: () => void }) {
  return (
    <View style={styles.layer}>
      <PressableOpacity style={styles.button} onPress={onPress}>
        <Text style={styles.text}>{strings('common.del')}</Text>
      </PressableOpacity>
    </View>
  );
}

const styles = createStyles({
  layer: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', paddingLeft: 15 },
  button: { alignItems: 'center', justifyContent: 'center', width: 75, height: '100%', backgroundColor: 'red' },
  text: { fontSize: 14, textAlign: 'center', color: ThemeColors.white },
});
