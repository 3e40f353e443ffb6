import { useState } from 'react';
import { Text, View } from 'react-native';
import { OpportunityListTab } from '../../../app/components/Control/OpportunityListTab';
import { ScrollableTabBarView } from '../../../app/components/ScrollableTabView/ScrollableTabBarView';
import { TabBar } from '../../../app/components/ScrollableTabView/TabBar';
import { type TabPageProps, TabViewNavbar } from '../../../app/components/ScrollableTabView/TabViewNavbar';
import { SegmentedControlTab } from '../../../app/components/SegmentedControl/SegmentedControlTab';
import { useLanguage } from '../../../app/context/useLanguage';
import { Shown } from '../Shown';

const Page = ({ tabLabel, data }: TabPageProps<string>) => (
  <View style={{ flex: 1, backgroundColor: data }}>
    <Text style={{ color: 'gray' }}>{`page ${tabLabel}`}</Text>
  </View>
);
const types = [
  { key: 'chats', title: 'Messages', component: Page, data: 'rgba(7, 191, 227, 0.2)' },
  {
    key: 'notices',
    title: 'Notices',
    component: Page,
    data: 'rgba(255, 186, 21, 0.2)',
    hasAlert: true,
    testID: 'notices',
  },
];
const three = ['Posts', 'Comments', 'Likes'].map((title) => ({ key: title, title, component: Page, data: 'gray' }));
const months = ['January', 'February', 'March', 'April', 'May', 'June', 'July', 'August', 'September'].map(
  (en, index) => ({
    kqvId: en,
    Title: { en, zh: `${index + 1}月` },
  }),
);

export default function Tabs() {
  const language = useLanguage();
  const [selected, setSelected] = useState(0);
  const [several, setSeveral] = useState([0, 2]);
  return (
    <>
      <Shown as="pages with their tabs in the bar">
        <View style={{ height: 160 }}>
          <TabViewNavbar types={types} language={language} onTabChange={(page) => console.log(`page ${page}`)} />
        </View>
      </Shown>
      <Shown as="three of them; without the bar">
        <View style={{ height: 70 }}>
          <TabViewNavbar types={three} language={language} />
        </View>
        <View style={{ height: 70 }}>
          <TabViewNavbar hiddenCommonNav types={three} language={language} initialPage={1} />
        </View>
      </Shown>
      <Shown as="plain tabs">
        <TabBar tabs={['Hot', 'New', 'Followed']} onChangeTab={(index) => console.log(`tab ${index}`)} />
      </Shown>
      <Shown as="scrolling tabs">
        <ScrollableTabBarView data={months} language={language} initialPage={5} activeTextColor="#07BFE3" />
      </Shown>
      <Shown as="flat segments">
        <OpportunityListTab
          values={['Pending', 'Accepted', 'A very long one indeed', 'Closed']}
          badges={[3, 0, 120, true]}
          selectedIndex={selected}
          onTabPress={setSelected}
        />
      </Shown>
      <Shown as="segments: one, several, disabled">
        <SegmentedControlTab selectedIndex={selected} onTabPress={setSelected} />
        <SegmentedControlTab
          multiple
          selectedIndices={several}
          onTabPress={(index) =>
            setSeveral((held) => (held.includes(index) ? held.filter((each) => each !== index) : [...held, index]))
          }
        />
        <SegmentedControlTab enabled={false} badges={[7]} />
      </Shown>
    </>
  );
}
