import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { commonStyles } from '../../theme/commonStyles';
import { createStyles, getStyles } from '../../theme/styleSheet';
import { SearchInput } from './SearchInput';
import { SearchResultList } from './SearchResultList';
import { type SearchKitProps, useSearchKit } from './useSearchKit';

interface SearchSelectProps extends SearchKitProps {
  searchPlaceholder?: string;
  /** The "Cancel" button. */
  onBtnPress?: () => void;
  /** By default the record's own id. */
  keyExtractor?: (record: never, index: number) => string;
  ListHeaderComponent?: ReactElement;
  ListEmptyComponent?: ReactElement;
  searchBarContainer?: StyleProp<ViewStyle>;
  inputContainer?: StyleProp<ViewStyle>;
  btnContainer?: StyleProp<ViewStyle>;
}

const keyOf = (record: unknown, index: number) => {
  const { Id, kqvId, SessionId, UserId } = record as Record<string, string | undefined>;
  return Id ?? kqvId ?? SessionId ?? UserId ?? String(index);
};

/**
 * Makes the body of a search screen from the view of a row. The rows see the properties of the whole search, so that
 * they can call what the screen handed over: `SearchSelect((member: Member, { onClick }: Props) => <Card … />)`.
 */
export const SearchSelect = <Row, Own extends object = object>(
  renderRow: (record: Row, searchProps: SearchSelectProps & Own, index: number) => ReactElement | null,
) =>
  function SearchScreen(props: SearchSelectProps & Own) {
    useTheme();
    const { rows, status, changeText, more, refresh } = useSearchKit<Row>(props);
    return (
      <View style={commonStyles.flex1}>
        <SearchInput
          searchplaceholder={props.searchPlaceholder}
          onChangeText={changeText}
          searchAgain={changeText}
          onBtnPress={props.onBtnPress}
          searchBarContainer={getStyles(styles.bar, props.searchBarContainer)}
          inputContainer={getStyles(styles.input, props.inputContainer)}
          btnContainer={getStyles(styles.button, props.btnContainer)}
        />
        <SearchResultList
          data={rows}
          keyExtractor={(props.keyExtractor as typeof keyOf | undefined) ?? keyOf}
          renderItem={({ item, index }) => renderRow(item, props, index)}
          status={status}
          onEndReached={more}
          onRefresh={refresh}
          ListHeaderComponent={props.ListHeaderComponent}
          {...(props.ListEmptyComponent && { ListEmptyComponent: props.ListEmptyComponent })}
        />
      </View>
    );
  };

const styles = createStyles({
  bar: { paddingLeft: 0, borderBottomWidth: 0 },
  input: { height: 36, marginLeft: 15, borderRadius: 20, backgroundColor: '$backgroundSecondColor' },
  button: { marginLeft: 8, paddingLeft: 0 },
});
