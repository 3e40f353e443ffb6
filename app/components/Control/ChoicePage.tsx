import type { Ref } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { getSafeAreaInset } from '../../platform/screen';
import { createStyles } from '../../theme/styleSheet';
import { EmptyWithoutButton } from '../Empty/EmptyWithoutButton';
import { AboveKeyboard } from '../Form/AboveKeyboard';
import { List } from '../List/List';
import type { ListHandle, ListProps } from '../List/listProps';
import { CommonNavBar, type CommonNavBarProps } from '../NavBar/CommonNavBar';

interface Props<Row> extends Omit<ListProps<Row>, 'ref'> {
  bar: CommonNavBarProps;
  list?: Ref<ListHandle>;
}

/** A page on which one or more of the given records are chosen. */
export function ChoicePage<Row>({ bar, list, ...props }: Props<Row>) {
  useTheme();
  return (
    <View style={styles.page}>
      <CommonNavBar {...bar} />
      <AboveKeyboard>
        <List
          keyExtractor={(_, index) => String(index)}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
          ListEmptyComponent={<EmptyWithoutButton />}
          {...props}
          ref={list}
        />
      </AboveKeyboard>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { flexGrow: 1, paddingBottom: getSafeAreaInset().bottom },
});
