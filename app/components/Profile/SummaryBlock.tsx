import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { MustFit } from '../../platform/mustFit';
import type { Language } from '../../services/constants/locale';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { renderCountNumber } from '../../utils/counts';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  /** Null for what could not be read yet. */
  count?: number | null;
  text: string;
  onPress?: () => void;
  language: Language;
  /** The place in a row of four, of which the last has no line behind it. */
  index?: number;
  noLine?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  countStyle?: StyleProp<TextStyle>;
  testID?: string;
}

const LAST = 3;

/** A number over what it counts. */
export function SummaryBlock({ count, text, onPress, language, index, noLine, ...props }: Props) {
  useTheme();
  const number = count === null ? '--' : renderCountNumber(count, language);
  return (
    <MustFit value>
      <View style={[styles.column, props.containerStyle]}>
        <PressableOpacity
          testID={props.testID}
          accessibilityLabel={`${number} ${text}`}
          disabled={!onPress}
          style={styles.block}
          onPress={onPress}
        >
          <Text numberOfLines={1} style={[styles.count, props.countStyle]}>
            {number}
          </Text>
          <Text numberOfLines={1} style={[styles.text, props.textStyle]}>
            {text}
          </Text>
        </PressableOpacity>
        {!noLine && index !== LAST && <View style={styles.line} />}
      </View>
    </MustFit>
  );
}

const styles = createStyles({
  column: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  block: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  count: { ...FontStyles.style.bold, fontSize: 20, lineHeight: 26, color: '$fontColor2' },
  text: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  line: { width: 1, height: 30, backgroundColor: '$summaryBorder' },
});
