import { Text, View } from 'react-native';
import { SearchList } from '../../../app/components/Search/SearchList';
import { SearchResultList } from '../../../app/components/Search/SearchResultList';
import { SearchSelect } from '../../../app/components/Search/SearchSelect';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

interface Drug {
  kqvId: string;
}
const renderItem = ({ item }: { item: Drug }) => <Text style={styles.row}>{item.kqvId}</Text>;
const ChatSearch = SearchSelect((session: Drug) => <Text style={styles.row}>{session.kqvId}</Text>);

const findDrugs = async ({ st, skip, take }: { st: string; skip: number; take: number }) =>
  Array.from({ length: st.includes('none') ? 0 : take }, (_, at) => ({ kqvId: `${st || 'Everything'} ${skip + at}` }));

export default function Searches() {
  return (
    <>
      <Shown as="search list">
        <View style={styles.screen}>
          <SearchList requestApi={findDrugs} renderItem={renderItem} placeholderText="Enter drug name" />
        </View>
      </Shown>
      <Shown as="search while typing, nothing typed yet">
        <View style={styles.screen}>
          <ChatSearch searchType="ChatSession" onBtnPress={() => console.log('cancelled')} />
        </View>
      </Shown>
      <Shown as="nothing found">
        <View style={styles.screen}>
          <SearchResultList data={[]} renderItem={renderItem} />
        </View>
      </Shown>
    </>
  );
}

const styles = createStyles({
  screen: { height: 360 },
  row: { padding: 16, fontSize: 16, color: '$fontColor2', backgroundColor: '$backgroundThirdColor' },
});
