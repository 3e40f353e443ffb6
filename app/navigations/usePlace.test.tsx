import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Pager } from '../components/ScrollableTabView/Pager';
import { PlaceContext, usePlacedState } from './usePlace';

function List({ name }: { name: string }) {
  const [place, setPlace] = usePlacedState('list', 0);
  return <Text onPress={() => setPlace(place + 100)}>{`${name} at ${place}`}</Text>;
}

test('a visitor who signs in finds the list of each tab at its own place', () => {
  const noted = new Map<string, unknown>();
  const open = (isForVisitor: boolean) =>
    render(
      <PlaceContext value={{ isForVisitor, noted }}>
        <Pager page={0} onChangePage={() => undefined}>
          <List key="posts" name="Posts" />
          <List key="courses" name="Courses" />
        </Pager>
      </PlaceContext>,
    );
  open(true);
  fireEvent.press(screen.getByText('Posts at 0'));
  screen.unmount();
  open(false);
  expect(screen.getAllByText(/ at /).map(({ props }) => props.children)).toEqual(['Posts at 100', 'Courses at 0']);
});
