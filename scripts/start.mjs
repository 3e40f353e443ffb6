import { buildForBrowser, install, run } from './preparation.mjs';

install();
buildForBrowser();
run('npx', ['tsx', 'devserver/main.ts']);
