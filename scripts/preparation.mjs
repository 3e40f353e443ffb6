// What the other scripts need before they can do their work, on a fresh clone too.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { giveUp, run, runQuietly } from './commands.mjs';
import { publicSettings, readsSettingFiles } from './publicSettings.mjs';
import { splitSharedModules } from './sharedModules.mjs';

if (!process.features.require_module)
  giveUp(`Halvora needs Node 20.19.4, 22.13 or a newer one, and this is ${process.version}.`);

const hashOf = (files, settings) => {
  const hash = createHash('sha256').update(settings);
  for (const file of files) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
};

const filesIn = (path) =>
  statSync(path).isDirectory() ? readdirSync(path).flatMap((name) => filesIn(join(path, name))) : [path];

/** Is written every second while somebody installs or builds here. */
const AT_WORK = '.expo/at-work';

/** A process that was killed leaves its file behind. */
const isAtWork = () => Date.now() - (statSync(AT_WORK, { throwIfNoEntry: false })?.mtimeMs ?? 0) < 20_000;

/** Does the work once nobody else installs or builds here, and keeps others waiting meanwhile. */
async function inTurn(work) {
  mkdirSync('.expo', { recursive: true });
  for (let isTold = false; isAtWork(); isTold = true) {
    if (!isTold) console.log('Waiting for another command that prepares the same …');
    await setTimeout(500);
  }
  const markAtWork = () => writeFileSync(AT_WORK, '');
  markAtWork();
  const marking = setInterval(markAtWork, 1000);
  const end = () => {
    clearInterval(marking);
    rmSync(AT_WORK, { force: true });
  };
  process.once('exit', end);
  process.once('SIGINT', () => process.exit(130));
  await work();
  process.off('exit', end);
  end();
}

/** Does the work unless it was done already for the same files and settings. */
async function once(mark, files, isThere, work, settings = '') {
  const hash = hashOf(files, settings);
  const isDone = () => isThere() && existsSync(mark) && readFileSync(mark, 'utf8') === hash;
  if (isDone()) return;
  await inTurn(async () => {
    if (isDone()) return;
    rmSync(mark, { force: true });
    await work();
    writeFileSync(mark, hash);
  });
}

/** npm's own list of what is installed. */
const WRITTEN_LAST = 'node_modules/.package-lock.json';

/** Installs what the lock file names, and after a pull only what is new in it. */
export async function install() {
  await once(
    'node_modules/.installed-for',
    ['package-lock.json'],
    () => existsSync('node_modules'),
    async () => {
      console.log('Installing what the project needs, which takes some minutes the first time …');
      // What is left of an installation that was interrupted has to go: npm would take it for whole.
      const isComplete = existsSync(WRITTEN_LAST);
      rmSync(WRITTEN_LAST, { force: true });
      await run(['npm', isComplete ? 'install' : 'ci', '--loglevel=error']);
    },
  );
}

const SOURCES = [
  'app',
  'public',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'scripts/sharedModules.mjs',
];

/** The browser version of the application. The bundler knows the settings (`metro.config.js`). */
export async function buildForBrowser(
  folder = 'dist',
  settings = {},
  command = ['expo', 'export', '--platform', 'web', '--output-dir', folder],
) {
  await install();
  const settingFiles = readsSettingFiles ? readdirSync('.').filter((name) => name.startsWith('.env')) : [];
  const files = [...SOURCES, ...settingFiles].flatMap(filesIn).filter((file) => !/\.test\.tsx?$/.test(file));
  await once(
    join('.expo', `browser-build-${basename(folder)}`),
    files,
    () => existsSync(join(folder, 'index.html')),
    async () => {
      console.log('Building the browser version, which takes about a minute …');
      await runQuietly(command, settings);
      splitSharedModules(folder);
    },
    publicSettings({ ...process.env, ...settings }),
  );
}
