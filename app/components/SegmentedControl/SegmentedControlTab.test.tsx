import { fireEvent, render, screen } from '@testing-library/react-native';
import { SegmentedControlTab } from './SegmentedControlTab';

const values = ['Pending', 'Accepted', 'Closed'];
const pressAll = () => values.forEach((_, index) => fireEvent.press(screen.getByTestId(`tab_item_${index}`)));

test.each([
  ['a press on the selected tab changes nothing', { selectedIndex: 1 }, [0, 2]],
  ['with several selected, each press counts', { multiple: true, selectedIndices: [1] }, [0, 1, 2]],
  ['a disabled control takes no press', { enabled: false }, []],
])('%s', (_, props, reported) => {
  const onTabPress = jest.fn();
  render(<SegmentedControlTab {...props} values={values} onTabPress={onTabPress} />);
  pressAll();
  expect(onTabPress.mock.calls.flat()).toEqual(reported);
});

test('counts above 99 are cut, and nothing stands for 0', () => {
  render(<SegmentedControlTab values={values} badges={[0, 99, 120]} />);
  expect(['0', '99', '99+'].map((text) => screen.queryAllByText(text).length)).toEqual([0, 1, 1]);
});
