/*
 * Draws one chat as a row with a checkbox, a picture and a name. Picture and name are both derived
 * from the session and the user's id, and the whole row acts as the checkbox. It holds no
 * selection of its own: a tap reports the session, and the mark changes when the parent passes a
 * new `isSelected`.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import type { ChatSession } from '../../state/chat/chatRecords';
import { createStyles } from '../../theme/styleSheet';
import { CheckBoxWrapper } from '../button/CheckBoxWrapper';
import { DimmingPressable } from '../Pressable/PressableOpacity';
import { UserAvatar } from '../UserAvatar';
import { faceOf, namesIn } from './sessionNames';

interface Props {
  item: ChatSession;
  /**
   * Goes into the test id and nothing else.
   */
  index: number;
  isSelected: boolean;
  /**
   * Called for choosing and for undoing the choice alike. `memo` compares props by identity, so a
   * new function at each render of the parent makes the rows render again.
   */
  onPress: (session: ChatSession) => void;
  language: Language;
  userId?: string | null;
}

/** A chat that something can be sent to. */
export const SelectChatItem = memo(function SelectChatItem({
  item,
  index,
  isSelected,
  onPress,
  language,
  userId,
}: Props) {
  useTheme();
  // May be undefined, hence the optional access to each field of the avatar below.
  const face = faceOf(item, userId);
  const name = namesIn(item, userId, language);
  return (
    <DimmingPressable
      testID={`select_friend_to_chat_${index}`}
      accessibilityRole="checkbox"
      accessibilityLabel={name}
      aria-checked={isSelected}
      opacity={1}
      style={styles.row}
      onPress={() => onPress(item)}
    >
      <View aria-hidden style={styles.mark}>
        <CheckBoxWrapper disabled isChecked={isSelected} />
      </View>
      <View style={styles.picture}>
        <UserAvatar
          avatar={face?.photo}
          avatarVersion={face?.AvatarVersion}
          type={face?.UserType}
          showVerifiedIcon={false}
          avatarStyle={styles.avatar}
        />
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </DimmingPressable>
  );
});

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 66,
    paddingHorizontal: 15,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  mark: { pointerEvents: 'none' },
  picture: { marginHorizontal: 12 },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  name: { flex: 1, fontSize: 16, color: '$fontColor' },
});
