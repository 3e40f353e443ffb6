/*
 * Opens one page, fills its home page with tiles that lead straight to the scenes under test, and
 * starts each test at the home page again. The tests move the focus with Tab, read it from the
 * document's active element and press Enter. The step limits they give are therefore part of what
 * is checked: a control that drifts further away fails the test. The last test uses the mouse
 * instead.
 */
import assert from 'node:assert/strict';
import { before, beforeEach, it } from 'node:test';
import { journeyServer, type Page, pause, Phone, see, showTiles, signIn, taken } from './application';

// The main journeys without a touch: by keyboard alone, and with a mouse that has no sideways wheel.

const server = journeyServer();
let page: Page;

before(async () => {
  ({ page } = await Phone.open(server));
  // The order of the tiles is their number in the test ids: home_academy_0 opens the
  // consultations, 4 the points, 5 the article and 6 the patient. A tile put in between would
  // shift all those after it.
  await showTiles(page, {
    'My consultations': ['myConsultations', { initialPage: 1 }],
    Colleagues: ['contactsList'],
    Words: ['medWordHome'],
    Events: ['meetup'],
    Points: ['pointCenter'],
    'An article': ['feedItemDetail', { FeedItemId: 'article-clothes-line' }],
    'A patient': ['patientDetail', { pId: 'wang-xiuying' }],
    'Last tile': ['control'],
  });
  await signIn(page, server);
});
beforeEach(async () => void (await page.goto(server.address)));

/**
 * Leaves out what lies inside an inert element, and takes the last of the remaining matches when
 * several scenes hold the same test id.
 */
const shown = (testId: string) =>
  page.locator(`[data-testid="${testId}"]:not([inert] *)`).filter({ visible: true }).last();
const press = () => page.keyboard.press('Enter');
async function enter() {
  // Enter waits until the shield is gone. Tests that mean a hasty press use press() instead.
  await page.waitForFunction(() => !document.querySelector('[data-testid=tap_shield]'));
  await press();
}

/** What has the focus, by its test id, and by what a screen reader says. */
const focused = () =>
  page.evaluate(() => {
    // A label goes before the text, as it does for a screen reader. The name is cut to 40
    // characters, so tabTo cannot find a wanted name that is longer.
    const control = document.activeElement as HTMLElement;
    return [control.dataset.testid, (control.ariaLabel ?? control.textContent ?? '').trim().slice(0, 40)];
  });

/** Goes on to a control, which has to come within so many steps. */
async function tabTo(wanted: string, most: number, key: 'Tab' | 'Shift+Tab' = 'Tab') {
  // The key comes before the look, so a limit of 1 means the very next control, and one that
  // already has the focus is not noticed.
  for (let count = 0; count < most; count++) {
    await page.keyboard.press(key);
    const [testId, name = ''] = await focused();
    // The test id must match in full, the name just at its beginning, which suits long posts and
    // messages.
    if (testId === wanted || name.startsWith(wanted)) return;
  }
  assert.fail(`${wanted} did not come within ${most} steps, but ${await focused()}`);
}

/** A new scene begins with its heading. */
const seeHeading = (name: string) =>
  page.waitForFunction(
    (text) => document.activeElement?.tagName === 'H1' && document.activeElement.textContent === text,
    name,
  );

/**
 * Waits without pressing a key, for places where the application itself has to set the focus.
 */
const seeFocus = (wanted: string) =>
  page.waitForFunction((text) => {
    const control = document.activeElement as HTMLElement;
    return control.dataset.testid === text || (control.ariaLabel ?? control.textContent)?.startsWith(text);
  }, wanted);

const CASE = '今天盘点了一下';

it('leads from the tabs into the feed, into a post and its pictures, and back to where the member was', async () => {
  await see(page, CASE);
  await tabTo('tab_feeds', 1);
  await tabTo(CASE, 60);
  await enter();
  await seeHeading('Details');
  await shown('slide_0').waitFor();
  // The heading stands in the bar, beside the page.
  const { y } = (await shown('slide_0').boundingBox())!;
  // The focus is still on the heading, yet the arrow has to scroll the page: the picture must end
  // up higher than it was.
  await page.keyboard.press('ArrowDown');
  await page.waitForFunction(
    (top) => document.querySelector('[data-testid=slide_0]')!.getBoundingClientRect().top < top,
    y,
  );
  await tabTo('articleDetail_comment_input', 2);
  await tabTo('slide_0', 4);
  await enter();
  await shown('close_picture').waitFor();
  await page.keyboard.press('Escape');
  // Closing the picture gives the focus back to the one that was opened, and leaving the post
  // gives it back to that post in the feed.
  await seeFocus('slide_0');
  await tabTo('nav_bar_left_btn', 6, 'Shift+Tab');
  await enter();
  await seeFocus(CASE);
});

it('begins a scene with its bar also where that lies over the page', async () => {
  await shown('home_academy_4').focus();
  await enter();
  await seeHeading('Points Center');
  // The back button has to be the control right before the heading.
  await tabTo('nav_bar_left_btn', 1, 'Shift+Tab');
  await enter();
  await seeFocus('home_academy_4');
});

it('stays at the end of an article where a comment was sent', async () => {
  // Setting the focus directly saves the way through the feed, which another test covers.
  await shown('home_academy_5').focus();
  await enter();
  await shown('articleDetail_comment_input').waitFor();
  await tabTo('articleDetail_comment_input', 4);
  await enter();
  await shown('article_comment_input').waitFor();
  await page.keyboard.type('We hung one up, too.');
  await enter();
  await see(page, 'We hung one up, too.');
  // The live region is what a screen reader speaks. It need not be visible, so being in the
  // document is enough.
  await page.locator('[aria-live]').getByText('Sent successfully').waitFor({ state: 'attached' });
  await seeFocus('articleDetail_comment_input');
  await tabTo('articleDetail_like_icon', 1);
});

it('leads into a chat past a button that deletes nothing unasked', async () => {
  await shown('message_alert').focus();
  await enter();
  await shown('chat_card_0').waitFor();
  await tabTo('chat_card_0', 4);
  await tabTo('Delete Chen Wei', 1);
  // Two presses without waiting for the shield: the second follows at once, and must not answer
  // the question that the first one raises.
  await press();
  await press();
  await see(page, 'Delete Chen Wei?');
  await page.keyboard.press('Escape');
  await seeFocus('Delete Chen Wei');
  await page.keyboard.press('Shift+Tab');
  await enter();
  await seeHeading('Chen Wei');
  await shown('chat_text_input').waitFor();
  await tabTo('chat_text_input', 2);
});

it('puts a Chinese word together before it searches for it, and sends it by a second Enter', async () => {
  // The keyboard of Playwright cannot compose words, so the browser's own protocol is used.
  // imeSetComposition shows unfinished letters, and insertText puts the chosen word in their
  // place.
  const keyboard = await page.context().newCDPSession(page);
  const spell = (text: string) =>
    keyboard.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
  const choose = (text: string) => keyboard.send('Input.insertText', { text });
  const searched: (string | null)[] = [];
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith('SearchPredictions')) searched.push(searchParams.get('st'));
  });

  await shown('tab_circle').click();
  await shown('circle_search').click();
  await shown('global_search_input').locator('input').focus();
  await spell('tengtong');
  // Gives a search for the unfinished letters enough time to show up. The list compared below must
  // hold the chosen word alone.
  await pause(page, 1000);
  const found = page.waitForResponse(/SearchPredictions/);
  await choose('疼痛');
  await found;
  assert.deepEqual(searched, ['疼痛']);

  // Android's keyboards treat every word as a composition until it ends.
  await keyboard.send('Emulation.setUserAgentOverride', { userAgent: 'Android' });
  // The word is never chosen here, so the search has to start while the composition is still open.
  const foundWithin = page.waitForResponse(/SearchPredictions/);
  await spell('ache');
  await foundWithin;
  await keyboard.send('Emulation.setUserAgentOverride', { userAgent: '' });

  await page.goto(server.address);
  await shown('message_alert').click();
  await shown('chat_card_0').click();
  const field = shown('chat_text_input');
  await field.focus();
  await spell('nihao');
  // This Enter belongs to the composition and must not send the message. The later one comes
  // without isComposing, and its keyCode is the sole sign.
  await field.dispatchEvent('keydown', { key: 'Enter', isComposing: true });
  await choose('你好');
  // Safari sends the key event only after the composition has ended.
  await field.dispatchEvent('keydown', { key: 'Enter', keyCode: 229 });
  // Had either of the two events been taken for sending, the field would be empty, as it is after
  // the real Enter below.
  assert.equal(await field.inputValue(), '你好');
  await enter();
  await see(page, '你好');
  assert.equal(await field.inputValue(), '');
});

it('takes a message to a patient back', async () => {
  await shown('home_academy_6').focus();
  await enter();
  await shown('connect_patient').waitFor();
  await tabTo('connect_patient', 30);
  await enter();
  await shown('chat_text_input').waitFor();
  await shown('chat_text_input').focus();
  // The wait is set up before the typing, so that a quick answer is not missed.
  const sent = page.waitForResponse('**/CareChat/CreateMessage');
  await page.keyboard.type('For somebody else');
  await enter();
  await taken(page, sent);
  // A message has no test id here, and is found by the beginning of its text.
  await tabTo('For somebody else', 20);
  await enter();
  await page.getByText('撤回', { exact: true }).waitFor();
});

it('leads a consultation from the question to its conclusion, and says what the patient writes', async () => {
  await shown('home_academy_0').focus();
  await enter();
  await seeHeading('Consultations');
  await shown('consultation_text-migraine').waitFor();
  await tabTo('consultation_text-migraine', 9);
  await enter();
  await seeHeading('Detail');
  await tabTo('consultation_accept', 2);
  await enter();
  // The dialog has to take the focus along: one step leads to its right button.
  await tabTo('dialog_right_btn', 1);
  await enter();
  await seeHeading('Emma Whitfield');
  await shown('chat_text_input').waitFor();
  await tabTo('chat_text_input', 5);
  await page.keyboard.type('How long do they last?');
  await enter();
  // The reply is announced with the patient's name and a colon in front, so that a listener knows
  // who wrote it.
  await page
    .locator('[aria-live]')
    .getByText(/^Emma Whitfield: /)
    .waitFor({ state: 'attached' });
});

it('drags with a plain mouse what scrolls sideways, and opens nothing by that', async () => {
  const drag = async (testId: string) => {
    const { x, y, width, height } = (await shown(testId).boundingBox())!;
    await page.mouse.move(x + width / 2, y + height / 2);
    await page.mouse.down();
    // The way of 150 pixels to the left is split into 6 moves of 25, so the page sees a run of
    // moves under a pressed button, not a single jump.
    await page.mouse.move(x + width / 2 - 150, y + height / 2, { steps: 6 });
    await page.mouse.up();
  };
  await see(page, CASE);
  await shown('home_academy_1').hover();
  await drag('home_academy_1');
  await shown('home_academy_7').click({ trial: true });
  // This click also needs the home page to be in front still, so the drag must not have opened the
  // tile on which it began.
  await page.getByText(CASE).first().click();
  await shown('slide_0').hover();
  await drag('slide_0');
  // The drag has moved on by one picture, and letting go of the button must not have opened any.
  await see(page, '2 / 3');
  assert.equal(await page.getByTestId('close_picture').count(), 0);
});
