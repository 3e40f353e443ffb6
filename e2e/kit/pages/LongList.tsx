import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CustomFlatList } from '../../../app/components/List/CustomFlatList';

const rows = Array.from({ length: 5000 }, (_, id) => ({ id, lines: 1 + (id % 4) }));
const Row = memo(({ id, lines }: (typeof rows)[number]) => (
  <View testID="row" style={styles.row}>
    <Text>{Array.from({ length: lines + 2 }, (_, line) => `Row ${id}, line ${line}`).join('\n')}</Text>
  </View>
));

/** 5,000 rows of different heights, for `longList.mjs` to scroll. */
export default function LongList() {
  return (
    <View style={styles.screen}>
      <CustomFlatList
        data={rows}
        renderItem={({ item }) => <Row {...item} />}
        keyExtractor={({ id }) => String(id)}
        canLoadMore={false}
        refreshing={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { height: 844 },
  row: { padding: 12, marginBottom: 8, backgroundColor: '#cdf2f9' },
});
