/*
 * Shows a voice message as a bubble that plays on a press, with a button that turns the speech
 * into text. useVoicePlayer handles the sound, while useVoiceText handles the text box and its
 * loading state. Recognised text is not kept here: it is dispatched to the store and shown from
 * the message's audioText. Both paths get the file's address through getPrivateUrl, except for a
 * preview, whose voice is itself the address.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { Pressable, Text, View } from 'react-native';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { getPrivateUrl } from '../../services/uploads/privateUrl';
import { BubblePosition } from '../../state/chat/chatConstants';
import { patientChatActions } from '../../state/patientMessages/actions';
import { untilSignOut } from '../../state/signOut';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { AudioUtil } from './AudioUtil';
import { BaseMessageAvatar } from './BaseMessageAvatar';
import { menuOpener } from './messageMenu';
import { ReSend } from './ReSend';
import type { CardProps } from './rowProps';
import { showAudioWarning } from './showAudioWarning';
import { useVoicePlayer } from './useVoicePlayer';
import { voiceWidth } from './voiceWidth';

/**
 * How long, in milliseconds, the loading picture stays when the text is already there.
 */
const TEXT_TIME = 1000;

/** Turns the voice into text where nobody has done so yet. */
function useVoiceText(
  { _id, voice = '', audioText, doctorPlayedAudio }: CardProps['currentMessage'],
  sessionId: string,
) {
  const dispatch = useDispatch();
  // isShown opens the box below the bubble, and isLoading decides whether the box holds the moving
  // picture or the text.
  const [isShown, setShown] = useState(false);
  const [isLoading, setLoading] = useState(false);

  // Tells whether a text was found and stored. It can reject, for instance when the address cannot
  // be fetched, so show has to catch that.
  async function convert() {
    const url = await getPrivateUrl('Voice', sessionId, voice);
    // Without an address nothing is sent for recognition. A failed recognition comes back as
    // undefined, not as an error.
    const text = url && (await untilSignOut(AudioUtil.transferNetworkFile2Text(url)));
    if (text) dispatch(patientChatActions.updateAudioText({ MessageId: _id, Text: text }));
    return Boolean(text);
  }
  async function show() {
    // Both are set before any waiting. Showing the box also removes the convert button, so a
    // second conversion cannot be started from it meanwhile.
    setLoading(true);
    setShown(true);
    // The text is known already, so no request is made. The message is marked as played unless it
    // was before.
    if (audioText) {
      if (!doctorPlayedAudio) dispatch(patientChatActions.setAudioPlayed(_id));
      setTimeout(() => setLoading(false), TEXT_TIME);
      return;
    }
    // A rejection is treated like a voice nobody could understand, so both end in the same
    // warning.
    const isUnderstood = await convert().catch(() => false);
    if (!isUnderstood) {
      showAudioWarning(strings('chat.transfer_text_fail'));
      // Closes the box again, which brings the convert button back for another try.
      setShown(false);
    }
    // Reached after success and failure alike, so the next attempt does not start from a stale
    // loading state.
    setLoading(false);
  }
  return { isShown, isLoading, show };
}

function Voice(props: CardProps) {
  const { currentMessage, currentSessionId, position, reSendMessage } = props;
  const isDark = checkIsDark(useTheme());
  // The chat's current session steps in only when the message names none itself.
  const { _id, SessionId = currentSessionId, voice = '', duration = 0, audioText, preView } = currentMessage;
  // The address is passed as a function, so rendering a long chat does not request one for every
  // voice in it.
  const [isPlaying, toggle] = useVoicePlayer(_id, async () =>
    preView ? voice : getPrivateUrl('Voice', SessionId, voice),
  );
  const text = useVoiceText(currentMessage, SessionId);
  // Also used for the text box while it loads, so the box is as wide as the bubble until the text
  // sets its size.
  const width = voiceWidth(duration);
  const isOwn = position === BubblePosition.right;
  // Spread over both the convert button and the bubble, so both react with the same menu.
  const menu = menuOpener(props);
  const { chat } = Images;
  // The doctor's own bubble takes the pictures for dark backgrounds in light mode too.
  const isOnDark = isDark || isOwn;
  const playing = isOnDark ? chat.playing_record_dark : chat.playing_record_light;
  const silent = isOnDark ? chat.ready_play_record_dark : chat.ready_play_record_light;

  return (
    <View style={[styles.voice, isOwn && styles.ownVoice]}>
      <View style={styles.row}>
        {!text.isShown && !preView && (
          <PressableOpacity testID="voice_text" hitSlop={8} style={styles.convert} onPress={text.show} {...menu}>
            <Text style={styles.convertText}>{strings('chat.transfer_text')}</Text>
          </PressableOpacity>
        )}
        <Pressable
          testID="voice_message"
          accessibilityRole="button"
          accessibilityLabel={`${strings('chat.record_voice')} ${duration}"`}
          style={[styles.bubble, isOwn && styles.ownBubble, { width }]}
          onPress={toggle}
          {...menu}
        >
          <Text style={[styles.duration, isOwn && styles.ownDuration]}>{duration}&quot;</Text>
          <Picture source={isPlaying ? playing : silent} style={styles.icon} />
          <ReSend {...{ position, currentMessage, reSendMessage }} />
        </Pressable>
      </View>
      {text.isShown && (
        <View style={[styles.textBox, text.isLoading && { width }]}>
          {text.isLoading ? (
            <Picture source={isDark ? chat.audio_text_gif_dark : chat.audio_text_gif_light} style={styles.loading} />
          ) : (
            <Text selectable style={styles.text}>
              {audioText}
            </Text>
          )}
        </View>
      )}
    </View>
  );
}

/** A voice message. Without its file or its length there is nothing to show. */
export const AudioMessage = (props: CardProps) =>
  props.currentMessage.duration && props.currentMessage.voice ? (
    <BaseMessageAvatar {...props}>
      <Voice {...props} />
    </BaseMessageAvatar>
  ) : null;

/**
 * The text box has the left bubble's background on both sides of the chat. That is why its loading
 * picture follows the theme alone, unlike the play icon.
 */
const styles = createStyles({
  voice: { alignItems: 'flex-start', marginBottom: 10 },
  ownVoice: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  convert: { paddingHorizontal: 10, paddingVertical: 5, borderRadius: 12, backgroundColor: '$ECECEC' },
  convertText: { fontSize: 12, lineHeight: 16, color: '$4aDarkFont2' },
  bubble: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    borderRadius: 10,
    borderTopLeftRadius: 0,
    backgroundColor: '$bubbleLeftBackground',
  },
  ownBubble: { borderTopLeftRadius: 10, borderTopRightRadius: 0, backgroundColor: '$bubbleRightBackground' },
  duration: { fontSize: 15, lineHeight: 20, color: '$fontColor2' },
  ownDuration: { color: ThemeColors.white },
  icon: { width: 18, height: 18 },
  textBox: {
    maxWidth: 227,
    marginTop: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: '$bubbleLeftBackground',
  },
  loading: { alignSelf: 'center', width: 40, height: 20 },
  text: { fontSize: 15, lineHeight: 21, color: '$fontColor2' },
});
