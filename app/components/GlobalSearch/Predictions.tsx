import { type ReactElement, useCallback } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { SearchPrediction } from '../../state/search/searchReply';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { List } from '../List/List';
import type { ListProps, RenderRow } from '../List/listProps';
import { Picture } from '../Picture/Picture';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { SearchedText } from './SearchedText';

interface Props<Prediction> extends Partial<Omit<ListProps<Prediction>, 'data' | 'renderItem'>> {
  predictions: readonly Prediction[];
  /** Marked in every row. */
  keyWord?: string;
  onItemPress?: (prediction: Prediction) => void;
  showSearchIcon?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Draws the rows in place of the usual one. */
  renderItem?: RenderRow<Prediction>;
}

export const predictionText = (prediction: SearchPrediction) =>
  typeof prediction === 'string' ? prediction : prediction.Text;

const rowNumber = (_: unknown, index: number) => String(index);

/** The texts that a search proposes while the member types. */
export function Predictions<Prediction extends SearchPrediction>({
  predictions,
  keyWord,
  onItemPress,
  showSearchIcon = true,
  itemStyle,
  containerStyle,
  renderItem,
  ...listProps
}: Props<Prediction>): ReactElement {
  useTheme();
  const renderUsual = useCallback<RenderRow<Prediction>>(
    ({ item, index }) => (
      <TouchableHighlightEx testID={`prediction_${index}`} onPress={() => onItemPress?.(item)}>
        <View style={[styles.row, itemStyle]}>
          {showSearchIcon && <Picture source={Images.nav.searchIcon} style={styles.icon} />}
          <SearchedText numberOfLines={1} style={styles.text} text={predictionText(item)} searchValue={keyWord} />
        </View>
      </TouchableHighlightEx>
    ),
    [onItemPress, itemStyle, showSearchIcon, keyWord],
  );
  return (
    <View style={[styles.container, containerStyle]}>
      <List
        keyExtractor={rowNumber}
        keyboardShouldPersistTaps="always"
        keyboardDismissMode="on-drag"
        {...listProps}
        data={predictions}
        renderItem={renderItem ?? renderUsual}
      />
    </View>
  );
}

const styles = createStyles({
  container: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  icon: { width: 16, height: 16, marginRight: 10 },
  text: { flex: 1, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
});
