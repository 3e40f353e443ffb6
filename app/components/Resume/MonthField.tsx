import { useState } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picker } from '../DatePicker/Picker';
import { Picture } from '../Picture/Picture';
import { PickerItem } from '../Profile/PickerItem';
import { PRESENT } from './months';

interface Props {
  label: string;
  month: string;
  /** The earliest choice. */
  first?: string;
  canBePresent?: boolean;
  noBorder?: boolean;
  /** The picker stays open when this yields `false`. */
  onChange: (month: string) => false | void;
}

/** A form row for a month. */
export function MonthField({ label, month, first, canBePresent = false, noBorder, onChange }: Props) {
  useTheme();
  const language = useLanguage();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const present = strings('common.present');
  const shown = month === PRESENT ? present : month;
  return (
    <View style={[styles.row, noBorder && styles.noBorder]}>
      <Picture source={Images.learn.calendar} style={styles.icon} />
      <View style={styles.field}>
        <PickerItem noBorder itemNameText={label} contentText={shown} onPress={() => setOpen(true)} />
      </View>
      {isOpen && (
        <Picker
          visible
          language={language}
          date={shown}
          minDate={first}
          showPresent={canBePresent}
          onCancel={close}
          onRequestClose={close}
          onConfig={(chosen) => {
            if (onChange(chosen === present ? PRESENT : chosen) !== false) close();
          }}
        />
      )}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'flex-end', borderBottomWidth: 0.5, borderBottomColor: '$borderColor2' },
  noBorder: { borderBottomWidth: 0 },
  icon: { width: 18, height: 18, marginRight: 10, marginBottom: 13 },
  field: { flex: 1 },
});
