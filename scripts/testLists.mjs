// Phones draw their long lists with another list view than browsers. Here a browser runs both.
import './withoutSettings.mjs';
import { ensureBrowser } from './browser.mjs';
import { run } from './commands.mjs';
import { buildForBrowser } from './preparation.mjs';

const JOURNEYS = ['bookmarks', 'homeFeed', 'lists', 'nonsense', 'patients', 'people', 'shell'];
const PHONE_LISTS = { PHONE_LISTS: '1' };

ensureBrowser();
for (const [folder, settings] of [
  ['dist', {}],
  ['build/phoneLists', PHONE_LISTS],
]) {
  await buildForBrowser(folder, settings);
  const files = JOURNEYS.map((name) => `e2e/${name}.test.ts`);
  await run(['tsx', '--test', '--test-concurrency=3', ...files], { APP_FOLDER: folder, ...settings });
}
