import { type ComponentType, memo } from 'react';
import { Text, View } from 'react-native';
import { CourseListItemWrapper } from '../../components/Course/CourseListItem';
import type { Marking } from '../../components/FeedCard/cardProps';
import { GlobalItemPlaceholder } from '../../components/GlobalSearch/GlobalItemPlaceholder';
import { SeeMoreFeedItemCard } from '../../components/GlobalSearch/SeeMoreFeedItemCard';
import { SeeMoreOpportunityCard } from '../../components/GlobalSearch/SeeMoreOpportunityCard';
import { UserListItemWrapper } from '../../components/GlobalSearch/UserListItem';
import { GroupListItemWrapper } from '../../components/Group/GroupListItem';
import { GuideListItemWrapper } from '../../components/Guide/GuideListItem';
import { ModuleTitle } from '../../components/ModuleHeader/ModuleTitle';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { SHOW_ITEM_COUNT } from '../../state/group/groupConstants';
import { GlobalSearchDataArr } from '../../state/search/searchTypes';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { type FoundType, titleOf } from './listTypes';

interface RowsProps extends Marking {
  data: readonly never[];
  language: Language;
}

const rowsOfType: Record<FoundType, ComponentType<RowsProps>> = {
  FeedItem: SeeMoreFeedItemCard,
  Opportunity: SeeMoreOpportunityCard,
  Course: CourseListItemWrapper,
  Guide: GuideListItemWrapper,
  User: UserListItemWrapper,
  Organization: GroupListItemWrapper,
};

/** A section of the reply together with its name there. */
export interface FoundSection {
  key: FoundType;
  Highlight?: readonly string[];
}
/** Sections that this version has no rows for are left out. */
export const isKnown = (section: { key: string }): section is FoundSection => section.key in rowsOfType;

/** What a section holds; `null` while the server still looks for that kind. */
export function foundIn(section: FoundSection): readonly never[] | null {
  const lists = section as unknown as Record<string, readonly never[] | null | undefined>;
  if (section.key === 'User') return [...(lists.Real ?? []), ...(lists.Staged ?? [])];
  const list = lists[GlobalSearchDataArr[section.key]];
  return list === undefined ? [] : list;
}

interface Props {
  section: FoundSection;
  searchValue: string;
  language: Language;
  onPressMore: (type: FoundType) => void;
}

/** The first things of one kind that the search found, and the way to the others. */
export const FoundBlock = memo(function FoundBlock({ section, searchValue, language, onPressMore }: Props) {
  useTheme();
  const { key, Highlight } = section;
  const found = foundIn(section);
  if (found?.length === 0) return null;
  const Rows = rowsOfType[key];
  return (
    <View style={styles.block}>
      <ModuleTitle
        titleText={titleOf(key)}
        containerStyle={styles.title}
        rightChild={
          found &&
          found.length > SHOW_ITEM_COUNT && (
            <PressableOpacity testID={`search_more_${key}`} style={styles.more} onPress={() => onPressMore(key)}>
              <Text style={styles.moreText}>{strings('common.more')}</Text>
              <Picture source={Images.arrow.module_header_right_arrow} style={styles.arrow} />
            </PressableOpacity>
          )
        }
      />
      {found ? (
        <Rows data={found} language={language} searchValue={searchValue} highlightWords={Highlight} />
      ) : (
        <GlobalItemPlaceholder itemCount={2} animate="fade" />
      )}
    </View>
  );
});

const styles = createStyles({
  block: { marginTop: '$grid', paddingTop: 16, paddingBottom: 16, backgroundColor: '$backgroundThirdColor' },
  title: { marginHorizontal: 16, paddingBottom: 8, borderBottomWidth: 0 },
  // The touch area is taller than the row, which keeps the height of its text.
  more: { flexDirection: 'row', alignItems: 'center', height: 44, marginVertical: -11, paddingLeft: 12 },
  moreText: { marginRight: 4, fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
  arrow: { width: 16, height: 16 },
});
