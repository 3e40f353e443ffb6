/*
 * Takes what a member writes and passes it on to `writing`, while `panels` decides what stands
 * below the bar. The draft is read and changed through `useKeptText`, under the same key that the
 * room uses for its own edits. At most one panel shows at a time, named by `panel`: the care panel
 * in chats with a patient, the extra actions in others.
 */
import { Platform, View } from 'react-native';
import { ChatActions } from '../../../components/Chat/ChatActions';
import { ChatExtra } from '../../../components/Chat/ChatExtra';
import { ChatSend } from '../../../components/Chat/ChatSend';
import { INPUT_BAR_HEIGHT, PANEL_HEIGHT } from '../../../components/Chat/showAudioWarning';
import { fetchedLater } from '../../../hoc/fetchedLater';
import { ifIphoneX } from '../../../platform/screen';
import { analytics } from '../../../services/analytics';
import { session } from '../../../services/session';
import { createStyles } from '../../../theme/styleSheet';
import { useKeptText } from '../../../utils/useKeptText';
import { RoomField } from './RoomField';
import type { RoomProps } from './roomProps';
import type { Panels } from './usePanels';
import type { Writing } from './useWriting';

/**
 * Loaded through a dynamic import, and rendered only in chats with `care`. Until it arrives its
 * place stays empty but keeps the panel's height, so the bar does not jump.
 */
const CarePanel = fetchedLater(() => import('./CarePanel'));

interface Props extends Pick<RoomProps, 'currentSessionId' | 'participants' | 'care'> {
  writing: Writing;
  panels: Panels;
}

/** The key under which the draft of a chat is kept. */
export const chatField = (SessionId: string) => `chat.${SessionId}`;

const noteKeyboard = (how: string) => analytics.onWrapperAttrEvent('tap_open_keyboard', how);

/** The field for a message, with the panels below it. The draft is kept until it is sent. */
export function RoomInput({ currentSessionId, participants, care, writing, panels }: Props) {
  const { panel, input, toggle } = panels;
  const { text, setText, forget } = useKeptText(chatField(currentSessionId));

  // Text of nothing but spaces is not sent and stays in the field; " hi " goes out as "hi". The
  // draft is forgotten before the sending starts, so it does not wait for the outcome.
  const send = () => {
    const written = text.trim();
    if (!written) return;
    forget();
    writing.sendText(written);
    // A browser gives the focus to the button that was pressed, and a phone would hide the keyboard.
    if (Platform.OS === 'web' && !panel) input.current?.focus();
  };
  const startTyping = () => {
    panels.close();
    noteKeyboard('点击输入框');
  };
  // `panel` still holds the state before the press: "audio" means that this press leads back to
  // the keyboard, and anything else that it opens the voice panel.
  const toggleVoice = () => {
    if (panel === 'audio') noteKeyboard('键盘按钮');
    else analytics.onEvent('num_switch_audio');
    toggle('audio');
  };
  // Replaces the whole draft with the phrase, unlike the message menu's edit, which adds to it.
  const choosePhrase = (phrase: string) => {
    setText(phrase);
    toggle('phrase');
  };

  return (
    <View style={[styles.area, !panels.isKeyboardShown && styles.aboveEdge]}>
      <View style={styles.bar}>
        {care && !session.isDemoEnv && <ChatActions showAudio={panel === 'audio'} onPressAction={toggleVoice} />}
        <RoomField
          ref={input}
          text={text}
          setText={setText}
          send={send}
          onFocus={startTyping}
          isCovered={Boolean(panel)}
        />
        <ChatSend
          alwaysShowSend
          text={text}
          isCareChat={Boolean(care)}
          onSend={send}
          onPressExtra={() => toggle('extra')}
        />
      </View>
      {panel && (
        <View style={styles.panel}>
          {care ? (
            <CarePanel
              fallback={null}
              panel={panel}
              onPressPhrase={choosePhrase}
              {...{ currentSessionId, participants, care, writing, panels }}
            />
          ) : (
            <ChatExtra {...writing} />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * `flex-end` keeps the buttons at the bottom while the field grows. At its greatest height of 88
 * the field makes the bar 106 high, with 9 of padding above and below.
 */
const styles = createStyles({
  area: { borderTopWidth: 0.5, borderTopColor: '$borderColor2', backgroundColor: '$backgroundThirdColor' },
  aboveEdge: { paddingBottom: ifIphoneX(34, 0) },
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    minHeight: INPUT_BAR_HEIGHT,
    paddingHorizontal: 12,
    paddingVertical: 9,
  },
  panel: { height: PANEL_HEIGHT, borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
});
