import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { TapShield } from '../../navigations/TapShield';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  /** What is written in the field. */
  text?: string;
  onSend?: (message: { text: string }) => void;
  /** Opens and closes the panel with everything else that can be sent. */
  onPressExtra: () => void;
  /** In a chat with a patient only one of the two buttons shows at a time. */
  isCareChat?: boolean;
  /** In a chat with a patient, keeps a button there while nothing is written. */
  alwaysShowSend?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The buttons beside the field of a chat. */
export function ChatSend({ text = '', onSend, onPressExtra, isCareChat, alwaysShowSend, containerStyle }: Props) {
  const isDark = checkIsDark(useTheme());
  const written = text.trim();
  const isEmpty = isCareChat && !alwaysShowSend && !written;
  const openExtra = () => {
    Keyboard.dismiss();
    onPressExtra();
  };
  return (
    <View style={[styles.buttons, containerStyle]}>
      {!isEmpty && (!isCareChat || !text) && (
        <PressableOpacity
          testID="chat_more"
          accessibilityLabel={strings('common.more')}
          hitSlop={6}
          onPress={openExtra}
        >
          <Picture source={isDark ? Images.chat.icon_add_dark : Images.chat.icon_add} style={styles.picture} />
        </PressableOpacity>
      )}
      {!isEmpty && (!isCareChat || text) && (
        <PressableOpacity
          testID="send"
          accessibilityLabel={strings('common.send')}
          hitSlop={6}
          onPress={() => onSend?.({ text: written })}
        >
          <Picture source={Images.chat.send} style={styles.picture} />
        </PressableOpacity>
      )}
      {isCareChat && <TapShield key={String(Boolean(text))} />}
    </View>
  );
}

const styles = createStyles({
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 32, height: 32 },
});
