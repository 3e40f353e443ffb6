import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before } from 'node:test';
import {
  type Browser,
  type BrowserContext,
  chromium,
  type Locator,
  type Page,
  type Request,
  type Response,
  type Route,
} from 'playwright-core';
import { findBrowser } from '../scripts/browser.mjs';

// Server, browser and journeys are in China, wherever they run.
process.env.TZ = 'Asia/Shanghai';

const PHONE = { width: 390, height: 844 };
const QUIET = [
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--no-first-run',
  '--disable-smooth-scrolling',
  // A build for a real server would sign in there, and post.
  '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost, EXCLUDE 127.0.0.1',
];
/** There is a camera and a microphone, which may be used. */
const DEVICES = ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'];

/** The local server with a fresh database, and what it has written so far. */
export class Server {
  private process?: ChildProcess;
  private readonly dataFolder = mkdtempSync(join(tmpdir(), 'halvora-'));
  log = '';
  address = '';

  async start(port = 0) {
    this.log = '';
    const env = { ...process.env, PORT: String(port), DATA_FOLDER: this.dataFolder };
    this.process = spawn(process.execPath, ['--import', 'tsx', 'devserver/main.ts'], { env });
    this.process.stdout?.on('data', (text) => (this.log += text));
    this.process.stderr?.on('data', (text) => (this.log += text));
    this.address = await this.listening();
  }

  /** Waits until the server runs, and returns its address. */
  listening() {
    return this.find(/runs at (\S+)\n/);
  }

  /** Takes a step, and returns what the server then logs about the subject. */
  async read(subject: string, step: () => Promise<unknown>) {
    const { length } = this.log;
    await step();
    return this.find(new RegExp(`^${subject}: (\\S+)\n`, 'm'), length);
  }

  private async find(pattern: RegExp, start = 0) {
    const deadline = Date.now() + 120_000;
    while (Date.now() < deadline) {
      const found = pattern.exec(this.log.slice(start));
      if (found) return found[1];
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
    throw new Error(`The server has not written ${pattern}:\n${this.log.slice(start)}`);
  }

  async stop() {
    const { process: running } = this;
    this.process = undefined;
    if (!running || running.exitCode !== null) return;
    const ended = new Promise((resolve) => running.once('exit', resolve));
    running.kill();
    await ended;
  }

  async remove() {
    await this.stop();
    rmSync(this.dataFolder, { recursive: true, force: true });
  }
}

/**
 * The button that closes the invitation to check in. It is pressed automatically unless a journey removes the handler.
 */
export const checkInInvitation = (page: Page) => page.getByTestId('close_point_pop');

/** What each window has asked the server for and not been answered yet. */
const unanswered = new WeakMap<Page, Set<Request>>();

function watchRequests(page: Page) {
  const asked = new Set<Request>();
  unanswered.set(page, asked);
  page.on('request', (request) => {
    if (request.isNavigationRequest() && request.frame() === page.mainFrame()) asked.clear();
    if (/\/mbl\/|\.js$/.test(request.url())) asked.add(request);
  });
  page.on('requestfinished', (request) => asked.delete(request));
  page.on('requestfailed', (request) => asked.delete(request));
}

/** A route may answer too late, when its window has closed or the route was removed. That is no error. */
function dropLateAnswers(page: Page) {
  const route = page.route.bind(page);
  page.route = (url, handler, options) =>
    route(
      url,
      async (...given) => {
        try {
          await handler(...given);
        } catch (error) {
          if (!/already handled|closed|disposed/.test(String(error))) throw error;
        }
      },
      options,
    );
}

/**
 * Waits until every request has its response and the page is drawn. What has not happened by then was not caused by the
 * step before.
 */
export async function settled(page: Page) {
  for (let calm = 0; calm < 3; calm = unanswered.get(page)!.size ? 0 : calm + 1)
    await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestIdleCallback(resolve))));
}

/** Waits until the application has processed a response. */
export async function taken(page: Page, answer: Promise<Response>) {
  await (await answer).finished();
  await settled(page);
}

/** A browser of a phone's size in which the application runs. Each member has a separate window. */
export class Phone {
  private static browser?: Promise<Browser>;

  static launch() {
    return (Phone.browser ??= chromium.launch({
      executablePath: findBrowser(),
      args: [...QUIET, ...DEVICES],
    }));
  }

  static async open(
    server: Server,
    options: Parameters<Browser['newContext']>[0] = {},
    prepare: (page: Page) => void = () => undefined,
  ) {
    const context = await (await Phone.launch()).newContext({ viewport: PHONE, locale: 'en-US', ...options });
    context.on('page', watchRequests);
    context.on('page', dropLateAnswers);
    // Once a day the way to the own page is covered by an invitation to check in.
    context.on('page', (opened) => opened.addLocatorHandler(checkInInvitation(opened), (close) => close.click()));
    const page = await context.newPage();
    // A scene or a window ignores taps while it opens. The handler is empty: it only waits for the end of that.
    await page.addLocatorHandler(page.getByTestId('tap_shield').first(), async () => undefined);
    prepare(page);
    // What a file does before its first journey begins while the server starts.
    await page.goto(await server.listening());
    return { context, page };
  }

  static async closeAll() {
    await (await Phone.browser)?.close();
    Phone.browser = undefined;
  }
}

/** The application a second time, beside the window that is open. */
export async function openBeside(page: Page, server: Server) {
  const other = await page.context().newPage();
  await other.goto(server.address);
  await settled(other);
  // A window that was never in front again is drawn twice a second only.
  await page.bringToFront();
  return other;
}

/** The server of all journeys in a file. It runs before the first one, and goes with all windows after the last. */
export function journeyServer() {
  const server = new Server();
  before(() => Promise.all([server.start(), Phone.launch()]));
  // A browser that did not start leaves no server behind.
  after(() => Promise.all([Phone.closeAll(), server.remove()]));
  return server;
}

export const SAMPLE = { phone: '13800000001', password: 'Halvora#1' };

/** Pages behind the current one, such as those of other tabs, are visible to the browser but take no touches. */
export const inFront = (found: Locator) =>
  found.and(found.page().locator(':not([inert] *)')).filter({ visible: true }).last();

export const see = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

/** Waits by the page's own timers, which are late when the page is slow. */
export const pause = (page: Page, time: number) =>
  page.evaluate((duration) => new Promise((resolve) => setTimeout(resolve, duration)), time);

/** A control ignores a second press right after the first. */
export const pauseBetweenPresses = (page: Page) => pause(page, 1100);

/** Typed text is saved half a second later. A page that is left earlier loses it. */
export async function typedIsKept(page: Page) {
  await pause(page, 600);
  await settled(page);
}

/** One turn of a wheel or flick of a finger. Waits until the page is drawn, so that a slow page is scrolled slowly. */
export async function scroll(page: Page, distance: number) {
  await page.mouse.wheel(0, distance);
  await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));
}

/** Waits until the browser has selected the old text, which happens right after the tap. */
export async function tapField(field: Locator) {
  await field.click();
  await settled(field.page());
}

export const pressAgain = async (page: Page, testId: string) => {
  await pauseBetweenPresses(page);
  await page.getByTestId(testId).click();
};

/** Presses a control and, before anybody can read the window that opens, taps the place of an element in it. */
export const tapTwice = (control: Locator, inWindow: string) =>
  control.evaluate(async (opener, testId) => {
    (opener as HTMLElement).click();
    await new Promise((resolve) => setTimeout(resolve, 250));
    const { x, y, width, height } = document.querySelector(`[data-testid="${testId}"]`)!.getBoundingClientRect();
    (document.elementFromPoint(x + width / 2, y + height / 2) as HTMLElement).click();
  }, inWindow);

/** Takes what a chat offers beside texts. The panel may be open from before, also while its entries are yet to be drawn. */
export async function pickFromPanel(page: Page, entry: string) {
  const more = page.getByTestId('chat_more');
  await more.hover();
  if (!(await page.getByTestId('extra_panel').isVisible())) await more.click();
  await page.getByTestId(`extra_${entry}`).click();
}

/** Pushes a row aside, which uncovers its button. Hovering first waits until the scene takes touches. */
export async function swipe(row: Locator) {
  await row.hover();
  const { y, height } = (await row.boundingBox())!;
  const { mouse } = row.page();
  await mouse.move(300, y + height / 2);
  await mouse.down();
  await mouse.move(100, y + height / 2, { steps: 8 });
  await mouse.up();
}

/** Adds a picture to a field. It is drawn in the page, since only a real one can be made smaller. */
export async function addPicture(page: Page, fieldId: string, number = 1) {
  const drawn = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 60, height: 40 });
    canvas.getContext('2d')!.fillRect(0, 0, 30, 40);
    return canvas.toDataURL('image/png').split(',')[1];
  });
  const field = page.getByTestId(fieldId);
  await field.getByTestId('add_picture').click();
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByTestId('action_sheet_item_0').click(),
  ]);
  await chooser.setFiles({ name: 'paper.png', mimeType: 'image/png', buffer: Buffer.from(drawn, 'base64') });
  await field.getByRole('button', { name: `Picture ${number}` }).waitFor();
}

/**
 * The server says that it cannot. What fails by a broken connection, the application soon loads again by itself, maybe
 * before a journey has pressed "Loading failed".
 */
export const refuse = (route: Route) => route.fulfill({ json: { error: 'Not now' } });

/** The server does what it is asked, but the connection breaks before it can say so. */
export async function loseAnswer(route: Route) {
  await route.fetch();
  await route.abort();
}

/** The same, and no look at the server can tell afterwards whether it has arrived. */
export const loseAnswerAndLooks = (page: Page, url: string, look: string) =>
  page.route(url, async (route) => {
    await page.route(look, (asked) => asked.abort());
    await loseAnswer(route);
  });

/**
 * Holds back the next response from an address until the returned function is called. Its content is as old as the
 * request.
 */
export async function delayAnswer(page: Page, url: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  const deliver = async (route: Route) => {
    const response = await route.fetch();
    await released;
    await route.fulfill({ response });
  };
  await page.route(url, deliver, { times: 1 });
  return async () => {
    const arrival = page.waitForResponse(url);
    release();
    await taken(page, arrival);
  };
}

/** Accepts the policy at the first start. */
export const agree = (page: Page) => page.getByTestId('policy_agree').click();

/** Ticks the agreement and names the account, which leads to the form for it. */
export async function enterName(page: Page, name: string) {
  await page.getByTestId('agree_check_box').click();
  // Without the country code, the application asks about the number when the browser is American.
  await page.getByTestId('login_input').fill(name.replace(/^1/, '+861'));
  await page.getByTestId('login_next').click();
}

/** Opens the form for a phone number, and types what its picture shows. */
async function enterPhone(page: Page, server: Server, phone: string) {
  const pictureCode = await server.read(`Picture code for ${phone}`, () => enterName(page, phone));
  await page.getByTestId('login_image_code_input').fill(pictureCode);
}

/** Fills in the phone sign-in form for a password, up to its last button. */
export async function enterPassword(page: Page, server: Server, account: Partial<typeof SAMPLE> = {}) {
  const { phone, password } = { ...SAMPLE, ...account };
  await enterPhone(page, server, phone);
  await page.getByText('Sign in by password').click();
  await page.getByTestId('login_password_input').fill(password);
}

/** Has a code sent to a number; the form then waits for it. */
export async function getCode(page: Page, server: Server, phone: string) {
  await enterPhone(page, server, phone);
  const code = await server.read(`Code for ${phone}`, () => page.getByTestId('login_get_code_btn').click());
  // The code works only after the page knows what it was sent for.
  await settled(page);
  return code;
}

/** The sign-in is saved in the background. A page that is left earlier loses it. */
export const signInSaved = (page: Page) => page.waitForFunction(() => 'secure:root.auth.token' in localStorage);

/** Signs a sample member in, as a newcomer would. */
export async function signIn(page: Page, server: Server, account?: Partial<typeof SAMPLE>) {
  await agree(page);
  await enterPassword(page, server, account);
  await page.getByTestId('login_phone_submit').click();
  await page.getByTestId('tab_profile').waitFor();
  await signInSaved(page);
}

/** A window of its own in which a sample member is signed in. */
export async function signedIn(server: Server, account?: Partial<typeof SAMPLE>) {
  const { page } = await Phone.open(server);
  await signIn(page, server, account);
  return page;
}

/** Gives the home screen a tile for each of these scenes, by the tile's name. Editors can have it open any scene. */
export const showTiles = (page: Page, scenes: Record<string, [key: string, params?: object]>) =>
  page.route('**/GetEventsListBySpotCode?*HomeAcademy*', (route) => {
    const data = Object.entries(scenes).map(([name, [RouteType, RouteData = {}]]) => ({
      kqvId: name,
      Title: { en: name, zh: name },
      RouteType,
      RouteData,
    }));
    return route.fulfill({ json: { data } });
  });

/** Looks at every frame of a list: how many rows it has, and how much of it shows a place without its row. */
export const watchRows = (row: Locator) =>
  row.evaluateHandle((shownRow) => {
    let list = shownRow.parentElement!;
    while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement!;
    const content = list.firstElementChild!;
    // The phones' list places its rows itself, in a box of their own.
    const box = [...content.children].find(({ firstElementChild: first }) => {
      return first && getComputedStyle(first).position === 'absolute';
    });
    const rows = box ?? content;
    const most = { rows: 0, gap: 0 };
    void (async () => {
      for (;;) {
        await new Promise(requestAnimationFrame);
        const window = list.getBoundingClientRect();
        const [height, ...heights] = [rows, ...rows.children].map((place) => {
          const { top, bottom } = place.getBoundingClientRect();
          return Math.max(0, Math.min(bottom, window.bottom) - Math.max(top, window.top));
        });
        const gaps = box
          ? [heights.reduce((left, filled) => left - filled, height)]
          : heights.filter((_, at) => !rows.children[at].hasChildNodes());
        most.rows = Math.max(most.rows, heights.length);
        most.gap = Math.max(most.gap, ...gaps);
      }
    })();
    return most;
  });

export type { BrowserContext, Locator, Page };
