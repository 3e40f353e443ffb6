import { Text, useWindowDimensions, View } from 'react-native';
import type { CollapseScene } from '../../../app/components/CollapseScrollTabView/collapseScene';
import { HFlatList } from '../../../app/components/CollapseScrollTabView/HFlatList';
import { TabView } from '../../../app/components/CollapseScrollTabView/TabView';
import { LIST_PAGE_STATUS } from '../../../app/services/constants/lists';
import { createStyles } from '../../../app/theme/styleSheet';

const Rows = ({ count, ...scene }: CollapseScene & { count: number }) => (
  <HFlatList
    {...scene}
    data={Array.from({ length: count }, (_, index) => `Post ${index + 1}`)}
    status={LIST_PAGE_STATUS.FINISH}
    renderItem={({ item }) => <Text style={styles.row}>{item as string}</Text>}
  />
);

export default function CollapsingHeader() {
  const { height } = useWindowDimensions();
  return (
    <View style={{ height }}>
      <TabView
        tabs={['Hot', 'New']}
        averageTab={false}
        makeHeaderHeight={() => 194}
        frozeTop={64}
        renderScrollHeader={() => (
          <View testID="header" style={styles.header}>
            <Text style={styles.title}>Anaesthesia and pain</Text>
          </View>
        )}
        renderScene={(scene) => <Rows {...scene} count={scene.index ? 3 : 60} />}
      />
    </View>
  );
}

const styles = createStyles({
  header: { flex: 1, justifyContent: 'flex-end', padding: 16, backgroundColor: '$themeColor' },
  title: { fontSize: 20, color: '$fontColor6' },
  row: { padding: 16, borderBottomWidth: 0.5, borderBottomColor: '$borderColor', color: '$fontColor' },
});
