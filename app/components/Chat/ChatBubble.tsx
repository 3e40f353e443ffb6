/*
 * Draws the bubble of an ordinary message: picture first, then text, then the part for sending
 * again. The text is resolved to one language here, and an empty result drops the text and the
 * background together. Side and colours follow from position, and the picture and resend parts get
 * the full row props to decide for themselves what to show.
 */
import { Pressable, Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { BubblePosition } from '../../state/chat/chatConstants';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { CustomHyperlink } from '../Translate/CustomHyperlink';
import { ChatMessageImage } from './ChatMessageImage';
import { menuOpener } from './messageMenu';
import { ReSend } from './ReSend';
import type { MessageRowProps } from './rowProps';

/** A text, a picture, or both. */
export function ChatBubble(props: MessageRowProps) {
  useTheme();
  const { currentMessage, position, language } = props;
  const text = inEitherLanguage(currentMessage.text, language);
  const isOwn = position === BubblePosition.right;
  // May be empty. Spreading it then adds no handlers, and the tabIndex of -1 keeps the bubble out
  // of keyboard focus.
  const menu = menuOpener(props, true);
  // Used for plain text and again as the base of the link style. There the link style sets the
  // margins to zero, since a link sits inside text that already has them.
  const textStyle = [styles.text, isOwn && styles.ownText];
  return (
    <Pressable
      accessible={false}
      style={[styles.bubble, isOwn && styles.ownBubble, !text && styles.pictureAlone]}
      tabIndex={menu ? 0 : -1}
      {...menu}
    >
      <ChatMessageImage {...props} />
      {Boolean(text) && (
        <CustomHyperlink linkStyle={[textStyle, styles.link]}>
          <Text style={textStyle}>{text}</Text>
        </CustomHyperlink>
      )}
      <ReSend {...props} />
    </Pressable>
  );
}

/**
 * Later entries in the style list win: ownBubble moves the square corner from the left to the
 * right, and pictureAlone comes last so that it clears the background on either side.
 */
const styles = createStyles({
  bubble: {
    maxWidth: 295,
    marginBottom: 10,
    borderRadius: 10,
    borderTopLeftRadius: 0,
    backgroundColor: '$bubbleLeftBackground',
  },
  ownBubble: {
    // Leaves room for the mark of a message that could not be sent, also beside the widest bubble.
    marginLeft: 36,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 0,
    backgroundColor: '$bubbleRightBackground',
  },
  pictureAlone: { backgroundColor: 'transparent' },
  text: {
    marginHorizontal: 12,
    marginVertical: 8,
    fontSize: 16,
    lineHeight: 22,
    color: '$fontColor2',
    // In a browser an address without a blank would stretch the bubble past the screen.
    overflowWrap: 'anywhere',
  } as object,
  ownText: { color: ThemeColors.white },
  link: { marginHorizontal: 0, marginVertical: 0, textDecorationLine: 'underline' },
});
