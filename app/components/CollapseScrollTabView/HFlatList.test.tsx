import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { HFlatList } from './HFlatList';

type Drawn = string | { children?: Drawn[] | null } | null;
const textsIn = (view: Drawn): string[] =>
  typeof view === 'string' ? [view] : (view?.children ?? []).flatMap((part) => textsIn(part));

test('a record that two pages have brought leaves no row behind when it goes', () => {
  const list = (rows: string[]) => (
    <HFlatList data={rows} keyExtractor={(row) => row} renderItem={({ item }) => <Text>{item}</Text>} />
  );
  const { rerender } = render(list(['new', 'old', 'old']));
  rerender(list(['newer']));
  expect(textsIn(screen.toJSON() as Drawn)).toEqual(['newer']);
});
