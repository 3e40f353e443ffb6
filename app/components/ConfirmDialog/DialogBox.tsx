import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface DialogButton {
  text: string;
  /** The way out, drawn paler than the choice that the dialog is about. */
  quiet?: boolean;
  testID?: string;
  textStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

interface Props {
  title?: string;
  message?: string;
  /** Stands in place of the message. */
  children?: ReactNode;
  buttons: DialogButton[];
  hideLine?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** The box of every dialog: a title, a text or other content, and the buttons below it, two of them side by side. */
export function DialogBox({ title, message, children, buttons, hideLine, style, titleStyle }: Props) {
  const stacked = buttons.length > 2;
  return (
    <View style={[styles.box, style]}>
      {title ? (
        <Text accessibilityRole="header" numberOfLines={2} style={[styles.title, titleStyle]}>
          {title}
        </Text>
      ) : null}
      {children ??
        (message ? (
          <Text numberOfLines={5} style={[styles.message, !title && styles.messageAlone]}>
            {message}
          </Text>
        ) : null)}
      {!hideLine && <View style={styles.line} />}
      <View style={stacked ? styles.column : styles.row}>
        {buttons.map(({ text, quiet, testID, textStyle, onPress }, index) => (
          <PressableOpacity
            key={index}
            testID={testID}
            style={[
              styles.button,
              !stacked && styles.half,
              index > 0 && (stacked ? styles.lineAbove : styles.lineBefore),
            ]}
            onPress={onPress}
          >
            <Text numberOfLines={1} style={[styles.strong, quiet && styles.quiet, textStyle]}>
              {text}
            </Text>
          </PressableOpacity>
        ))}
      </View>
    </View>
  );
}

const styles = createStyles({
  box: {
    width: 275,
    maxWidth: '90%',
    borderRadius: 6,
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: '$whiteAndDark',
  },
  title: { margin: 15, fontSize: 18, textAlign: 'center', color: '$fontColor2' },
  message: { marginHorizontal: 15, marginBottom: 15, lineHeight: 20, textAlign: 'center', color: '$fontColor3' },
  messageAlone: { marginVertical: 30 },
  line: { width: '100%', height: 1, backgroundColor: '$borderColor' },
  row: { width: '100%', flexDirection: 'row' },
  column: { width: '100%' },
  button: { paddingVertical: 15, paddingHorizontal: 8, alignItems: 'center', justifyContent: 'center' },
  half: { flex: 1 },
  lineBefore: { borderLeftWidth: 1, borderColor: '$borderColor' },
  lineAbove: { borderTopWidth: 1, borderColor: '$borderColor' },
  strong: { fontSize: 16, fontFamily: FontStyles.type.bold, color: '$btnTheme' },
  quiet: { fontFamily: FontStyles.type.base, color: '$fontColor3' },
});
