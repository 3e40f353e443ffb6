import { Text, View } from 'react-native';
import { SwipeableRow } from '../../../app/components/SwipeComponent/SwipeableRow';
import { SwipeHiddenCard } from '../../../app/components/SwipeComponent/SwipeHiddenCard';
import { SwipeRow } from '../../../app/components/SwipeComponent/SwipeRow';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

export default function SwipeRows() {
  return (
    <Shown as="rows to swipe to the left; the third stays shut">
      {['Lin', 'Chen', 'Park'].map((name, index) => (
        <SwipeRow
          key={name}
          data={{ UserId: name }}
          swipeBtnText="Delete"
          leftSwipeFilter={() => index === 2}
          onSwipeBtnPress={(row, { UserId }) => {
            console.log(`delete ${UserId}`);
            row.closeRow();
          }}
          onRowOpen={(_, id) => console.log(`opened ${id}`)}
          onRowClose={(id) => console.log(`closed ${id}`)}
        >
          <Text testID={`row_${index}`} style={styles.row} onPress={() => console.log(`pressed ${name}`)}>
            {name}
          </Text>
        </SwipeRow>
      ))}
      <SwipeableRow
        openWidth={75}
        disableRightSwipe
        hidden={() => <SwipeHiddenCard onPress={() => console.log('delete')} />}
      >
        <View style={styles.card}>
          <Text testID="row_3" style={styles.row}>
            Institution member
          </Text>
        </View>
      </SwipeableRow>
    </Shown>
  );
}

const styles = createStyles({
  row: { flex: 1, padding: 20, color: '$fontColor' },
  card: { backgroundColor: '$backgroundThirdColor' },
});
