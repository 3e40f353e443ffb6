import { useCallback } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import type { ListPageStatus } from '../../services/constants/lists';
import type { Paging } from '../../state/paging';
import type { HotTag } from '../../state/tag/tagRecords';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useStaysCurrent } from '../../utils/useReconnected';
import { ProfilePlaceholder } from '../CustomPlaceholder/ProfilePlaceholder';
import { CustomFlatList } from '../List/CustomFlatList';
import { HotTopicCard } from './HotTopicCard';

const TAKE = 50;

interface Props {
  hotTagList: readonly HotTag[];
  hotTagStatus: ListPageStatus;
  getHotTag: (page: Paging) => void;
  addHistoryType: (tagId: string) => void;
  onFollowHandler: (tagId: string) => void;
}

const idOf = ({ TagId }: HotTag) => TagId;

/** The topics that the server recommends, page by page. */
export function HotTopicList({ hotTagList, hotTagStatus, getHotTag, addHistoryType, onFollowHandler }: Props) {
  useTheme();
  const language = useLanguage();
  const load = () => getHotTag({ skip: 0, take: TAKE });
  useBeforePaint(load);
  useStaysCurrent(() => getHotTag({ skip: 0, take: Math.max(TAKE, hotTagList.length) }));
  const renderCard = useCallback(
    ({ item, index }: { item: HotTag; index: number }) => (
      <HotTopicCard
        index={index}
        TagInfo={item}
        language={language}
        addHistoryType={addHistoryType}
        onFollowHandler={onFollowHandler}
      />
    ),
    [language, addHistoryType, onFollowHandler],
  );
  return (
    <CustomFlatList
      skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
      testID="hot_topics"
      data={hotTagList}
      renderItem={renderCard}
      keyExtractor={idOf}
      status={hotTagStatus}
      onEndReached={() => getHotTag({ take: TAKE })}
      onRefresh={load}
      style={styles.list}
      ListHeaderComponent={<View style={styles.separator} />}
    />
  );
}

const styles = createStyles({
  list: { backgroundColor: '$backgroundThirdColor' },
  separator: { height: '$grid', backgroundColor: '$backgroundColor' },
});
