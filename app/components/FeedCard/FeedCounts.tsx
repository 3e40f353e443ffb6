import { memo } from 'react';
import { type StyleProp, Text, type TextStyle, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { addHapticFeedback } from '../../hoc/addHapticFeedback';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { authDecorator } from '../../navigations/authDecorator';
import { strings } from '../../services/translations';
import { FeedActionType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import type { TintedIcon } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { renderCount } from '../../utils/counts';
import { Picture, type PictureProps } from '../Picture/Picture';
import { DimmingPressable } from '../Pressable/PressableOpacity';

export interface CountType {
  type: FeedActionType;
  iconSrc: TintedIcon;
  countField: 'LikeCount' | 'CommentCount' | 'ShareCount';
}

export interface CountLooks {
  touchContainerStyle?: StyleProp<ViewStyle>;
  itemContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: PictureProps['style'];
}

interface Props<Data> extends CountLooks {
  type: CountType;
  /** The record that holds the count. */
  data: Data;
  /** A change of the language draws the control again. */
  language?: string;
  onPress?: (type: CountType, data: Data) => void;
  disabled?: boolean;
  /** Visitors may press it too. */
  ignoreAuth?: boolean;
  selected?: boolean;
  testID?: string;
}

const labels = {
  [FeedActionType.Like]: () => strings('common.like'),
  [FeedActionType.Comment]: () => strings('common.comment'),
  [FeedActionType.Share]: () => strings('common.share'),
};

function Counts<Data extends Partial<FeedItem>>({ type, data, onPress, disabled, ignoreAuth, ...props }: Props<Data>) {
  useTheme();
  const isShare = type.type === FeedActionType.Share;
  const press = useGuardedPress(addHapticFeedback(authDecorator(() => onPress?.(type, data), { exempt: ignoreAuth })));
  const count = isShare ? '' : renderCount(data[type.countField] ?? 0);
  return (
    <DimmingPressable
      opacity={1}
      testID={props.testID}
      accessibilityLabel={`${labels[type.type]()} ${count}`.trim()}
      aria-selected={props.selected}
      disabled={disabled}
      style={[styles.touch, isShare && styles.share, props.touchContainerStyle, props.itemContainerStyle]}
      onPress={() => press()}
    >
      <Picture source={type.iconSrc} style={[styles.icon, props.iconStyle]} />
      {!isShare && (
        <Text numberOfLines={1} style={[styles.count, props.textStyle]}>
          {count}
        </Text>
      )}
    </DimmingPressable>
  );
}

/** A small picture with a count, and what a press of it does. */
export const FeedCounts = memo(Counts) as typeof Counts;

const styles = createStyles({
  touch: { flexDirection: 'row', alignItems: 'center', width: 60, height: 44 },
  share: { width: 37 },
  icon: { width: 20, height: 20 },
  count: { marginLeft: 4, fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
