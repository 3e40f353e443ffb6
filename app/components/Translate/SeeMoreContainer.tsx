import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  /** A header and a body; anything after them is not drawn. */
  children: ReactNode;
  /** Offers to see more, and is called for it. */
  seeMore?: () => void;
  moreText?: string;
  seeMoreStyle?: StyleProp<TextStyle>;
  seeMoreBorderTop?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export function SeeMoreContainer({
  children,
  seeMore,
  moreText,
  seeMoreStyle,
  seeMoreBorderTop,
  containerStyle,
}: Props) {
  useTheme();
  useLanguage();
  const [header, body] = Array.isArray(children) ? children : [children];
  return (
    <View style={[styles.box, containerStyle]}>
      {header}
      {body}
      {seeMore && (
        <PressableOpacity testID="see_more" opacity={1} style={seeMoreBorderTop} onPress={seeMore}>
          <Text style={[styles.more, seeMoreStyle]}>{moreText ?? strings('common.seeMore')}</Text>
        </PressableOpacity>
      )}
    </View>
  );
}

const styles = createStyles({
  box: { backgroundColor: '$backgroundThirdColor' },
  more: { width: '100%', paddingVertical: 10, lineHeight: 18, textAlign: 'center', color: '$themeColor' },
});
