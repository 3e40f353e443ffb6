/*
 * Draws one of three bars, depending on how far the chat has come and whether it has `care`. Until
 * the chat is open there is only a title. A chat between members then gets a button for its
 * settings, and one with a patient gets two icons, for customer service and for the patient's
 * details.
 */
import { View } from 'react-native';
import { enteredRoomTitle } from '../../../components/Chat/sessionNames';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { useScene } from '../../../navigations/useScene';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { openHalvoraContact } from '../../../utils/halvoraContact';
import { getUser } from '../../../utils/members';
import { careScenes } from './careScenes';
import type { RoomProps } from './roomProps';

type Props = Pick<RoomProps, 'title' | 'isOpen' | 'userId' | 'currentSessionId' | 'participants' | 'muted' | 'care'>;

/** The bar of a room. Its buttons appear once the chat is open. */
export function RoomBar({ title, isOpen, userId, currentSessionId, participants, muted = false, care }: Props) {
  // All hooks stand above the early returns, since React needs them called in the same order on
  // every render.
  const isDark = checkIsDark(useTheme());
  const language = useLanguage();
  const { open } = useScene();
  if (!isOpen) return <CommonNavBar title={title} />;
  if (!care)
    return (
      <CommonNavBar
        title={enteredRoomTitle(title, participants)}
        imageSourceRight={Images.nav.more}
        rightLabel={strings('message.chat_setting')}
        onPressRight={() => openScene('chatSetting', { currentSessionId, userId, participants, muted })}
      />
    );

  // Past the check above, `care` is certain to be set. `onPatient` does nothing when no
  // participant is a patient with a `pid`.
  const { onPatient } = careScenes(care, { SessionId: currentSessionId, participants });
  // These labels are fixed texts that do not follow the app's language; only the chat type varies,
  // between consultation and follow-up.
  const onContact = () =>
    openHalvoraContact(open, language, {
      Page: '医患聊天室',
      ChatType: care.isConsultationChat ? '图文咨询' : '医患随访',
    });
  const { chat } = Images;
  // A plain function that returns elements, not a component, so defining it anew on each render
  // does not remount the buttons.
  const icon = (label: string, source: typeof chat.icon_chat_contact_light, onPress: () => unknown) => (
    <PressableOpacity accessibilityLabel={label} style={styles.button} onPress={onPress}>
      <Picture source={source} style={styles.icon} />
    </PressableOpacity>
  );
  // The title here comes from the participant that `getUser` finds; the `title` prop is used only
  // by the two bars above.
  return (
    <CommonNavBar
      title={inEitherLanguage(getUser(participants, userId)?.displayName, language)}
      rightStyle={styles.right}
      rightChild={
        <View style={styles.icons}>
          {icon(
            strings('patient.customerService'),
            isDark ? chat.icon_chat_contact_dark : chat.icon_chat_contact_light,
            onContact,
          )}
          {icon(
            strings('chat.patient_info'),
            isDark ? chat.icon_chat_patient_dark : chat.icon_chat_patient_light,
            onPatient,
          )}
        </View>
      }
    />
  );
}

/**
 * The 24 point icon is centred in a 40 by 44 button, which leaves 8 points at its sides and 10
 * above and below to press.
 */
const styles = createStyles({
  right: { paddingRight: 6 },
  icons: { flexDirection: 'row' },
  button: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
});
