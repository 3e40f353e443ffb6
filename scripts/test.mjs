import { readdirSync } from 'node:fs';
import { buildForBrowser, ensureChromium, install, run } from './preparation.mjs';

install();
const chromium = ensureChromium();
run('npm', ['run', 'check']);
run('npx', ['jest']);
buildForBrowser();
const journeys = readdirSync('e2e').filter((file) => file.endsWith('.test.ts'));
run('npx', ['tsx', '--test', '--test-concurrency=3', ...journeys.map((file) => `e2e/${file}`)], { CHROMIUM: chromium });
