import { memo } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../context/ThemeManager';
import { strings } from '../services/translations';
import { createStyles } from '../theme/styleSheet';
import { renderCount } from '../utils/counts';

interface Props {
  count?: number | null;
  /** A change of the language draws the line again. */
  language?: string;
  containerStyle?: StyleProp<ViewStyle>;
  readTextStyle?: StyleProp<TextStyle>;
  readGridStyle?: StyleProp<TextStyle>;
}

/** How often a post was seen. */
export const ViewCount = memo(function ViewCount({ count, containerStyle, readTextStyle, readGridStyle }: Props) {
  useTheme();
  return (
    <View style={[styles.row, containerStyle]}>
      <Text style={[styles.count, readTextStyle]}>{renderCount(count ?? 0)}</Text>
      <Text style={[styles.views, readGridStyle]}>{strings('common.views')}</Text>
    </View>
  );
});

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center' },
  count: { fontSize: 12, lineHeight: 16, color: '$commonDarkFont3' },
  views: { marginLeft: 5, fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
