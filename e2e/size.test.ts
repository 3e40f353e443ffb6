import assert from 'node:assert/strict';
import { after, before, it } from 'node:test';
import { gzipSync } from 'node:zlib';
import { Phone, Server } from './application';

const LARGEST_FIRST_LOAD = 450;

const server = new Server();
before(() => server.start());
after(async () => {
  await Phone.closeAll();
  await server.remove();
});

it('loads little script before the first screen, however many scenes there are', async () => {
  const loaded = new Map<string, number>();
  const { page } = await Phone.open(server, undefined, (opened) =>
    opened.on('response', async (response) => {
      if (response.request().resourceType() !== 'script') return;
      loaded.set(new URL(response.url()).pathname, gzipSync(await response.body()).length / 1024);
    }),
  );
  await page.getByTestId('login_input').waitFor();
  await page.waitForLoadState('networkidle');
  const total = [...loaded.values()].reduce((sum, size) => sum + size, 0);
  console.log(`First load: ${Math.round(total)} KB of script, compressed`);
  assert.ok(
    total > 0 && total <= LARGEST_FIRST_LOAD,
    [...loaded].map(([path, size]) => `${Math.round(size)} ${path}`).join('\n'),
  );
});
