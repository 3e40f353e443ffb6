import type { StyleProp, ViewStyle } from 'react-native';
import type { SelectableFriend } from '../../components/Chat/ContactRow';
import { ContactSearchList } from '../../components/Chat/ContactSearchList';
import { SelectContactRow } from '../../components/Chat/SelectContactRow';
import { useLanguage } from '../../context/useLanguage';

interface Props {
  /** Ids of the members who already receive it through a chosen chat. */
  selectData: readonly string[];
  /** The friends who are picked. */
  pickedIds: readonly string[];
  onCardPress: (friend: SelectableFriend) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The member's friends, to be ticked. */
export function SelectFriendsToShare({ selectData, pickedIds, onCardPress, containerStyle }: Props) {
  const language = useLanguage();
  return (
    <ContactSearchList
      noNavBar
      touchable={false}
      selectData={selectData}
      customStyles={containerStyle}
      renderItem={(friend) => (
        <SelectContactRow
          data={pickedIds.includes(friend.Id) ? { ...friend, isChecked: true } : friend}
          language={language}
          onCardPress={onCardPress}
        />
      )}
    />
  );
}
