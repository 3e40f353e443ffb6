import type { Ref } from 'react';
import { Platform, type TextInputProps } from 'react-native';
import { TextInput, type TextInputHandle } from '../../../components/TextInput/TextInput';
import { isComposing } from '../../../platform/isComposing';
import { strings } from '../../../services/translations';
import { EnterKey } from '../../../state/chat/chatConstants';
import { createStyles } from '../../../theme/styleSheet';
import { BaseColors } from '../../../theme/palette';

interface Props {
  text: string;
  setText: (text: string) => void;
  send: () => void;
  onFocus: () => void;
  /** A panel is open in place of the keyboard. */
  isCovered: boolean;
  ref: Ref<TextInputHandle>;
}

type KeyPress = Parameters<NonNullable<TextInputProps['onKeyPress']>>[0];

/** The field of a room. It grows with its text up to four lines. */
export function RoomField({ text, setText, send, onFocus, isCovered, ref }: Props) {
  const sendByKey = (event: KeyPress) => {
    const key = event.nativeEvent as unknown as KeyboardEvent;
    if (Platform.OS !== 'web' || key.key !== EnterKey || key.shiftKey || isComposing(key)) return;
    event.preventDefault();
    send();
  };
  return (
    <TextInput
      ref={ref}
      testID="chat_text_input"
      multiline
      value={text}
      placeholder={strings(isCovered ? 'chat.switch_keyboard' : 'message.type_placeholder')}
      selectionColor={BaseColors.theme}
      // An Android keyboard has no send key for this field. Its return key does not add a line either.
      returnKeyType={Platform.OS === 'android' ? undefined : 'send'}
      submitBehavior="submit"
      onSubmitEditing={Platform.OS === 'ios' ? send : undefined}
      onKeyPress={sendByKey}
      onChangeText={setText}
      onFocus={onFocus}
      style={styles.field}
    />
  );
}

const styles = createStyles({
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 36,
    maxHeight: 88,
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: 18,
    fontSize: 16,
    lineHeight: 22,
    color: '$fontColor2',
    backgroundColor: '$backgroundColor',
    // Lets the browser's field grow with its text.
    fieldSizing: 'content',
  } as object,
});
