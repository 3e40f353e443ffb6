/*
 * Lists the topics a member follows, twenty to a page, and adds a topic to the history through the
 * card's callback. `useFollowList` reads the pages, and `FollowTagCard` reshapes each record into
 * what the shared `HotTopicCard` expects.
 */
import { type ComponentProps, memo } from 'react';
import { useDispatch } from 'react-redux';
import { useFollowList } from '../../../components/Connection/useFollowList';
import { ProfilePlaceholder } from '../../../components/CustomPlaceholder/ProfilePlaceholder';
import { HotTopicCard } from '../../../components/Follow/HotTopicCard';
import { CustomFlatList } from '../../../components/List/CustomFlatList';
import { ItemSeparatorComponent } from '../../../components/List/ItemSeparatorComponent';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { api } from '../../../services/api';
import { addHistoryType } from '../../../state/feeds/actions';
import type { FollowedTag } from '../../../state/tag/tagRecords';
import { createStyles } from '../../../theme/styleSheet';

const PAGE = 20;

/**
 * Takes the props of `HotTopicCard` except `TagInfo`, which is built from the record, so a caller
 * cannot pass both.
 */
const FollowTagCard = memo(function FollowTagCard({
  data: { Tag, FollowedByMe },
  ...card
}: { data: FollowedTag } & Omit<ComponentProps<typeof HotTopicCard>, 'TagInfo'>) {
  // The card knows the id as `TagId` and the name as `TagName`, so the fields are renamed here.
  // Whether the topic is followed stands beside `Tag` in the record, not inside it.
  const { kqvId: TagId, Name: TagName, Description, IconFileNames } = Tag;
  return <HotTopicCard {...card} TagInfo={{ TagId, TagName, Description, IconFileNames, Following: FollowedByMe }} />;
});

/** The topics that a member follows. */
export function FollowTagList({ mId }: { mId: string }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  // No `change` is given and only `list` is taken, so following and unfollowing do not pass
  // through this hook as they do for institutions.
  const { list } = useFollowList<FollowedTag>({
    mId,
    pageSize: PAGE,
    // The record has its id only inside `Tag`, the same one that becomes `TagId` on the card.
    idOf: ({ Tag }) => Tag.kqvId,
    read: api.getFollowedTags,
    losesRows: true,
  });
  const visit = (tagId: string) => void dispatch(addHistoryType(tagId));
  return (
    <CustomFlatList
      {...list}
      style={styles.list}
      skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
      ItemSeparatorComponent={ItemSeparatorComponent}
      renderItem={({ item, index }) => (
        <FollowTagCard index={index} data={item} language={language} addHistoryType={visit} />
      )}
    />
  );
}

const styles = createStyles({ list: { backgroundColor: '$backgroundThirdColor' } });
