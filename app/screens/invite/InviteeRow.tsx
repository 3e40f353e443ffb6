/*
 * Draws one invited person as a row with avatar, name, date and a button that sends a reminder to
 * verify. One value decides how the button looks and whether it works: the text that stateOf
 * derives from the record. While that is undefined the reminder can be sent; otherwise the button
 * is disabled and shows the text. The row does not remember a sent reminder itself but reports it
 * through onReminded, and changes once it is given a record with Reminded set.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { avatarOf, UserAvatar } from '../../components/UserAvatar';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { VerifyStatusEnums } from '../../state/accounts/userEnums';
import type { Invitee } from '../../state/connection/serverRequests';
import { createStyles } from '../../theme/styleSheet';
import { formatTime } from '../../utils/datePatterns';
import { showRootToast } from '../../utils/rootToast';
import { useUncoveredSending } from '../../utils/useSending';

interface Props {
  data: Invitee;
  language: Language;
  /**
   * Gets the kqvId of the record. Since the row is memoized, the parent has to answer with a new
   * data object; a change inside the old one would not be drawn.
   */
  onReminded: (id: string) => void;
}

/**
 * Verified is tested first, so somebody who was reminded and has verified since is shown as
 * verified. Undefined means that a reminder is still possible.
 */
function stateOf({ ServiceAuthStatus, Reminded }: Invitee) {
  if (ServiceAuthStatus === VerifyStatusEnums.Verified) return strings('invite.already_verify');
  return Reminded ? strings('invite.already_remind') : undefined;
}

/** Somebody who has been invited, and how far that has come. */
export const InviteeRow = memo(function InviteeRow({ data, language, onReminded }: Props) {
  // The result is not used: the call lets the row follow a change of theme, which memo would
  // otherwise hide from it.
  useTheme();
  // Two ids with different uses: kqvId names the person for the reminder and the avatar, MemberId
  // opens the friend's page.
  const { kqvId, MemberId, CreatedDate } = data;
  const state = stateOf(data);
  // The request is awaited first, so when it fails neither the parent nor the toast reports a
  // reminder. While isSending is true the button is disabled, which keeps a second tap from
  // sending another.
  const [remind, isSending] = useUncoveredSending(async () => {
    await api.remindInviteeVerify({ UserIdToRemind: kqvId });
    onReminded(kqvId);
    showRootToast(strings('invite.remindToast'));
  });
  return (
    <PressableOpacity style={styles.row} onPress={() => openScene('friendDetail', { id: MemberId })}>
      <UserAvatar
        {...avatarOf({ ...data, UserId: kqvId, UserStatus: data.Status })}
        showUnVerifiedIcon
        avatarStyle={styles.avatar}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {inEitherLanguage(data.DisplayName, language)}
        </Text>
        <Text numberOfLines={2} style={styles.time}>
          {`${formatTime(CreatedDate, 'yyyy.MM.dd hh:mm:ss')} ${strings('invite.register')}`}
        </Text>
      </View>
      <PressableOpacity
        testID={`remind_${kqvId}`}
        disabled={Boolean(state) || isSending}
        style={[styles.button, Boolean(state) && styles.done]}
        onPress={remind}
      >
        <Text style={[styles.buttonText, Boolean(state) && styles.doneText]}>
          {state ?? strings('invite.remind_verify')}
        </Text>
      </PressableOpacity>
    </PressableOpacity>
  );
});

/**
 * In the style arrays done and doneText come after the base styles, so their colours win once
 * there is a state.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 80,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, marginHorizontal: 12 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor2' },
  time: { marginTop: 4, fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
  button: {
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: '$btnTheme',
  },
  done: { borderColor: 'transparent', backgroundColor: '$disabledAppliedButton' },
  buttonText: { fontSize: 12, lineHeight: 16, color: '$btnTheme' },
  doneText: { color: '$grayDarkFont3' },
});
