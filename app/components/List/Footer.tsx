import { memo } from 'react';
import { ActivityIndicator, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { BaseColors } from '../../theme/palette';
import { createStyles, getStyles } from '../../theme/styleSheet';

interface Props {
  /** More pages exist. */
  canLoadMore?: boolean;
  /** A page is being fetched. */
  loadMore?: boolean;
  loadStartText?: string;
  loadingText?: string;
  loadEndText?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The last row of lists that know by two flags how their loading stands. */
export const Footer = memo(function Footer({ canLoadMore, loadMore, style, textStyle, ...texts }: Props) {
  useLanguage();
  const text = canLoadMore
    ? loadMore
      ? texts.loadingText || strings('common.loading')
      : texts.loadStartText || strings('common.load_more')
    : texts.loadEndText || strings('common.loaded_all');
  const isEmpty = !canLoadMore && loadMore;
  return (
    <View style={getStyles(styles.row, style)}>
      {canLoadMore && loadMore && <ActivityIndicator size="small" color={BaseColors.theme} style={styles.spinner} />}
      {!isEmpty && <Text style={getStyles(styles.text, textStyle)}>{text}</Text>}
    </View>
  );
});

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 44 },
  spinner: { marginRight: 4 },
  text: { fontSize: 14, color: BaseColors.weak },
});
