// What the other scripts need before they can do their work, on a fresh clone too.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { basename, delimiter, join } from 'node:path';
import { splitSharedModules } from './sharedModules.mjs';

const quiet = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', SENTRYCLI_SKIP_DOWNLOAD: '1' };

/** Runs a command that tells itself what went wrong, and ends with it when it fails. */
export function run(command, args, env = {}) {
  const { status, error } = spawnSync(command, args, { stdio: 'inherit', env: { ...quiet, ...env } });
  if (error) throw error;
  if (status !== 0) process.exit(status ?? 1);
}

/** Runs commands side by side; what each of them says is shown when it has ended. */
export async function runTogether(...commands) {
  const running = commands.map(async ([command, ...args]) => {
    const child = spawn(command, args, { stdio: ['ignore', 'pipe', 'pipe'], env: quiet });
    const said = [];
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => said.push(text));
    const status = await new Promise((resolve) => child.once('close', resolve));
    process.stdout.write(Buffer.concat(said));
    return status;
  });
  const statuses = await Promise.all(running);
  if (statuses.some((status) => status !== 0)) process.exit(1);
}

/** Runs a command that talks a lot, and shows what it said only when it fails. */
function runQuietly(command, args, env) {
  const options = { env: { ...quiet, ...env }, maxBuffer: 2 ** 28 };
  const { status, error, stdout, stderr } = spawnSync(command, args, options);
  if (error) throw error;
  if (status === 0) return;
  process.stderr.write(Buffer.concat([stdout, stderr]));
  process.exit(status ?? 1);
}

const hashOf = (files) => {
  const hash = createHash('sha256');
  for (const file of files) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
};

const filesIn = (path) =>
  statSync(path).isDirectory() ? readdirSync(path).flatMap((name) => filesIn(join(path, name))) : [path];

/** Does the work unless it was done already for the same files. */
function once(mark, files, isDone, work) {
  const hash = hashOf(files);
  if (isDone() && existsSync(mark) && readFileSync(mark, 'utf8') === hash) return;
  work();
  writeFileSync(mark, hash);
}

/** Installs what the lock file names, and after a pull only what is new in it. */
export const install = () =>
  once(
    'node_modules/.installed-for',
    ['package-lock.json'],
    () => existsSync('node_modules'),
    () => {
      console.log('Installing what the project needs …');
      run('npm', [existsSync('node_modules') ? 'install' : 'ci', '--silent']);
    },
  );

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
export function buildForBrowser(folder = 'dist', settings = {}) {
  install();
  const files = SOURCES.flatMap(filesIn).filter((file) => !/\.test\.tsx?$/.test(file));
  mkdirSync('.expo', { recursive: true });
  once(
    join('.expo', `browser-build-${basename(folder)}`),
    files,
    () => existsSync(join(folder, 'index.html')),
    () => {
      console.log('Building the browser version, which takes about a minute …');
      runQuietly('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder], settings);
      splitSharedModules(folder);
    },
  );
}

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const findChromium = () =>
  process.env.CHROMIUM ??
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)))
    .find((path) => existsSync(path));

/** A browser for the journeys: the one that is there, else Debian's. */
export function ensureChromium() {
  const found = findChromium();
  if (found) return found;
  console.log('Installing Chromium for the journeys …');
  const root = process.getuid?.() === 0 ? [] : ['sudo'];
  const apt = (...args) => {
    const [command, ...rest] = [...root, 'apt-get', '--quiet', ...args];
    run(command, rest);
  };
  apt('update');
  apt('install', '-y', '--no-install-recommends', 'chromium', 'fonts-noto-cjk');
  const installed = findChromium();
  if (!installed) throw new Error('Please install Chromium, or name its path in the setting CHROMIUM.');
  return installed;
}
