/*
 * Draws one line of a chat list from a session, for chats with patients and chats between members
 * alike. It first works out whom the chat is with, which message to quote and whether the user has
 * muted it, and the layout follows from these. An unsent message takes the place of the last one
 * in the preview. The row keeps no state and reports a press with the whole session.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { ChatMessageRecord, ChatSession } from '../../state/chat/chatRecords';
import type { PatientGender } from '../../state/patientCare/careEnums';
import type { CareChatSessionEntry } from '../../state/patientMessages/careChat';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { timeAgo } from '../../utils/dates';
import { isKolUser } from '../../utils/members';
import { getMsg } from '../../utils/messagePreview';
import { Badge } from '../Badge/Badge';
import { KolLogo } from '../Connection/KolLogo';
import { PatientAvatar } from '../Patients/PatientAvatar';
import { shortName } from '../Patients/patientTexts';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { UserAvatar } from '../UserAvatar';
import { namesIn, othersIn } from './sessionNames';
import { UnsentMark } from './UnsentMark';

interface Props<Session> {
  /** The chat, as the list of chats holds it. */
  message: Session;
  currentUserId?: string | null;
  language: Language;
  /** A chat between the doctor and a patient. */
  isPatient?: boolean;
  /**
   * Receives the caller's own session type, which is why the props are generic.
   */
  onPress?: (session: Session) => void;
  /**
   * Joined with the index, as in chat_card_0 for the first row.
   */
  testID?: string;
  index?: number;
  /** The last message that could not be sent, which is named in place of the last one. */
  unsent?: ChatMessageRecord;
}

/**
 * Wrapped in memo below, so a session has to be replaced, not changed in place, for the row to
 * redraw. A new onPress function on each render would undo the saving. The cast there keeps the
 * type parameter, which memo loses.
 */
function Row<Session extends ChatSession>({
  message: session,
  currentUserId,
  language,
  isPatient,
  onPress,
  testID,
  index,
  unsent,
}: Props<Session>) {
  const dark = checkIsDark(useTheme());
  // The cast holds for chats with patients alone, so patient is used just where isPatient is set.
  const { patient } = session as CareChatSessionEntry;
  // The patient, or the first of the other members. Without a subject the line with name and time
  // is left out, while the preview is still drawn.
  const [subject] = isPatient ? [patient] : othersIn(session, currentUserId);
  const { direct, last, NewMessageCounts: unread, MutedUsersById } = session;
  // Affects the preview alone; the time above still comes from the last message.
  const named = unsent ?? last;
  // Muting is kept per user. A missing map counts as not muted.
  const isMuted = Boolean(MutedUsersById?.[currentUserId ?? '']);
  // Empty for a group, so a group shows no single member's picture details, no logo and no dot for
  // muted messages. Its names still come from the session.
  const shown = direct ? subject : undefined;
  // Called with undefined for a group as well, so isKolUser must return an object in that case
  // too.
  const { isKOL, IconFileName } = isKolUser(shown?.Identities);

  // A muted chat never shows a number. With 3 unread messages a muted direct chat gets a dot on
  // the picture and the mute sign, a muted group just the sign, and an unmuted chat a badge with
  // 3. The Boolean around unread keeps a bare 0 from being rendered, which React Native does not
  // allow outside a Text.
  return (
    <PressableOpacity testID={`${testID}_${index}`} opacity={1} style={styles.row} onPress={() => onPress?.(session)}>
      <View style={styles.picture}>
        {isPatient ? (
          <PatientAvatar gender={patient?.gender as PatientGender | undefined} size={50} />
        ) : (
          <UserAvatar
            avatar={shown?.uid}
            avatarVersion={shown?.AvatarVersion}
            userStatus={shown?.UserStatus}
            type={shown?.UserType}
            showVerifiedIcon={false}
            avatarStyle={styles.avatar}
          />
        )}
        {shown && isMuted && Boolean(unread) && <View testID="muted_unread" style={styles.dot} />}
      </View>
      <View style={styles.texts}>
        {subject && (
          <View style={styles.line}>
            <View style={styles.named}>
              <Text numberOfLines={1} style={styles.name}>
                {isPatient ? shortName(subject.displayName, language) : namesIn(session, currentUserId, language)}
              </Text>
              {isKOL && <KolLogo IconfileName={IconFileName || undefined} />}
            </View>
            <Text style={styles.time}>{timeAgo(last?.createdAt, language)}</Text>
          </View>
        )}
        <View style={styles.line}>
          {unsent && <UnsentMark />}
          <Text numberOfLines={1} style={[styles.preview, unsent && styles.besideMark]}>
            {getMsg({ ...named, text: inEitherLanguage(named?.text, language) }, named?.user?._id === currentUserId)}
          </Text>
          {isMuted ? (
            <Picture source={dark ? Images.chat.mute_dark : Images.chat.mute} style={styles.mute} />
          ) : (
            Boolean(unread) && <Badge value={unread} containerStyle={styles.badge} textStyle={styles.count} />
          )}
        </View>
      </View>
    </PressableOpacity>
  );
}

/** A chat in the list of chats: with whom, what was said last, and how much of it is new. */
export const ChatRow = memo(Row) as typeof Row;

/**
 * The border belongs to the texts, so the dividing line starts to the right of the picture. A
 * picture of 50 with margins of 12 above and below makes the row at least 74 high. The minHeight
 * of 22 keeps the lower line steady whether it holds a badge, a mute sign or neither.
 */
const styles = createStyles({
  row: { flexDirection: 'row', flex: 1, paddingLeft: 15, backgroundColor: '$backgroundThirdColor' },
  picture: { marginVertical: 12 },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  dot: {
    position: 'absolute',
    top: 2,
    right: 4,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: ThemeColors.danger,
  },
  texts: {
    flex: 1,
    justifyContent: 'center',
    marginLeft: 12,
    paddingRight: 15,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 22 },
  named: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: 10 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor' },
  time: { fontSize: 12, color: '$grayDarkFont3' },
  besideMark: { marginLeft: 6 },
  preview: { flex: 1, marginRight: 10, fontSize: 13, lineHeight: 20, color: '$grayDarkFont3' },
  badge: { minWidth: 18, height: 18, paddingHorizontal: 5, borderRadius: 9 },
  count: { fontSize: 11, lineHeight: 14 },
  mute: { width: 16, height: 16 },
});
