/*
 * Draws a badge with two looks: outlined text once subscribed, otherwise one of two pictures. It
 * keeps no state, so a press only calls onPress and the look changes when the parent passes
 * another isSubscribed.
 */
import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  isSubscribed: boolean;
  onPress: () => void;
  /**
   * Chooses between the two pictures only. The text and the accessibility label come from strings,
   * which is not given this value.
   */
  language: Language;
}

/** Stands on a dark picture, such as the head of an academy. */
export function SubScribeButton({ isSubscribed, onPress, language }: Props) {
  useTheme();
  // Only 'zh' gets zh_subscribe; every other language falls to en_subscribe.
  const { zh_subscribe, en_subscribe } = Images.subscribe;
  return (
    <PressableOpacity
      testID="subscribe_btn"
      accessibilityLabel={strings(isSubscribed ? 'common.subscribed' : 'common.unSubscribe')}
      style={styles.button}
      onPress={onPress}
    >
      {isSubscribed ? (
        <Text style={styles.subscribed}>{strings('common.subscribed')}</Text>
      ) : (
        <Picture source={language === 'zh' ? zh_subscribe : en_subscribe} style={styles.picture} />
      )}
    </PressableOpacity>
  );
}

/**
 * Both looks are 26 high, the text as a line of 24 between two borders of 1, so switching does not
 * move what stands below.
 */
const styles = createStyles({
  button: { alignSelf: 'flex-start', marginTop: 11 },
  subscribed: {
    height: 26,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.38)',
    borderRadius: 13,
    fontSize: 12,
    lineHeight: 24,
    fontWeight: '500',
    color: ThemeColors.white,
  },
  picture: { width: 84, height: 26 },
});
