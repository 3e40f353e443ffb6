import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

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
  const folder = mkdtempSync(join(tmpdir(), 'lint-'));
  const [config, file] = [join(folder, 'config.json'), join(folder, 'screen.ts')];
  writeFileSync(
    config,
    JSON.stringify({
      jsPlugins: [resolve(__dirname, 'scenes.mjs')],
      categories: { correctness: 'off' },
      rules: { 'scenes/later': 'warn' },
    }),
  );
  writeFileSync(file, fixture);
  const found = execFileSync(resolve('node_modules/.bin/oxlint'), ['-c', config, '-f', 'unix', file], {
    encoding: 'utf8',
  });
  rmSync(folder, { recursive: true });

  const lines = [...found.matchAll(/screen\.ts:(\d+):/g)].map(([, line]) => Number(line));
  const marked = fixture.split('\n').flatMap((line, index) => (line.endsWith('// later') ? [index + 1] : []));
  expect(lines.sort((a, b) => a - b)).toEqual(marked);
});
