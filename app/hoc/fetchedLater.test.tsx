import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { fetchedLater } from './fetchedLater';

const Page = ({ name }: { name: string }) => <Text>{name}</Text>;

test('a page is there as soon as its code is, and at once the next time', async () => {
  let arrive = () => {};
  const load = jest.fn(
    () => new Promise<{ default: typeof Page }>((resolve) => (arrive = () => resolve({ default: Page }))),
  );
  const Later = fetchedLater(load);
  const page = (name: string) => <Later name={name} fallback={<Text>Loading</Text>} />;
  render(page('First'));
  screen.getByText('Loading');
  await act(async () => arrive());
  screen.getByText('First');
  render(page('Second'));
  screen.getByText('Second');
  expect(load).toHaveBeenCalledTimes(1);
});
