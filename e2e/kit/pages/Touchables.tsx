import { useState } from 'react';
import { Text } from 'react-native';
import { PressableOpacity } from '../../../app/components/Pressable/PressableOpacity';
import { Touch } from '../../../app/components/Pressable/Touch';
import { TouchableHighlightEx } from '../../../app/components/Pressable/TouchableHighlightEx';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

export default function Touchables() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses((count) => count + 1);
  return (
    <>
      <Shown as={`presses that passed: ${presses}`}>
        <PressableOpacity testID="opacity" style={styles.button} onPress={press}>
          <Text style={styles.text}>PressableOpacity</Text>
        </PressableOpacity>
      </Shown>
      <Shown as="highlight">
        <TouchableHighlightEx style={styles.button} onPress={press}>
          <Text style={styles.text}>TouchableHighlightEx</Text>
        </TouchableHighlightEx>
      </Shown>
      <Shown as="one press in 800 ms">
        <Touch style={styles.button} onPress={press}>
          <Text style={styles.text}>Touch</Text>
        </Touch>
      </Shown>
      <Shown as="disabled">
        <PressableOpacity disabled style={styles.button} onPress={press}>
          <Text style={styles.text}>PressableOpacity</Text>
        </PressableOpacity>
      </Shown>
      <Shown as="disabled, with a control in it that is not">
        <PressableOpacity disabled style={styles.button} onPress={press}>
          <PressableOpacity testID="inner" onPress={press}>
            <Text style={styles.text}>Inner</Text>
          </PressableOpacity>
        </PressableOpacity>
      </Shown>
    </>
  );
}

const styles = createStyles({
  button: { padding: 12, borderRadius: 4, backgroundColor: '$backgroundThirdColor' },
  text: { color: '$fontColor' },
});
