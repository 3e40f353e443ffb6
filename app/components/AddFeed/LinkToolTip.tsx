import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { CopiedLink } from '../../platform/clipboard';
import { strings } from '../../services/translations';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  copied: CopiedLink;
  /** Is given what was copied. */
  toolTipPress: (link: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A speech bubble above a control that offers what was copied last. */
export function LinkToolTip({ copied, toolTipPress, containerStyle }: Props) {
  useTheme();
  const hint = strings('feeds.linkTip');
  const press = async () => {
    const link = await copied.read();
    if (link) toolTipPress(link);
  };
  return (
    <View style={[styles.place, containerStyle]}>
      <PressableOpacity testID="link_tip" opacity={0.8} style={styles.bubble} onPress={() => void press()}>
        <Text numberOfLines={1} style={styles.hint}>
          {copied.text ? hint : hint.replace(/[:：]$/, '')}
        </Text>
        {copied.text && (
          <Text numberOfLines={1} style={styles.link}>
            {copied.text}
          </Text>
        )}
      </PressableOpacity>
      <View style={styles.tail} />
    </View>
  );
}

const styles = createStyles({
  place: { alignItems: 'flex-start' },
  bubble: {
    maxWidth: 300,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: '$coverBack',
  },
  hint: { fontSize: 12, lineHeight: 17, color: ThemeColors.white },
  link: { fontSize: 12, lineHeight: 17, color: ThemeColors.theme },
  tail: {
    width: 10,
    height: 10,
    marginTop: -5,
    marginLeft: 20,
    transform: [{ rotate: '45deg' }],
    backgroundColor: '$coverBack',
  },
});
