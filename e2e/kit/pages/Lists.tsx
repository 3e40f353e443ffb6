import { Text, View } from 'react-native';
import { CommonList } from '../../../app/components/List/CommonList';
import { CustomFlatList } from '../../../app/components/List/CustomFlatList';
import { Footer } from '../../../app/components/List/Footer';
import { HorizontalList } from '../../../app/components/List/HorizontalList';
import { InvertedFlatList } from '../../../app/components/List/InvertedFlatList';
import { ItemSeparatorComponent } from '../../../app/components/List/ItemSeparatorComponent';
import { usePages } from '../../../app/components/List/usePages';
import { LIST_PAGE_STATUS } from '../../../app/services/constants/lists';
import { useBeforePaint } from '../../../app/utils/useBeforePaint';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

interface Row {
  kqvId: string;
}
const rowsFrom = (skip: number, count: number): Row[] =>
  Array.from({ length: count }, (_, at) => ({ kqvId: `Row ${skip + at}` }));
const later = <Value,>(value: Value) => new Promise<Value>((resolve) => setTimeout(resolve, 300, value));

const requests = {
  'common list, pages until row 35': ({ skip, take }: { skip: number; take: number }) =>
    later(rowsFrom(skip, Math.min(take, 35 - skip))),
  'few rows': () => later(rowsFrom(0, 3)),
  empty: () => later([]),
  loading: () => new Promise<Row[]>(() => {}),
  failed: async () => {
    await later(undefined);
    throw new Error('The server is having a rest.');
  },
};

const renderItem = ({ item }: { item: Row }) => <Text style={styles.row}>{item.kqvId}</Text>;
const keyOf = ({ kqvId }: Row) => kqvId;
const noParams = {};

function OwnedRows() {
  const { rows, status, pages } = usePages<Row>({ pageSize: 4 });
  useBeforePaint(() => pages.start((_, held) => later(rowsFrom(held, held < 20 ? 4 : 1))));
  return <CustomFlatList data={rows} status={status} renderItem={renderItem} onEndReached={pages.more} />;
}

export default function Lists() {
  return (
    <View style={styles.page}>
      {Object.entries(requests).map(([name, requestFunc]) => (
        <Shown key={name} as={name}>
          <View testID={name} style={styles.box}>
            <CommonList
              requestFunc={requestFunc}
              requestParams={noParams}
              renderItem={renderItem}
              keyExtractor={keyOf}
            />
          </View>
        </Shown>
      ))}
      <Shown as="rows of the owner">
        <View style={styles.box}>
          <OwnedRows />
        </View>
      </Shown>
      <Shown as="no rows of the owner">
        <View style={styles.box}>
          <CustomFlatList
            data={[]}
            renderItem={renderItem}
            status={LIST_PAGE_STATUS.FINISH}
            noContentTitle="Nobody yet"
          />
        </View>
      </Shown>
      <Shown as="from the bottom up, loading">
        <View style={styles.box}>
          <InvertedFlatList data={rowsFrom(0, 5)} renderItem={renderItem} refreshing onPullToRefresh={() => {}} />
        </View>
      </Shown>
      <Shown as="strip, separator, footers">
        <View style={styles.strip}>
          <HorizontalList data={rowsFrom(0, 9)} renderItem={renderItem} />
          <ItemSeparatorComponent />
          <Footer canLoadMore loadMore />
          <Footer canLoadMore />
          <Footer />
        </View>
      </Shown>
    </View>
  );
}

const styles = createStyles({
  page: { flexDirection: 'row', flexWrap: 'wrap' },
  box: { width: 340, height: 380, backgroundColor: '$backgroundThirdColor' },
  strip: { width: 340 },
  row: { padding: 16, fontSize: 16, color: '$fontColor2' },
});
