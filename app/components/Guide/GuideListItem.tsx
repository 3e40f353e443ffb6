import { memo } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { GuideSummary } from '../../state/academy/guideSummary';
import { SHOW_ITEM_COUNT } from '../../state/group/groupConstants';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { formatTime } from '../../utils/datePatterns';
import type { Marking } from '../FeedCard/cardProps';
import { SearchedText } from '../GlobalSearch/SearchedText';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';

interface GuideBookmark {
  /** The guideline's id. */
  EntityId: string;
  Preview: GuideSummary;
}

type Props = Marking & {
  index?: number;
  language: Language;
  /** What was searched for is marked in title and author. */
  isHighLighter?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
} & ({ bookmark: true; item: GuideBookmark } | { bookmark?: false; item: GuideSummary });

/** The row of a guideline in every list of guidelines. */
export const GuideListItem = memo(function GuideListItem(props: Props) {
  useTheme();
  const { index, language, isHighLighter, searchValue, highlightWords, containerStyle } = props;
  const { EntityId: GuideId, Preview: guide } = props.bookmark
    ? props.item
    : { EntityId: props.item.kqvId, Preview: props.item };
  const title = inEitherLanguage(guide.Title, language);
  const searched = isHighLighter && { searchValue, highlightWords };
  return (
    <TouchableHighlightEx
      testID={`guide_card_${index}`}
      accessibilityLabel={title}
      onPress={() => openScene('guideDetail', { GuideId })}
    >
      <View style={[styles.row, containerStyle]}>
        <SearchedText numberOfLines={2} style={styles.title} text={title} {...searched} />
        <SearchedText
          numberOfLines={1}
          style={styles.setter}
          text={inEitherLanguage(guide.Setter, language)}
          {...searched}
        />
        <Text style={styles.date}>{formatTime(guide.PublishDate, 'yyyy-MM-dd')}</Text>
      </View>
    </TouchableHighlightEx>
  );
});

interface WrapperProps extends Marking {
  data?: readonly GuideSummary[] | null;
  language: Language;
}

/** The first guidelines of a search result. */
export const GuideListItemWrapper = ({ data, ...props }: WrapperProps) =>
  data
    ?.slice(0, SHOW_ITEM_COUNT)
    .map((guide, index) => (
      <GuideListItem
        key={guide.kqvId}
        item={guide}
        index={index}
        isHighLighter
        containerStyle={styles.inBlock}
        {...props}
      />
    ));

const styles = createStyles({
  row: {
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  inBlock: { paddingTop: 12, paddingBottom: 0, borderBottomWidth: 0 },
  title: { ...FontStyles.style.bold, minHeight: 21, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  setter: { minHeight: 18, marginTop: 6, fontSize: 13, lineHeight: 18, color: '$commonDarkFont3' },
  date: { marginTop: 4, fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
