// Starts commands for the other scripts. Node runs the file of each command, because Windows finds commands by name
// only through a shell.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const quiet = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', SENTRYCLI_SKIP_DOWNLOAD: '1' };

/** The folders in which the system looks for commands. */
export const commandFolders = (process.env.PATH ?? '').split(delimiter);

const FILES = {
  npm: process.env.npm_execpath ?? commandFolders.map((folder) => join(folder, 'npm')).find(existsSync),
  expo: 'node_modules/expo/bin/cli',
  jest: 'node_modules/jest/bin/jest.js',
  tsx: 'node_modules/tsx/dist/cli.mjs',
  build: 'scripts/build.mjs',
};

export const start = ([name, ...args], options) => spawn(process.execPath, [FILES[name], ...args], options);

/** Tells the developer what to do, and ends the script. */
export function giveUp(sentence) {
  console.error(sentence);
  process.exit(1);
}

/** Runs a command that reports its own errors. If it fails, the script ends, too. */
export async function run(command, env = {}) {
  const child = start(command, { stdio: 'inherit', env: { ...quiet, ...env } });
  // After Ctrl-C npm would go on for minutes, removing what it has installed, and disturb the next start.
  process.once('exit', () => child.kill('SIGKILL'));
  const [status] = await once(child, 'close');
  if (status !== 0) process.exit(status ?? 1);
}

/** Runs a command, and answers how it ended and what it has said. */
async function listenTo(command, env = {}) {
  const child = start(command, { stdio: ['ignore', 'pipe', 'pipe'], env: { ...quiet, ...env } });
  const said = [];
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => said.push(text));
  const [status] = await once(child, 'close');
  return { isDone: status === 0, said: Buffer.concat(said) };
}

/** Runs a command that talks a lot, and shows what it said only when it fails. */
export async function runQuietly(command, env) {
  const { isDone, said } = await listenTo(command, env);
  if (!isDone) giveUp(String(said));
}

/** Runs commands side by side; what each of them says is shown when it has ended. */
export async function runTogether(...commands) {
  const running = commands.map(async (command) => {
    const { isDone, said } = await listenTo(command);
    process.stdout.write(said);
    return isDone;
  });
  if ((await Promise.all(running)).includes(false)) process.exit(1);
}
