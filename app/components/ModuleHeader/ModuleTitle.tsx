import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  titleText?: string;
  numberOfLines?: number;
  titleTextStyle?: StyleProp<TextStyle>;
  rightChild?: ReactNode;
  /** Stands on the right when there is no `rightChild`. */
  contentText?: string;
  contentTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The title row of a section inside a card or a detail page. */
export function ModuleTitle({
  titleText,
  numberOfLines = 1,
  titleTextStyle,
  rightChild,
  contentText,
  contentTextStyle,
  containerStyle,
}: Props) {
  useTheme();
  return (
    <View style={[styles.row, containerStyle]}>
      <Text
        accessibilityRole="header"
        allowFontScaling={false}
        numberOfLines={numberOfLines}
        style={[styles.title, titleTextStyle]}
      >
        {titleText}
      </Text>
      {rightChild ?? (Boolean(contentText) && <Text style={[styles.content, contentTextStyle]}>{contentText}</Text>)}
    </View>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    paddingBottom: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  title: { flex: 1, ...FontStyles.style.bold, fontSize: 18, color: '$fontColor' },
  content: { fontSize: 16, color: '$commonDarkFont2' },
});
