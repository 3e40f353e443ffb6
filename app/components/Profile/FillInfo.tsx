import { useEffect } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { getStatusBarHeight } from '../../platform/screen';
import { strings } from '../../services/translations';
import { ModalType } from '../../state/accounts/userEnums';
import type { LookupEntry } from '../../state/lookups/actions';
import { createStyles } from '../../theme/styleSheet';
import type { ValueOf } from '../../utils/valueOf';
import { SearchBar } from '../SearchBar';
import { GroupResults } from './GroupResults';
import { useGroupSearch } from './useGroupSearch';

/** An entry that was found, the typed name of an unknown one, or nothing when none is chosen. */
type PickedGroup =
  | { item: LookupEntry; index: number }
  | { item: { Name: string }; userInput: true }
  | { item?: undefined };

interface Props {
  modalType: ValueOf<typeof ModalType>;
  /** What is typed. The form keeps it while a notification hides the window. */
  text: string;
  setText: (text: string) => void;
  /** Gets the choice and closes the window. */
  backHandler: (picked: PickedGroup) => void;
  closeModal: () => void;
}

const placeholders = {
  [ModalType.Hospital]: () => strings('userInfo.hospital'),
  [ModalType.Group]: () => strings('userInfo.group'),
  [ModalType.School]: () => strings('userInfo.school'),
};

/** Finds a hospital, institution or school by its name. Forms show it in a window that fills the screen. */
export function FillInfo({ modalType, text, setText, backHandler, closeModal }: Props) {
  useTheme();
  const search = useGroupSearch();
  // oxlint-disable-next-line react/exhaustive-deps -- the window may have been hidden before the text was searched for
  useEffect(() => search.searchSoon(text), []);

  const changeText = (typed: string) => {
    setText(typed);
    search.searchSoon(typed);
  };
  return (
    <View style={styles.page}>
      <SearchBar
        testID="fill_info_input"
        value={text}
        placeholder={placeholders[modalType]?.()}
        onChangeText={changeText}
        onSubmitEditing={() => backHandler(text ? { item: { Name: text }, userInput: true } : {})}
        onBtnPress={closeModal}
      />
      <GroupResults search={search} pressItem={backHandler} />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, paddingTop: getStatusBarHeight(true), backgroundColor: '$backgroundThirdColor' },
});
