// Phones draw an SVG file as a still picture. So the moving ones are drawn here as SVG, and this script makes WebP files
// of them: `node scripts/movingPictures/draw.mjs`, with `img2webp` of the Debian package `webp`.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { findBrowser } from '../browser.mjs';

/** Icons get their colours here: phones cannot tint a moving picture. */
const BY_MODE = { Light: '#595959', Dark: 'rgba(255,255,255,.6)' };
const SCALE = 3;

/** What is drawn, where it goes, how long one round takes and in how many steps. */
const pictures = [
  { name: 'voicePlaying', to: 'chat', length: 1200, steps: 3, colours: BY_MODE },
  { name: 'dots', to: 'chat', length: 1200, steps: 12, colours: BY_MODE },
  { name: 'recording', to: 'chat', length: 900, steps: 15 },
  // It shows on pages that are read, so it dances only when it comes into sight.
  { name: 'playingBars', to: 'video', length: 900, steps: 15, rounds: 4, colours: { Blue: '#07BFE3', White: '#fff' } },
  { name: 'storeSparkle', to: 'points', length: 1800, steps: 18 },
  { name: 'boxFilling', to: 'medicine', length: 1000, steps: 20 },
];

const folder = mkdtempSync(join(tmpdir(), 'pictures-'));
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({ deviceScaleFactor: SCALE });

for (const { name, to, length, steps, rounds = 0, colours = { '': '#000' } } of pictures) {
  const drawn = readFileSync(new URL(`${name}.svg`, import.meta.url), 'utf8');
  for (const [ending, colour] of Object.entries(colours)) {
    await page.setContent(`<body style="margin:0">${drawn.replaceAll('#000', colour)}`);
    const picture = page.locator('svg');
    const frames = [];
    for (let step = 0; step < steps; step++) {
      await picture.evaluate(
        (svg, time) => {
          svg.style.display = 'block';
          svg.pauseAnimations();
          svg.setCurrentTime(time);
        },
        (step * length) / steps / 1000,
      );
      const path = join(folder, `${step}.png`);
      await picture.screenshot({ path, omitBackground: true });
      frames.push('-d', String(Math.round(length / steps)), path);
    }
    const file = `app/theme/pictures/${to}/${name}${ending}.webp`;
    execFileSync('img2webp', ['-loop', String(rounds), '-min_size', '-lossless', '-m', '6', ...frames, '-o', file]);
    console.log(file, statSync(file).size);
  }
}
await browser.close();
rmSync(folder, { recursive: true });
