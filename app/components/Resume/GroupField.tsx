import { useState } from 'react';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { getNameFromObj } from '../../services/translations/byLanguage';
import type { ExperienceGroup } from '../../state/experience/records';
import { WrapperModal } from '../Modal/WrapperModal';
import { FillInfo } from '../Profile/FillInfo';
import { PickerItem } from '../Profile/PickerItem';

interface Props {
  label: string;
  group?: ExperienceGroup;
  modalType: Parameters<typeof FillInfo>[0]['modalType'];
  onChange: (group: ExperienceGroup | undefined) => void;
}

/** A form row for a hospital, institution or school: one that is known here, or a typed name. */
export function GroupField({ label, group, modalType, onChange }: Props) {
  useTheme();
  const language = useLanguage();
  const [isOpen, setOpen] = useState(false);
  const [text, setText] = useState('');
  const open = () => {
    setText('');
    setOpen(true);
  };
  const close = () => setOpen(false);
  return (
    <>
      <PickerItem
        required
        numberOfLines={2}
        itemNameText={label}
        contentText={getNameFromObj(group, language)}
        onPress={open}
      />
      <WrapperModal visible={isOpen} animationType="slide" accessibilityLabel={label} onRequestClose={close}>
        <FillInfo
          modalType={modalType}
          text={text}
          setText={setText}
          closeModal={close}
          backHandler={({ item }) => {
            close();
            onChange(item);
          }}
        />
      </WrapperModal>
    </>
  );
}
