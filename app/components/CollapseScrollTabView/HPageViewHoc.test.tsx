import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, ScrollView } from 'react-native';
import { HPageViewHoc } from './HPageViewHoc';

const Page = HPageViewHoc(ScrollView);

test.each([
  ['layout', 'contentSizeChange'],
  ['contentSizeChange', 'layout'],
])('a page with little in it that is first opened below a header pushed up shows after %s and %s', (...events) => {
  jest.useFakeTimers();
  const scene = { index: 1, isActive: true, frozeTop: 0, makeHeaderHeight: () => 200, currentOffset: () => 200 };
  render(<Page {...scene} testID="page" containerTrans={new Animated.Value(200)} addPage={() => () => {}} />);
  const page = screen.getByTestId('page');
  expect(page).toHaveStyle({ opacity: 0 });
  for (const event of events)
    fireEvent(page, event, ...(event === 'layout' ? [{ nativeEvent: { layout: { height: 500 } } }] : [360, 699.6]));
  act(() => jest.runAllTimers());
  expect(page).toHaveStyle({ opacity: 1 });
});
