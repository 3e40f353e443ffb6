/*
 * Tests the lint rule `scenes/later` on a text that is linted but never run. The lines that the
 * rule reports have to be those that end in `// later`, so both a missed line and a needless
 * report fail.
 */
import { linesNamed } from './markedLines';

/** What runs later is marked. */
const fixture = `
  const press = () => openScene('plans');
  const send = async () => {
    await answer();
    popToScene('chat'); // later
    scene.returnTo('chat');
    ask({ onYes: () => openScene('plans') });
  };
  function* worker() {
    popScene(); // later
  }
  useEffect(() => replaceScene('report')); // later
  useEffect(() => () => stop());
  answer().then(goBack, showError); // later
  answer().then(() => ActionSheet.hide()); // later
  setTimeout(ActionSheet.hide, 300); // later
  const choose = () => ActionSheet.hideWithCallback(() => openScene('plans'));
  window.navigate('plans');

  const leave = () => popScene();
  const finish = useCallback(() => leave(), []);
  const save = async () => {
    await answer();
    finish(); // later
  };
  useEffect(leave, []); // later
  const { close } = shownScene();
  const noteHere = () => shownScene().close;
  const publish = async () => {
    const goOn = noteHere();
    await answer();
    goOn();
    close();
  };
`;

test('what runs later may not move the scene that is shown by then', () => {
  // `finish()` is marked although it moves nothing itself: it calls `leave`, which calls
  // `popScene`. Two reports on one line would fail, too, as each adds its number.
  const { named, marked } = linesNamed('scenes/later', fixture, 'later');
  expect(named).toEqual(marked);
});
