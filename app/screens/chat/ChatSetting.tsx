/*
 * Lists the other members of a chat, and offers a switch to mute it and a row to report it. The
 * switch shows local state that starts from the muted prop and changes ahead of the server. The
 * request goes through ask, and its outcome decides whether the switch goes back. Reporting only
 * opens another scene with the chat's id.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { AvatarGroup } from '../../components/AvatarGroup';
import { ThemeSwitch } from '../../components/button/ThemeSwitch';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { APP_REPORT_TYPE } from '../../services/constants/content';
import { strings } from '../../services/translations';
import type { ChatParticipant } from '../../state/chat/chatRecords';
import { chatActions } from '../../state/messages/actions';
import { ask } from '../../state/requests';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  currentSessionId: string;
  userId: string;
  participants: readonly ChatParticipant[];
  muted: boolean;
}

/** Who takes part in a chat between members, whether it may notify, and the way to report it. */
export default function ChatSetting({ currentSessionId, userId, participants, muted }: Props) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  // The prop is read on the first render only. If it changes while the screen is open, the switch
  // does not follow it.
  const [isMuted, setMuted] = useState(muted);

  // Drops the user and anyone without an id. Putting UserId back after the check lets the type say
  // that it is present, which a plain filter would not. With userId "me" and the participants
  // "me", "a" and one without an id, only "a" is left.
  const others = participants.flatMap(({ UserId, ...member }) =>
    UserId && UserId !== userId ? { ...member, UserId } : [],
  );
  const changeMuted = async (mutes: boolean) => {
    // Set before the request, so the switch answers the finger at once and does not jump back
    // while the server is asked.
    setMuted(mutes);
    const { muteSession, unmuteSession } = chatActions;
    // mutes is the wanted state, not the present one: true sends muteSession, false sends
    // unmuteSession.
    const outcome = await ask(dispatch, (mutes ? muteSession : unmuteSession)(currentSessionId));
    // Only the outcome 'failed' turns the switch back, and any other leaves it. A chat that is not
    // muted goes from false to true on the tap, and to false again when the request fails.
    if (outcome === 'failed') setMuted(!mutes);
  };

  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('message.chat_setting')} />
      <ScrollView>
        <AvatarGroup data={others} language={language} customerStyles={{ groupContainer: styles.members }} />
        <View style={styles.row}>
          <Text style={styles.text}>{strings('message.ignore_msg')}</Text>
          <ThemeSwitch
            testID="mute_chat"
            accessibilityLabel={strings('message.ignore_msg')}
            value={isMuted}
            onValueChange={(mutes) => void changeMuted(mutes)}
          />
        </View>
        <PressableOpacity
          testID="report_chat"
          style={styles.row}
          onPress={() => openScene('report', { EntityId: currentSessionId, reportType: APP_REPORT_TYPE.CHAT })}
        >
          <Text style={styles.text}>{strings('contact.report')}</Text>
          <Picture source={Images.arrow.next} style={styles.arrow} />
        </PressableOpacity>
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  members: { marginBottom: '$grid', borderBottomWidth: 0, backgroundColor: '$backgroundThirdColor' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 54,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  text: { fontSize: 16, color: '$fontColor2' },
  arrow: { width: 16, height: 16 },
});
