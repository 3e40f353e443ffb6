/*
 * Finds a browser for the journeys, or installs one where `apt-get` exists. A search comes first
 * and another follows the installation, so that only its result counts, and a failed installation
 * ends in the same advice as a missing `apt-get`.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { commandFolders, giveUp } from './commands.mjs';

const { CHROMIUM, ProgramFiles, 'ProgramFiles(x86)': olderPrograms, LOCALAPPDATA } = process.env;

/** Where the browsers lie that journeys run in: on Linux, macOS and Windows. */
const PLACES = [
  [commandFolders, ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge']],
  [
    ['/Applications'],
    ['Google Chrome', 'Chromium', 'Microsoft Edge'].map((name) => `${name}.app/Contents/MacOS/${name}`),
  ],
  [
    [ProgramFiles, olderPrograms, LOCALAPPDATA].filter(Boolean),
    ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'],
  ],
];

/**
 * A path in CHROMIUM wins without a check that it exists. Otherwise the first existing file
 * counts, with all names tried in one folder before the next folder.
 */
export const findBrowser = () =>
  CHROMIUM ??
  PLACES.flatMap(([folders, files]) => folders.flatMap((folder) => files.map((file) => join(folder, file)))).find(
    existsSync,
  );

/** Installs Debian's Chromium where there is no browser, and nobody has to be asked for a password. */
export function ensureBrowser() {
  if (findBrowser()) return;
  // Root needs no `sudo`; for others it fails instead of asking for a password.
  const root = process.getuid?.() === 0 ? [] : ['sudo', '--non-interactive'];
  const apt = (...args) => {
    const [command, ...rest] = [...root, 'apt-get', '--quiet', ...args];
    return spawnSync(command, rest, { stdio: 'inherit' }).status === 0;
  };
  if (commandFolders.some((folder) => existsSync(join(folder, 'apt-get')))) {
    console.log('Installing Chromium for the journeys …');
    if (apt('update')) apt('install', '-y', '--no-install-recommends', 'chromium', 'fonts-noto-cjk');
  }
  if (!findBrowser())
    giveUp(
      'The tests need a browser: please install Chrome, Edge or Chromium, or name its path in the setting CHROMIUM.',
    );
}
