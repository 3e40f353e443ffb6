import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { MustFit } from '../../platform/mustFit';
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

/** What a screen reader calls a dialog. A title alone may say too little, so the message is added. */
export const dialogLabel = (title?: string, message?: string) => [title, message].filter(Boolean).join(': ');

/** The box of every dialog: a title, a text or other content, and the buttons below it, two of them side by side. */
export function DialogBox({ title, message, children, buttons, hideLine, style, titleStyle }: Props) {
  const stacked = buttons.length > 2;
  return (
    <View style={[styles.box, style]}>
      <ScrollView style={styles.texts}>
        {title ? (
          <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
            {title}
          </Text>
        ) : null}
        {!children && message ? <Text style={[styles.message, !title && styles.messageAlone]}>{message}</Text> : null}
      </ScrollView>
      {children}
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
            <MustFit value>
              <Text style={[styles.strong, quiet && styles.quiet, textStyle]}>{text}</Text>
            </MustFit>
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
    maxHeight: '90%',
    borderRadius: 6,
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: '$whiteAndDark',
  },
  texts: { flexGrow: 0, width: '100%' },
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
  strong: { fontSize: 16, textAlign: 'center', fontFamily: FontStyles.type.bold, color: '$btnTheme' },
  quiet: { fontFamily: FontStyles.type.base, color: '$fontColor3' },
});
