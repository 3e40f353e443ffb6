// Bundles pages of the kit and takes their pictures: node e2e/kit/look.mjs Buttons Dialogs --language zh --out /tmp/shots
import { execFileSync } from 'node:child_process';
import { createReadStream, existsSync, mkdirSync, readdirSync } from 'node:fs';
import { createServer } from 'node:http';
import path from 'node:path';
import { parseArgs, promisify } from 'node:util';
import { chromium } from 'playwright-core';
import { findBrowser } from '../../scripts/browser.mjs';

const here = import.meta.dirname ?? path.dirname(new URL(import.meta.url).pathname);
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    language: { type: 'string', default: 'en' },
    out: { type: 'string', default: path.join(here, '.expo', 'shots') },
    width: { type: 'string', default: '390' },
    /** A test id to click before the picture is taken; several are clicked in turn. */
    click: { type: 'string', multiple: true, default: [] },
    /** Takes the whole length of the page, not only what fits on the screen. */
    full: { type: 'boolean', default: false },
    /** Serves the bundle until it is stopped, in place of taking pictures. */
    serve: { type: 'boolean', default: false },
  },
});
const width = Number(values.width);
const pages = positionals.length
  ? positionals
  : readdirSync(path.join(here, 'pages')).map((file) => path.parse(file).name);
const bundle = path.join(here, '.expo', pages.join('-').slice(0, 200));

try {
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', bundle], {
    cwd: here,
    env: { ...process.env, KIT_PAGES: pages.join(','), EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
    stdio: ['ignore', 'pipe', 'inherit'],
    encoding: 'utf8',
  });
} catch (error) {
  console.error(error.stdout);
  process.exit(1);
}

const TYPES = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
};
const server = createServer((request, response) => {
  const file = path.join(bundle, path.normalize(decodeURIComponent(new URL(request.url, 'http://kit').pathname)));
  const served = existsSync(file) && path.extname(file) ? file : path.join(bundle, 'index.html');
  response.setHeader('Content-Type', TYPES[path.extname(served)] ?? 'application/octet-stream');
  createReadStream(served).pipe(response);
});
await promisify(server.listen.bind(server))(0, '127.0.0.1');
const address = `http://127.0.0.1:${server.address().port}`;

if (values.serve) {
  console.log(address);
} else {
  mkdirSync(values.out, { recursive: true });
  const browser = await chromium.launch({ executablePath: findBrowser() });
  for (const page of pages) {
    for (const theme of ['light', 'dark']) {
      const tab = await browser.newPage({ viewport: { width, height: 844 }, colorScheme: theme });
      tab.on('console', (message) => console.log(`${page} ${theme}: ${message.text()}`));
      tab.on('pageerror', (error) => console.error(`${page} ${theme}: ${error.stack}`));
      await tab.goto(`${address}/?theme=${theme}&language=${values.language}#${page}`);
      if (
        !(await tab
          .getByTestId('kit_page')
          .waitFor({ timeout: 10_000 })
          .then(
            () => true,
            () => false,
          ))
      ) {
        console.error(`${page} ${theme} did not show`);
        process.exitCode = 1;
        await tab.close();
        continue;
      }
      if (values.full) {
        const height = await tab.getByTestId('kit_page').evaluate((view) => view.scrollHeight);
        await tab.setViewportSize({ width, height: Math.max(844, height) });
      }
      for (const id of values.click) await tab.getByTestId(id).click();
      await tab.waitForTimeout(500);
      const shot = path.join(values.out, `${[page, ...values.click, theme, values.language].join('-')}.png`);
      await tab.screenshot({ path: shot });
      console.log(shot);
      await tab.close();
    }
  }
  await browser.close();
  server.close();
}
