import { Picker } from '@react-native-picker/picker';
import { StyleSheet } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import type { SelectCoverProps } from './choice';

/** Lies unseen over a box that shows the chosen item, and opens the platform's list of choices on a tap. */
export const SelectCover = ({ label, choices, selected, onSelect, ...focus }: SelectCoverProps) => (
  <Picker
    {...focus}
    mode="dialog"
    accessibilityLabel={label}
    selectedValue={selected}
    style={[StyleSheet.absoluteFill, styles.cover]}
    onValueChange={onSelect}
  >
    {choices.map((choice) => (
      <Picker.Item key={choice.value} {...choice} />
    ))}
  </Picker>
);

const styles = createStyles({
  // The browser's list takes its colours from here.
  cover: { height: '100%', opacity: 0, color: '$fontColor', backgroundColor: '$backgroundThirdColor' },
});
