import './withoutSettings.mjs';
import { readdirSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { run } from 'node:test';
import { spec } from 'node:test/reporters';
import { ensureBrowser } from './browser.mjs';
import { runTogether } from './commands.mjs';
import { install } from './preparation.mjs';

ensureBrowser();
await install();
const parts = Math.max(2, Math.floor(availableParallelism() * 0.75));
// Each part is a process of its own. Workers of jest's are slow to end on a busy machine, and it then warns of them.
const unitTests = Array.from({ length: parts }, (_, part) => ['jest', '--runInBand', `--shard=${part + 1}/${parts}`]);
await runTogether(['npm', 'run', 'check'], ['build'], ...unitTests);

// The longest files start first, so that none of them is left running alone at the end.
const journeys = readdirSync('e2e')
  .filter((file) => file.endsWith('.test.ts'))
  .map((file) => `e2e/${file}`)
  .sort((one, other) => statSync(other).size - statSync(one).size);
process.env.NODE_OPTIONS = '--import tsx';
run({ files: journeys, concurrency: parts, timeout: 600_000 })
  .on('test:fail', () => (process.exitCode = 1))
  .compose(spec)
  .pipe(process.stdout);
