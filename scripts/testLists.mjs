// Phones draw their long lists with another list view than browsers. Here a browser runs both.
import { buildForBrowser, ensureChromium, run } from './preparation.mjs';

const JOURNEYS = ['bookmarks', 'homeFeed', 'lists', 'nonsense', 'patients', 'people', 'shell'];
const PHONE_LISTS = { PHONE_LISTS: '1' };

const CHROMIUM = ensureChromium();
for (const [folder, settings] of [
  ['dist', {}],
  ['build/phoneLists', PHONE_LISTS],
]) {
  buildForBrowser(folder, settings);
  const files = JOURNEYS.map((name) => `e2e/${name}.test.ts`);
  run('npx', ['tsx', '--test', '--test-concurrency=3', ...files], { CHROMIUM, APP_FOLDER: folder, ...settings });
}
