import { useState } from 'react';
import { FormItem } from '../FormItem';
import { DateDialog, type DateRange } from './DateDialog';
import { isDay } from './days';

interface Props extends DateRange {
  label?: string;
  /** A text such as "2026-09-01", as the member's calendar has it. */
  day?: string | null;
  placeholder?: string;
  required?: boolean;
  disabled?: boolean;
  testID?: string;
  onChange: (day: string) => void;
}

/** A form row for a day. */
export function DateField({ label, day, first, last, onChange, ...row }: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <FormItem {...row} label={label} value={isDay(day) ? day : undefined} onPress={() => setOpen(true)} />
      {isOpen && (
        <DateDialog
          {...{ label, day, first, last }}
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
