/*
 * Changes settings as a member would and checks that the changes last: mode and language, the
 * password, feedback with a picture, and the deletion of the account. Each test opens its own
 * phone, which is closed afterwards together with its storage, but the server stays the same. That
 * is why the tests that change or delete an account sign in as members of their own. Lost
 * connections are again played by intercepting requests.
 */
import assert from 'node:assert/strict';
import { afterEach, it } from 'node:test';
import type { Route } from 'playwright-core';
import {
  type BrowserContext,
  enterPassword,
  journeyServer,
  type Page,
  Phone,
  pressAgain,
  SAMPLE,
  see,
  signIn,
  typedIsKept,
} from './application';

const server = journeyServer();
let context: BrowserContext;
let page: Page;

/**
 * Sets both shared variables at once. Every test must call this first, since the helpers and the
 * closing after each test depend on them.
 */
const open = async () => ({ context, page } = await Phone.open(server, { viewport: { width: 360, height: 780 } }));
/**
 * Scenes that were left can stay in the document, so the same id may occur more than once; the
 * first visible one is meant.
 */
const shown = (testId: string) => page.getByTestId(testId).filter({ visible: true }).first();
const press = (testId: string) => shown(testId).click();

const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR4nGNgYGD4DwABBAEAX+XDSwAAAABJRU5ErkJggg==',
  'base64',
);

// Runs after a failed test too, so no page with its language, mode or typed text reaches the next
// one.
afterEach(() => context.close());

it('shows the chosen mode and language at once, and again after a restart', async () => {
  await open();
  await signIn(page, server);
  await press('tab_profile');
  await press('setting');
  await press('languageSettings');
  await press('language_zh');
  // The label for the dark mode in Chinese appears without a restart.
  await see(page, '深色模式');
  await press('themeSetting');
  await press('theme_On');
  // A change of the mode builds all scenes anew.
  await shown('themeSetting').waitFor({ state: 'detached' });
  await press('tab_profile');
  // Reads the colour behind the card as the browser computed it. It is a function because it is
  // needed before and after the reload.
  const ground = () => shown('setting').evaluate((card) => getComputedStyle(card.parentElement!).backgroundColor);
  assert.equal(await ground(), 'rgb(45, 45, 45)');

  await page.reload();
  await press('tab_profile');
  await see(page, '意见反馈');
  assert.equal(await ground(), 'rgb(45, 45, 45)');
});

it('changes the password from the settings, and sends feedback with a picture once', async () => {
  await open();
  // The password of this account changes on the server for good, so it must not be the one that
  // the other tests sign in with.
  await signIn(page, server, { phone: '13800000002' });
  await press('tab_profile');
  await press('setting');
  await press('accountSetting');
  await press('resetPasswordValidate');
  await page.getByTestId('old_password').fill(SAMPLE.password);
  await press('reset_next');
  await page.getByTestId('new_password').fill('Halvora#2');
  await page.getByTestId('confirm_password').fill('Halvora#2');
  await press('set_password_done');
  await shown('account_name').waitFor();

  await page.goto(server.address);
  await press('tab_profile');
  await press('appFeedback');
  // Without a text, the page closes without a question.
  await page.getByTestId('feedback_contact').fill('lin@example.com');
  await press('nav_bar_left_btn');
  await pressAgain(page, 'appFeedback');
  await page.getByTestId('feedback_text').fill('  The curve is too small  ');
  await page.getByTestId('feedback_contact').fill('lin@example.com');
  // The text has to be stored before the reload, or there would be nothing to bring back.
  await typedIsKept(page);
  await page.reload();
  await press('tab_profile');
  await press('appFeedback');
  // 26 characters were typed, two blanks at either end and 22 between them. The counter shows 22,
  // so the outer blanks don't count.
  await see(page, '22/200');
  await press('add_picture');
  // The event for the file chooser fires during the press, so waiting for it must start together
  // with the press and not after it.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press('action_sheet_item_0')]);
  // The picture is given as bytes from memory, so the test needs no file on the disk.
  await chooser.setFiles({ name: 'curve.png', mimeType: 'image/png', buffer: PICTURE });
  await page.getByRole('button', { name: 'Picture 1' }).waitFor();
  // Both waits begin before the form is sent. The upload must also have succeeded, not only been
  // tried.
  const stored = page.waitForResponse((answer) => answer.url().endsWith('/oss/halvora/') && answer.ok());
  const sent = page.waitForRequest('**/AppFeedback/SubmitFeedback');
  await page.getByText('Submit', { exact: true }).click();
  await stored;
  const { FeedbackText, Contact, PictureFileNames } = (await sent).postDataJSON();
  // The text arrives without its outer blanks. The pattern is tied only to the start, as more
  // follows after the line break.
  assert.match(FeedbackText, /^The curve is too small, <BR \/>/);
  assert.equal(Contact, 'lin@example.com');
  assert.equal(PictureFileNames.length, 1);
  await see(page, 'Your feedback has been submitted.');
  await shown('setting').waitFor();
});

it('deletes an account once the server has agreed, with all that the member was writing', async () => {
  await open();
  const member = { phone: '13800000022' };
  await signIn(page, server, member);
  await press('tab_profile');
  await press('appFeedback');
  await page.getByTestId('feedback_text').fill('Typed and never sent');
  // Waits for the typed text to be stored; the step below takes the id of the member from the name
  // of that entry.
  await page.waitForFunction(() => Object.keys(localStorage).some((key) => key.startsWith('keptText.')));
  // A sign-out alone would leave the note of unseen messages.
  await page.evaluate(() => {
    // Only the first two parts of the name are used: 'keptText.17.x' would give 'keptText' and
    // '17', and the new entry would be 'keptText.17.unseenMessages'.
    const [start, userId] = Object.keys(localStorage)
      .find((key) => key.startsWith('keptText.'))!
      .split('.');
    localStorage.setItem(`${start}.${userId}.unseenMessages`, 'sealed');
  });
  await page.reload();

  await press('tab_profile');
  await press('setting');
  await press('accountSetting');
  await press('accountOperation');
  // These requests never reach the server, so the account still exists when the message appears.
  await page.route('**/User/ForbidUser', (route) => route.abort(), { times: 2 });
  await press('delete_account');
  await see(page, 'Please check your network connection and try again');
  // This time only the answer is lost.
  const loseAnswer = async (route: Route) => {
    // The request really goes to the server and the account is deleted there; aborting afterwards
    // hides that from the application.
    await route.fetch();
    await route.abort();
  };
  // Playwright asks the route that was added last first, so this one gets the next request
  // whatever is left of the earlier one.
  await page.route('**/User/ForbidUser', loseAnswer, { times: 1 });
  await pressAgain(page, 'delete_account');
  await page.getByTestId('login_input').waitFor();
  // The form is empty: not even the phone number of the deleted member is proposed.
  assert.equal(await page.getByTestId('login_input').inputValue(), '');
  // Covers the typed feedback and the entry added by hand, as both names begin alike.
  await page.waitForFunction(() => !Object.keys(localStorage).some((key) => key.startsWith('keptText.')));

  // The same number and password are now refused, which shows that the account is gone on the
  // server and not only on this phone.
  await enterPassword(page, server, member);
  await press('login_phone_submit');
  await see(page, 'The user name or the password is not correct.');
});
