import { memo, useState } from 'react';
import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { UPTODATE } from '../../state/feeds/feedEnums';
import type { TagLabel } from '../../state/tag/tagRecords';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { DimmingPressable, PressableOpacity } from '../Pressable/PressableOpacity';

type PressTag = (TagId: string, TagName: TagLabel['TagName'], TagType?: string) => void;

interface ChipLooks {
  tagCardContainer?: StyleProp<ViewStyle>;
  tagNameStyle?: StyleProp<TextStyle>;
  activeOpacity?: number;
}

interface Props extends ChipLooks {
  data: readonly TagLabel[];
  language: 'en' | 'zh';
  onCardPress?: PressTag;
  /** Tags whose pages are open already: their chips take no press. */
  tagTypeArr?: readonly string[];
  /** Every chip can be taken away, so all of them show. */
  hasDelete?: boolean;
  deletePress?: (TagId: string) => void;
  /** The tag of the clinical reference is left out unless `uptodateEnabled`. */
  upToDatePermission?: boolean;
  uptodateEnabled?: boolean | null;
  containerStyle?: StyleProp<ViewStyle>;
}

const FEW = 3;

interface ChipProps extends ChipLooks {
  tag: TagLabel;
  name: string;
  onPress?: PressTag;
  onDelete?: (TagId: string) => void;
}

const TagChip = memo(function TagChip({ tag, name, onPress, onDelete, activeOpacity = 0.6, ...looks }: ChipProps) {
  useTheme();
  const { TagId, TagName, TagType } = tag;
  const press = useGuardedPress(() => onPress?.(TagId, TagName, TagType));
  return (
    <View style={styles.place}>
      <DimmingPressable
        testID={name}
        disabled={!onPress}
        opacity={activeOpacity}
        hitSlop={6}
        style={[styles.chip, looks.tagCardContainer]}
        onPress={press}
      >
        <Picture source={Images.feed.details_icon_label} style={styles.icon} />
        <Text numberOfLines={1} style={[styles.name, looks.tagNameStyle]}>
          {name}
        </Text>
      </DimmingPressable>
      {onDelete && (
        <Pressable
          testID="delete_tag"
          accessibilityRole="button"
          accessibilityLabel={`${strings('common.del')} ${name}`}
          hitSlop={8}
          style={styles.delete}
          onPress={() => onDelete(TagId)}
        >
          <Picture source={Images.common.delete} style={styles.deleteIcon} />
        </Pressable>
      )}
    </View>
  );
});

/** The tags of an item. More than three are folded away until asked for. */
export function MedicalCaseCard({ data, language, onCardPress, hasDelete, deletePress, ...props }: Props) {
  const { tagTypeArr = [], upToDatePermission, uptodateEnabled, containerStyle, ...looks } = props;
  useTheme();
  const [isExpanded, setExpanded] = useState(false);
  const hidesReference = upToDatePermission && !uptodateEnabled;
  const tags = hidesReference ? data.filter(({ TagName }) => TagName?.en !== UPTODATE) : data;
  const shown = isExpanded || hasDelete ? tags : tags.slice(0, FEW);
  return (
    <View style={[styles.row, containerStyle]}>
      {shown.map((tag) => (
        <TagChip
          key={tag.TagId}
          {...looks}
          tag={tag}
          name={inEitherLanguage(tag.TagName, language)}
          onPress={tagTypeArr.includes(tag.TagId) ? undefined : onCardPress}
          onDelete={hasDelete ? deletePress : undefined}
        />
      ))}
      {shown.length < tags.length && (
        <PressableOpacity
          testID="see_more_tag"
          accessibilityLabel={strings('common.more')}
          hitSlop={10}
          style={[styles.expand, looks.tagCardContainer]}
          onPress={() => setExpanded(true)}
        >
          <Picture source={Images.feed.followed_more} style={styles.expandIcon} />
        </PressableOpacity>
      )}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  place: { maxWidth: '100%' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 28,
    paddingLeft: 6,
    paddingRight: 12,
    borderRadius: 14,
    backgroundColor: '$whiteF6AndDarkFont7',
  },
  icon: { width: 20, height: 20 },
  name: { flexShrink: 1, marginLeft: 4, fontSize: 12, lineHeight: 16, color: '$commonDarkFont2' },
  delete: { position: 'absolute', top: -9, left: -7, width: 22, height: 22 },
  deleteIcon: { width: 22, height: 22 },
  expand: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 25,
    height: 25,
    borderRadius: 13,
    backgroundColor: '$whiteF6AndDarkFont7',
  },
  expandIcon: { width: 16, height: 16 },
});
