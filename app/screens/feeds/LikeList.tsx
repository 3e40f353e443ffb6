/*
 * Lists the members who liked a feed item, under a title with their number. CommonList gets the
 * request and its parameters and is given a placeholder to use as its skeleton; this screen
 * supplies the rows and their keys. A press on a row opens the page of that member.
 */
import { useCallback, useMemo } from 'react';
import { View } from 'react-native';
import { InfoCard } from '../../components/Connection/InfoCard';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { CommonList } from '../../components/List/CommonList';
import { ItemSeparatorComponent } from '../../components/List/ItemSeparatorComponent';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { Liker } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';
import { renderCount } from '../../utils/counts';

export interface LikeListParams {
  FeedItemId: string;
  /**
   * The number in the title comes from the caller and is not taken from the loaded list, so the
   * two can differ. Without it the title counts 0.
   */
  LikeCount?: number;
}

const idOf = ({ kqvId }: Liker) => kqvId;
/**
 * The page is opened by the member's id, while the row's key is the id of the record.
 */
const open = ({ MemberId }: Liker) => openScene('friendDetail', { id: MemberId });

export default function LikeList({ FeedItemId, LikeCount = 0 }: LikeListParams) {
  useTheme();
  const language = useLanguage();
  // The object stays the same until the item changes, so the list does not see new parameters at
  // each render.
  const requestParams = useMemo(() => ({ fId: FeedItemId }), [FeedItemId]);
  // Language is the only value from the component that a row uses; the opener and the styles live
  // outside it.
  const renderItem = useCallback(
    ({ item }: { item: Liker }) => (
      <InfoCard
        data={item}
        language={language}
        touchContainerStyle={styles.row}
        customerStyle={styles.member}
        descContainerStyle={styles.texts}
        onPress={open}
      />
    ),
    [language],
  );
  return (
    <View style={styles.screen}>
      <CommonNavBar title={`${strings('feeds.like')} (${renderCount(LikeCount)})`} />
      <CommonList
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        requestFunc={api.getLikes}
        requestParams={requestParams}
        keyExtractor={idOf}
        renderItem={renderItem}
        ItemSeparatorComponent={ItemSeparatorComponent}
      />
    </View>
  );
}

/**
 * The zeros replace spacing of the card, as the row has its own padding of 16.
 */
const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  row: { padding: 16 },
  member: { paddingBottom: 0 },
  texts: { marginRight: 0, marginBottom: 0 },
});
