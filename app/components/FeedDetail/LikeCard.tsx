import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import type { MemberSummary } from '../../state/connection/memberSummary';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { renderCount } from '../../utils/counts';
import { AvatarGroup } from '../AvatarGroup';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  /** The members loaded so far; `count` is the number of all. */
  data?: readonly MemberSummary[];
  count?: number;
  /** A change of the language draws the strip again. */
  language?: string;
  onLikeCardPress?: () => void;
  maxLength?: number;
  message?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** How many members like something, with the faces of the first. */
export function LikeCard({ data = [], count, onLikeCardPress, maxLength = 3, message, textStyle }: Props) {
  const dark = checkIsDark(useTheme());
  const label = message ?? strings('feeds.like');
  return (
    <PressableOpacity
      testID="like_card"
      accessibilityLabel={`${renderCount(count)} ${label}`}
      hitSlop={12}
      style={styles.strip}
      onPress={onLikeCardPress}
    >
      <Text style={[styles.text, textStyle]}>{renderCount(count)}</Text>
      <Text style={[styles.text, styles.label, textStyle]}>{label}</Text>
      <View>
        <AvatarGroup
          data={data.slice(0, maxLength)}
          moreNumber={Math.max(0, data.length - maxLength)}
          moreSource={dark ? Images.feed.dark_like_more : undefined}
          customerStyles={{
            groupContainer: styles.avatars,
            showMoreContainer: dark && styles.darkMore,
            moreIcon: styles.moreIcon,
          }}
        />
      </View>
    </PressableOpacity>
  );
}

const styles = createStyles({
  strip: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
  label: { marginLeft: 5, marginRight: 12 },
  avatars: { paddingRight: 0, paddingBottom: 0, borderBottomWidth: 0 },
  darkMore: { backgroundColor: 'transparent' },
  moreIcon: { width: 20, height: 20 },
});
