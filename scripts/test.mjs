import { buildForBrowser, ensureChromium, install, run } from './preparation.mjs';

install();
const chromium = ensureChromium();
run('npm', ['run', 'check']);
run('npx', ['jest']);
buildForBrowser();
run('npx', ['tsx', '--test', 'e2e/**/*.test.ts'], { CHROMIUM: chromium });
