/*
 * Sets limits to the script that the web build loads, compressed here with gzip so that the
 * numbers don't depend on how the server sends it. One test measures what a real start fetches,
 * the other reads a built file from the disk, so the build must exist beforehand.
 */
import assert from 'node:assert/strict';
import { it } from 'node:test';
import { gzipSync } from 'node:zlib';
import { readdirSync, readFileSync } from 'node:fs';
import { journeyServer, Phone } from './application';

/** In KB, compressed. */
const LARGEST_FIRST_LOAD = 390;
const LARGEST_SHARED_FILE = 180;

const server = journeyServer();

it('loads little script before the first screen, however many scenes there are', async () => {
  const loading: Promise<[path: string, size: number]>[] = [];
  const { page } = await Phone.open(server, undefined, (opened) =>
    opened.on('response', (response) => {
      // Pictures, styles and data don't count towards the limit.
      if (response.request().resourceType() !== 'script') return;
      const size = response.body().then((body) => gzipSync(body).length / 1024);
      // A response that is still loading when the window closes was not needed for the start.
      size.catch(() => undefined);
      loading.push(size.then((size) => [new URL(response.url()).pathname, size]));
    }),
  );
  await page.getByTestId('login_input').waitFor();
  await page.waitForLoadState('networkidle');
  // As a map by path, a file that was fetched twice is counted once.
  const loaded = new Map(await Promise.all(loading));
  const total = [...loaded.values()].reduce((sum, size) => sum + size, 0);
  console.log(`First load: ${Math.round(total)} KB of script, compressed`);
  // A total of zero would mean that the listener heard nothing, so it fails as well. On failure
  // the message lists each file with its size.
  assert.ok(
    total > 0 && total <= LARGEST_FIRST_LOAD,
    [...loaded].map(([path, size]) => `${Math.round(size)} ${path}`).join('\n'),
  );
});

it('keeps the file small that the later scenes share', () => {
  // The slash at the end matters: without it, the file name below would replace the last folder
  // instead of being looked up in it.
  const folder = new URL('../dist/_expo/static/js/web/', import.meta.url);
  const shared = readdirSync(folder).filter((name) => name.startsWith('__common'));
  // With a second shared file, measuring the first alone would prove nothing.
  assert.equal(shared.length, 1);
  const size = gzipSync(readFileSync(new URL(shared[0], folder))).length / 1024;
  console.log(`Shared by later scenes: ${Math.round(size)} KB of script, compressed`);
  assert.ok(size <= LARGEST_SHARED_FILE);
});
