import { useCallback } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { getCircleDetailList } from '../../state/circle/actions';
import { CIRCLE_LIST_TYPE } from '../../state/circle/circleTypes';
import { circleListKey } from '../../state/circle/slice';
import type { FeedItem } from '../../state/feeds/feedItem';
import { emptyList } from '../../state/pagedList';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import type { CollapseScene } from '../CollapseScrollTabView/collapseScene';
import { HFlatList } from '../CollapseScrollTabView/HFlatList';
import { FeedItemPlaceholder } from '../CustomPlaceholder/FeedItemPlaceholder';
import { EmptyWithoutButton } from '../Empty/EmptyWithoutButton';
import { FeedCardItem } from '../FeedCard/FeedCardItem';
import { ListFooterComponent } from '../List/ListFooterComponent';
import { useFailedRows } from '../List/useFailedRows';

const { CIRCLE_DETAIL_HOT, CIRCLE_DETAIL_NEW } = CIRCLE_LIST_TYPE;
const { LOADING, FINISH, FAILED } = LIST_PAGE_STATUS;

interface Props extends CollapseScene {
  cId: string;
  language: 'en' | 'zh';
  /** Loads what stands above the lists. */
  onRefresh: () => void;
  emptyStyle?: StyleProp<ViewStyle>;
}

const keyOf = (item: unknown) => (item as FeedItem).FeedItemId;

function Separator() {
  useTheme();
  return <View style={styles.separator} />;
}

function CircleList({
  type,
  cId,
  language,
  onRefresh,
  emptyStyle,
  ...scene
}: Props & { type: typeof CIRCLE_DETAIL_HOT | typeof CIRCLE_DETAIL_NEW }) {
  const dispatch = useDispatch();
  const { rows: items, status } = useSelector(
    ({ circle }: RootState) => circle.circleDetailLists[circleListKey({ cId, type })] ?? emptyList,
  );
  const rec = type === CIRCLE_DETAIL_HOT ? true : null;

  const load = (skip = 0) => void dispatch(getCircleDetailList({ type, cId, rec, skip, rf: true }));
  useBeforePaint(() => load());
  useFailedRows(!items.length && status === FAILED, load);

  const renderItem = useCallback(
    ({ item, index }: { item: unknown; index: number }) => (
      <FeedCardItem item={item as FeedItem} index={index} language={language} style={styles.card} />
    ),
    [language],
  );
  return (
    <HFlatList
      {...scene}
      data={items}
      keyExtractor={keyOf}
      renderItem={renderItem}
      initialNumToRender={2}
      windowSize={7}
      status={status}
      onEndReached={() => load(items.length)}
      onRefresh={() => {
        load();
        onRefresh();
      }}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={
        <View style={emptyStyle}>
          {status === LOADING && <FeedItemPlaceholder itemCount={4} animate="fade" />}
          {status === FINISH && <EmptyWithoutButton />}
          {status === FAILED && <ListFooterComponent status={status} onRefresh={() => load()} />}
        </View>
      }
    />
  );
}

export const CircleDetailHotList = (props: Props) => <CircleList {...props} type={CIRCLE_DETAIL_HOT} />;
export const CircleDetailNewList = (props: Props) => <CircleList {...props} type={CIRCLE_DETAIL_NEW} />;

const styles = createStyles({
  card: { marginBottom: 0 },
  separator: { marginLeft: 16, borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
});
