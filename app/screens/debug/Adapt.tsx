import { Text } from 'react-native';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { popScene } from '../../navigations/navigation';
import { createStyles } from '../../theme/styleSheet';

export default function Adapt() {
  return (
    <PressableOpacity style={styles.page} onPress={popScene}>
      <Text style={styles.text}>返回</Text>
    </PressableOpacity>
  );
}

const styles = createStyles({
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: '$backgroundColor' },
  text: { fontSize: 16, color: '$fontColor2' },
});
