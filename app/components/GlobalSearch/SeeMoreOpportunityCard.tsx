import { memo } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { getNameFromObj } from '../../services/translations/byLanguage';
import { SHOW_ITEM_COUNT } from '../../state/group/groupConstants';
import type { OpportunitySummary } from '../../state/opportunity/opportunitySummary';
import type { Marking } from '../FeedCard/cardProps';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { resultRowStyles } from './resultRowStyles';
import { SearchedText } from './SearchedText';

interface RowProps extends Marking {
  item: OpportunitySummary;
  language: 'en' | 'zh';
  isLast: boolean;
}

const OpportunityRow = memo(function OpportunityRow({ item, language, isLast, ...marking }: RowProps) {
  useTheme();
  return (
    <TouchableHighlightEx
      accessibilityLabel={item.Title}
      onPress={() => openScene('opportunityDetail', { oId: item.kqvId })}
    >
      <View style={[resultRowStyles.row, isLast && resultRowStyles.last]}>
        <SearchedText {...marking} numberOfLines={2} style={resultRowStyles.text} text={item.Title} />
        <SearchedText
          {...marking}
          numberOfLines={1}
          style={resultRowStyles.desc}
          text={getNameFromObj(item.Institution, language)}
        />
      </View>
    </TouchableHighlightEx>
  );
});

interface Props extends Marking {
  data?: readonly OpportunitySummary[] | null;
  language: 'en' | 'zh';
}

/** The first opportunities of a search result. */
export function SeeMoreOpportunityCard({ data, ...props }: Props) {
  const shown = data?.slice(0, SHOW_ITEM_COUNT);
  return shown?.map((item, index) => (
    <OpportunityRow key={item.kqvId} item={item} isLast={index + 1 === shown.length} {...props} />
  ));
}
