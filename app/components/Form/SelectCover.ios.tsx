import { Picker } from '@react-native-picker/picker';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { strings } from '../../services/translations';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { MaskedModal } from '../Modal/MaskedModal';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import type { SelectCoverProps } from './choice';

/** Lies over a box that shows the chosen item, and opens a wheel of the choices on a tap. */
export function SelectCover({ label, choices, selected, onSelect, onFocus, onBlur }: SelectCoverProps) {
  const [open, setOpen] = useState(false);
  const close = () => {
    setOpen(false);
    onBlur?.();
  };
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        style={StyleSheet.absoluteFill}
        onPress={() => {
          setOpen(true);
          onFocus?.();
        }}
      />
      <MaskedModal visible={open} animationType="fade" label={label} style={styles.mask} onPressMask={close}>
        <View style={styles.sheet}>
          <PressableOpacity style={styles.done} onPress={close}>
            <Text style={styles.doneText}>{strings('common.done')}</Text>
          </PressableOpacity>
          <Picker selectedValue={selected} onValueChange={onSelect}>
            {choices.map((choice) => (
              <Picker.Item key={choice.value} {...choice} color={styleVariable('$fontColor')} />
            ))}
          </Picker>
        </View>
      </MaskedModal>
    </>
  );
}

const styles = createStyles({
  mask: { justifyContent: 'flex-end' },
  sheet: { width: '100%', paddingBottom: 34, backgroundColor: '$backgroundThirdColor' },
  done: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 44, paddingHorizontal: 20 },
  doneText: { fontSize: 16, color: '$btnTheme' },
});
