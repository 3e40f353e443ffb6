import { linesNamed } from './markedLines';

/** What would keep the old colours is marked. */
const fixture = `
  const Title = memo(function Title() { // kept
    return <Text style={styles.title} />;
  });
  const Box = () => <View style={[styles.wide, styles.box]} />;
  const Frame = () => <Box />;
  const Card = memo(() => <Frame />); // kept
  function Row() {
    return rows.map(() => <View style={styles.box} />);
  }
  export const List = memo(Row); // kept

  const Followed = memo(function Followed() {
    useTheme();
    return <Box />;
  });
  const Handed = memo(withConsumerComponent(() => <Box />));
  const Plain = memo(() => <View style={styles.wide} />);
  const Page = memo(() => <Followed />);
  const Asking = () => (useTheme(), <Box />);
  const Above = memo(() => <Asking />);
  const styles = createStyles({ title: { color: '$fontColor' }, box: { padding: 4, borderColor: '$grid' }, wide: { flex: 1 } });
`;

test('what is drawn for its own reasons alone has to ask for the mode whose colours it shows', () => {
  const { named, marked } = linesNamed('theme/followed', fixture, 'kept');
  expect(named).toEqual(marked);
});
