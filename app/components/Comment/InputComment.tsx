import { useRef, useState } from 'react';
import { Keyboard, Platform, type StyleProp, type TextInputProps, View, type ViewStyle } from 'react-native';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { isComposing } from '../../platform/isComposing';
import { strings } from '../../services/translations';
import { EnterKey } from '../../state/chat/chatConstants';
import { adaptStyles } from '../../theme/adaptStyles';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { lengthOf } from '../../utils/texts';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { TextInput, type TextInputHandle } from '../TextInput/TextInput';

interface Props {
  /** What the field holds at first. Another value later takes the place of what was typed. */
  value?: string;
  placeholder?: string;
  maxLength: number;
  autoFocus?: boolean;
  /** Closes the keyboard once something is sent. */
  dismiss?: boolean;
  /** Told every change, and an empty text once something is sent. */
  onChangeText?: (text: string) => void;
  onBlur?: () => void;
  addComment: (text: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

type KeyPress = Parameters<NonNullable<TextInputProps['onKeyPress']>>[0];

/** The browser begins with two lines, phones with one. */
const ONE_LINE = Platform.OS === 'web' && { numberOfLines: 1 };

const lineBreaksIn = (text: string) => text.split('\n').length;

/** The bar in which a comment is written and sent. */
export function InputComment({
  value = '',
  placeholder,
  maxLength,
  autoFocus = true,
  dismiss = true,
  onChangeText,
  onBlur,
  addComment,
  containerStyle,
  testID,
}: Props) {
  const dark = checkIsDark(useTheme());
  const [text, setText] = useState(value);
  const [given, setGiven] = useState(value);
  if (value !== given) {
    setGiven(value);
    setText(value);
  }
  const lastKey = useRef('');
  const input = useRef<TextInputHandle>(null);
  const bar = useRef<View>(null);

  const change = (next: string) => {
    const isEnter = lastKey.current === EnterKey && lineBreaksIn(next) > lineBreaksIn(text);
    lastKey.current = '';
    if (isEnter) return;
    setText(next);
    onChangeText?.(next);
  };
  const sendable = (typed: string) => (lengthOf(typed.trim(), maxLength).isTooLong ? '' : typed.trim());
  const send = (typed: string) => {
    const written = sendable(typed);
    if (!written) return;
    lastKey.current = '';
    setText('');
    onChangeText?.('');
    addComment(written);
    if (!dismiss) return;
    if (input.current?.isFocused()) input.current.blur();
    else onBlur?.();
    Keyboard.dismiss();
  };
  const leave = ({ relatedTarget }: { relatedTarget?: unknown }) => {
    // In the browser the send button takes the focus before it is pressed.
    const element = bar.current as unknown as Partial<HTMLElement> | null;
    if (!relatedTarget || !element?.contains?.(relatedTarget as Node)) onBlur?.();
  };
  const noteKey = (event: KeyPress) => {
    const key = event.nativeEvent as unknown as KeyboardEvent;
    if (Platform.OS !== 'web') lastKey.current = key.key;
    // The browser's field has no send key.
    if (Platform.OS !== 'web' || key.key !== EnterKey || isComposing(key)) return;
    event.preventDefault();
    send(text);
  };

  const canSend = sendable(text) !== '';
  const [inactive, active] = dark
    ? [Images.feed.dark_send_unselectable, Images.feed.dark_send_selected]
    : [Images.feed.msg_icon_send_nor, Images.feed.msg_icon_send_pre];
  return (
    <View ref={bar} style={[styles.bar, adaptStyles.adaptCommentInput, containerStyle]}>
      <TextInput
        ref={input}
        testID={testID}
        accessibilityLabel={placeholder || strings('common.comment')}
        {...ONE_LINE}
        multiline
        autoFocus={autoFocus}
        value={text}
        placeholder={placeholder}
        length={lengthOf(text.trim(), maxLength)}
        counterStyle={styles.length}
        returnKeyType="send"
        submitBehavior="submit"
        enablesReturnKeyAutomatically
        underlineColorAndroid="transparent"
        style={styles.input}
        onKeyPress={noteKey}
        onChangeText={change}
        onSubmitEditing={({ nativeEvent }) => send(nativeEvent.text)}
        onBlur={(event) => leave(event as { relatedTarget?: unknown })}
      />
      <PressableOpacity
        testID="send_comment"
        accessibilityLabel={strings('common.send')}
        disabled={!canSend}
        style={styles.send}
        onPress={() => send(text)}
      >
        <Picture source={canSend ? active : inactive} style={styles.sendIcon} />
      </PressableOpacity>
    </View>
  );
}

const styles = createStyles({
  bar: { flexDirection: 'row', alignItems: 'flex-end', paddingLeft: 16, backgroundColor: '$backgroundThirdColor' },
  input: {
    flex: 1,
    minWidth: 0,
    // Whole lines, up to four of them.
    minHeight: 22,
    maxHeight: 88,
    marginVertical: 14,
    fontSize: 16,
    lineHeight: 22,
    textAlignVertical: 'center',
    color: '$fontColor2',
    // Lets the browser's field grow with its text.
    fieldSizing: 'content',
  } as object,
  send: { alignItems: 'center', justifyContent: 'center', width: 56, height: 50 },
  length: { marginBottom: 17, marginLeft: 8 },
  sendIcon: { width: 24, height: 24 },
});
