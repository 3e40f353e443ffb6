import { Keyboard, View } from 'react-native';
import { commonStyles } from '../../theme/commonStyles';
import { AboveKeyboard } from '../Form/AboveKeyboard';
import { CustomFlatList } from '../List/CustomFlatList';
import { SelectHelper } from './SelectHelper';
import type { useGroupSearch } from './useGroupSearch';

interface Props {
  search: ReturnType<typeof useGroupSearch>;
  pressItem: Parameters<typeof SelectHelper>[0]['pressItem'];
}

const hideKeyboard = () => {
  Keyboard.dismiss();
  return false;
};

/** The institutions that a search has found. */
export const GroupResults = ({ search, pressItem }: Props) => (
  <View style={commonStyles.flex1} onStartShouldSetResponder={hideKeyboard}>
    <AboveKeyboard>
      <CustomFlatList
        data={search.groups}
        status={search.status}
        keyExtractor={({ Id }, index) => Id ?? String(index)}
        onEndReached={search.more}
        onRefresh={search.again}
        ListEmptyComponent={<View />}
        renderItem={(entry) => <SelectHelper item={entry} pressItem={pressItem} />}
      />
    </AboveKeyboard>
  </View>
);
