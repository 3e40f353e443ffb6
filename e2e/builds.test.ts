import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { it } from 'node:test';
import { buildForBrowser } from '../scripts/preparation.mjs';

/** Stands for the whole application, which takes longer to build: the module that names the server. */
const FOLDER = 'build/server';
const BUNDLE = `${FOLDER}/index.html`;
const COMMAND = `expo export:embed --platform web --dev false --entry-file app/services/config.ts --bundle-output ${BUNDLE}`;

it('talks to the server that the settings name, whatever was built before', async () => {
  for (const server of ['https://first.example', 'https://second.example']) {
    await buildForBrowser(FOLDER, { EXPO_PUBLIC_HOST_URL: server }, COMMAND.split(' '));
    assert.ok(readFileSync(BUNDLE, 'utf8').includes(server));
  }
});
