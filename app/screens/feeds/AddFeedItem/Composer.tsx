/*
 * Draws the writing page: a bar with close and post, a text field with room above and below it,
 * and a footer with the character counter. The text and the sending belong to the parent, which
 * gets typed text through onChangeText and presses through onPost. Composer itself adds the length
 * limit and passes leaving through useAskedLeave, which is told whether there is anything to lose.
 */
import { type ReactNode, type Ref } from 'react';
import { View } from 'react-native';
import { FormScroll } from '../../../components/Form/FormScroll';
import { SavingCover } from '../../../components/Form/SavingCover';
import { useAskedLeave } from '../../../components/Form/useAskedLeave';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { NavBarText } from '../../../components/NavBar/NavBarText';
import { TextCounter, TextInput, type TextInputHandle } from '../../../components/TextInput/TextInput';
import { useTheme } from '../../../context/ThemeManager';
import { strings } from '../../../services/translations';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { lengthOf } from '../../../utils/texts';

interface Props {
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Also called while canPost is false, since that only greys the label, so it has to check for
   * itself. While sending, or with too long a text, the press is blocked here.
   */
  onPost: () => void;
  /** Whether the button looks ready. What a press does is up to `onPost`. */
  canPost: boolean;
  isSending?: boolean;
  /** Leaving would lose something that was written or picked. */
  hasContent: boolean;
  above?: ReactNode;
  children?: ReactNode;
  /** Stays above the keyboard. */
  footer?: ReactNode;
  /** The member gives up what was written. */
  onLeave: () => void;
  /** A touch beside the controls. */
  onTouchBeside?: () => void;
  /**
   * Lets the parent focus or blur the text field.
   */
  field?: Ref<TextInputHandle>;
}

/**
 * The field sets no maxLength: a longer text can be typed or pasted, the counter gets its length,
 * and posting stays blocked until it is short enough.
 */
const LONGEST_TEXT = 5000;

/** The page on which something is written for the feeds. */
export function Composer({ text, onChangeText, onPost, canPost, isSending = false, hasContent, ...props }: Props) {
  useTheme();
  const length = lengthOf(text, LONGEST_TEXT);
  const leave = useAskedLeave(hasContent, props.onLeave);

  // React Native asks from the touched view outwards whether one wants the touch, so a control
  // that takes it keeps this from being called. Returning false leaves the touch unclaimed; the
  // call serves only to hear of it.
  const touchBeside = () => {
    props.onTouchBeside?.();
    return false;
  };
  return (
    <View style={styles.screen} onStartShouldSetResponder={touchBeside}>
      <CommonNavBar
        imageSource={Images.nav.close}
        leftLabel={strings('common.close')}
        onPressLeft={leave}
        rightChild={<NavBarText disabled={!canPost || length.isTooLong}>{strings('common.post')}</NavBarText>}
        rightDisabled={isSending || length.isTooLong}
        onPressRight={onPost}
      />
      <SavingCover isSaving={isSending}>
        <FormScroll
          keyboardShouldPersistTaps="always"
          contentContainerStyle={styles.content}
          footer={
            <>
              <TextCounter length={length} counterStyle={styles.counter} />
              {props.footer}
            </>
          }
        >
          {props.above}
          <TextInput
            ref={props.field}
            testID="add_feed_text_input"
            accessibilityLabel={strings('common.post')}
            multiline
            autoFocus
            scrollEnabled={false}
            value={text}
            placeholder={strings('feeds.add_feed_placeholder')}
            underlineColorAndroid="transparent"
            style={styles.text}
            onChangeText={onChangeText}
          />
          {props.children}
        </FormScroll>
      </SavingCover>
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  content: { paddingBottom: 24 },
  text: {
    minHeight: 120,
    padding: 16,
    fontSize: 16,
    lineHeight: 24,
    textAlignVertical: 'top',
    color: '$fontColor',
    // Lets the browser's field grow with its text.
    fieldSizing: 'content',
  } as object,
  counter: { marginRight: 16, marginBottom: 8 },
});
