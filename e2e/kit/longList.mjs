// Scrolls the 5,000 rows of the page LongList and fails when they leave a gap or too many are mounted:
//   node e2e/kit/look.mjs LongList --serve      prints an address
//   node e2e/kit/longList.mjs http://127.0.0.1:…
import { chromium } from 'playwright-core';

const MOST_ROWS = 70;
const GAP_BETWEEN_ROWS = 8;
/** The heading of the page, or the footer of the list, which fast fingers see before further rows are mounted. */
const NOT_A_ROW = 50;

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const tab = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });
const protocol = await tab.context().newCDPSession(tab);
await protocol.send('Emulation.setCPUThrottlingRate', { rate: 4 });
await tab.goto(`${process.argv[2]}/#LongList`);
await tab.getByTestId('row').first().waitFor();
await tab.waitForTimeout(1000);

// Looks at every frame: how many rows there are, and how much of the window none of them covers.
await tab.evaluate((gap) => {
  window.seen = { frames: 0, rows: 0, blank: 0, reached: 0 };
  const look = () => {
    const rows = [...document.querySelectorAll('[data-testid=row]')];
    const covered = rows.reduce((sum, row) => {
      const { top, bottom } = row.getBoundingClientRect();
      return sum + Math.max(0, Math.min(bottom + gap, innerHeight) - Math.max(top, 0));
    }, 0);
    window.seen.frames++;
    window.seen.rows = Math.max(window.seen.rows, rows.length);
    window.seen.blank = Math.max(window.seen.blank, Math.round(innerHeight - covered));
    window.seen.reached = Number(rows.at(-1).textContent.match(/\d+/)[0]);
    requestAnimationFrame(look);
  };
  look();
}, GAP_BETWEEN_ROWS);

await tab.mouse.move(200, 400);
for (let turn = 0; turn < 200; turn++) {
  await tab.mouse.wheel(0, 150);
  await tab.waitForTimeout(16);
}
for (let fling = 0; fling < 10; fling++) {
  await protocol.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 200, y: 700 }] });
  for (let y = 650; y >= 200; y -= 50) {
    await protocol.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: 200, y }] });
    await tab.waitForTimeout(8);
  }
  await protocol.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await tab.waitForTimeout(400);
}
const seen = await tab.evaluate(() => window.seen);
console.log(seen);
await browser.close();
if (seen.rows > MOST_ROWS || seen.blank > NOT_A_ROW) process.exit(1);
