import { Profiler, useState } from 'react';
import { Text, View } from 'react-native';
import { flushSync } from 'react-dom';
import { Provider } from 'react-redux';
import { FeedCardItem } from '../../../app/components/FeedCard/FeedCardItem';
import { FeedCardBottom } from '../../../app/components/FeedCard/FeedCardBottom';
import { FeedUser } from '../../../app/components/FeedCard/FeedUser';
import { BasicCard } from '../../../app/components/FeedCard/BasicCard';
import { rows, store } from './FeedCards';

const kinds = rows.slice(0, 13);
const twenty = Array.from({ length: 20 }, (_, at) => ({ ...kinds[at % kinds.length].item, FeedItemId: `t${at}` }));
const ways: Record<string, (item: any, at: number) => any> = {
  all: (item, at) => <FeedCardItem key={at} item={item} index={at} language="en" />,
  bottom: (item, at) => <FeedCardBottom key={at} data={item} language="en" />,
  user: (item, at) => <FeedUser key={at} data={item.Creator} language="en" onPressRight={() => 0} />,
  body: (item, at) => <BasicCard key={at} data={item} language="en" />,
};
export default function TmpCardCost() {
  const [way, setWay] = useState('');
  return (
    <Provider store={store}>
      <View>
        {Object.keys(ways).concat('none').map((name) => (
          <Text
            key={name}
            testID={name}
            onPress={() => {
              const start = performance.now();
              flushSync(() => setWay(name));
              const script = performance.now() - start;
              document.body.offsetHeight;
              const layout = performance.now() - start;
              requestAnimationFrame(() => setTimeout(() => console.log('COST', name, Math.round(script), Math.round(layout), Math.round(performance.now() - start), document.querySelectorAll('*').length)));
            }}
          >
            {name}
          </Text>
        ))}
        <Profiler id="x" onRender={() => undefined}>
          {ways[way] && twenty.map(ways[way])}
        </Profiler>
      </View>
    </Provider>
  );
}
