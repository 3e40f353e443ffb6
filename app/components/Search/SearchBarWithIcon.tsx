import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import { SearchButton, type SearchButtonProps } from './SearchButton';

interface Props extends Pick<
  SearchButtonProps,
  'onPress' | 'placeholder' | 'icon' | 'iconStyle' | 'placeholderStyle' | 'testID'
> {
  /** Stands on the right. */
  iconComponent?: ReactNode;
  searchBarContainer?: StyleProp<ViewStyle>;
}

/** The row on top of a tab: the way to the search, and an icon beside it. */
export const SearchBarWithIcon = ({ iconComponent, searchBarContainer, ...searchBar }: Props) => (
  <View style={styles.row}>
    <SearchButton {...searchBar} containerStyle={[styles.bar, searchBarContainer]} />
    {iconComponent}
  </View>
);

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', height: 52, paddingHorizontal: 16 },
  bar: { flex: 1 },
});
