/*
 * Shows a chosen day in a row and opens a dialog to change it. The dialog is mounted only while it
 * is open, so each opening starts from the current `day`.
 */
import { useState } from 'react';
import { DateDialog } from '../../../components/DatePicker/DateDialog';
import { PickerItem } from '../../../components/Profile/PickerItem';

interface Props {
  label: string;
  /**
   * Without a day, row and dialog both get an empty text.
   */
  day?: string;
  onChange: (day: string) => void;
}

export function DayRow({ label, day = '', onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <PickerItem required itemNameText={label} contentText={day} onPress={() => setOpen(true)} />
      {isOpen && (
        <DateDialog
          label={label}
          day={day}
          first="1970-01-01"
          onClose={close}
          onConfirm={(chosen) => {
            close();
            onChange(chosen);
          }}
        />
      )}
    </>
  );
}
