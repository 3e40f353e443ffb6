/*
 * Changes the prices, working hours and texts of a practice, and checks what the member is told
 * and shown when a save fails, meets a change from elsewhere or loses its answer. One page serves
 * all the tests, and some sign in a second phone to the same server to cause a conflict. What a
 * test saves stays on the server and is what the next one finds. A save takes two presses, the
 * button and its question, which the helpers combine; reopening the practice loads the application
 * anew, so that only stored drafts and saved values survive.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import type { Locator } from 'playwright-core';
import {
  delayAnswer,
  journeyServer,
  loseAnswer,
  type Page,
  pauseBetweenPresses,
  pressAgain,
  see,
  signedIn,
  taken,
  tapField,
  typedIsKept,
} from './application';

const server = journeyServer();
let page: Page;

before(async () => void (page = await signedIn(server)));

const UPDATE = '**/UpdateMyPracticeInfo';
/**
 * `goto` loads the application from the start. Whatever was held only in memory is gone, which is
 * how the tests tell a kept draft from a field that merely stayed open.
 */
const openPractice = async (phone = page) => {
  await phone.goto(server.address);
  await phone.getByTestId('tab_studio').click();
  await phone.getByTestId('studio_practiceInfo').click();
  await phone.getByTestId('service_settings').waitFor();
};
/** Presses a save button, and answers its question. */
const save = async (button = 'nav_bar_right_btn', phone = page) => {
  await phone.getByTestId(button).filter({ visible: true }).last().click();
  await phone.getByTestId('dialog_right_btn').click();
};
/** Saves while there is no way to the server, which the member is told. */
const failToSave = async (button?: string) => {
  // The route is removed only after the message has appeared, so the request has certainly met it.
  // Without a `button`, `save` falls back to its own default.
  await page.route(UPDATE, (route) => route.abort());
  await save(button);
  await see(page, /network/i);
  await page.unroute(UPDATE);
};
/** Continues with what was typed before the page was left. */
const goOn = () => page.getByText('Go On', { exact: true }).click();
const holds = async (field: Locator, text: string) =>
  page.waitForFunction(([input, wanted]) => (input as HTMLInputElement).value === wanted, [
    await field.elementHandle(),
    text,
  ] as const);
/** To another window, and back. Every window of a journey believes that it is in front, so this one is told otherwise. */
const lookAway = () =>
  page.evaluate(async () => {
    const field = document.activeElement as HTMLElement;
    // An own property on `document` hides the method that it inherits, and deleting it uncovers
    // that again. One animation frame passes in between, so that the page can react to the loss of
    // focus before it returns.
    document.hasFocus = () => false;
    field.blur();
    await new Promise(requestAnimationFrame);
    Reflect.deleteProperty(document, 'hasFocus');
    field.focus();
  });
const back = () => page.getByTestId('nav_bar_left_btn').filter({ visible: true }).last().click();

it('keeps new prices until they are saved, and says so only then', async () => {
  await openPractice();
  await page.getByTestId('service_settings').click();
  await page.getByTestId('InquiryRate').fill('20');
  await page.getByTestId('nav_bar_right_btn').filter({ visible: true }).last().click();
  await see(page, 'Set PriceMust be greater than the discounted price');
  // The draft must come back exactly as typed, "045", while the saved price reads ￥45. Until the
  // save succeeds, the practice goes on showing ￥30.
  await page.getByTestId('InquiryRate').fill('045');
  await pauseBetweenPresses(page);
  await failToSave();
  assert.equal(await page.getByText('Successfully modified').count(), 0);
  await typedIsKept(page);

  await openPractice();
  await see(page, '￥30');
  await page.getByTestId('service_settings').click();
  await goOn();
  await holds(page.getByTestId('InquiryRate'), '045');
  await save();
  await see(page, 'Successfully modified');
  await see(page, '￥45');
});

it('shows hours as saved only when they are, and asks before it gives them up', async () => {
  await openPractice();
  await page.getByTestId('service_settings').click();
  await page.getByTestId('work_hours').click();
  await page.getByText('Edit', { exact: true }).last().click();
  // The later hour is pressed first, yet the summary must be in order: 20 and 8 become
  // "8:00-10:00, 20:00-22:00", as each entry covers two hours.
  await page.getByTestId('hour_Monday_20').click();
  await page.getByTestId('hour_Monday_8').click();
  await failToSave('save_hours');
  await back();
  // After a failed save the hours still count as unsaved, so leaving asks first. The left button
  // stays on the page, and the same hours can be saved after all.
  await see(page, 'Confirm Exit?');
  await page.getByTestId('dialog_left_btn').click();
  await pauseBetweenPresses(page);
  await save('save_hours');
  await page.getByTestId('save_hours').waitFor({ state: 'detached' });
  await back();
  await see(page, /^Monday 8:00-10:00, 20:00-22:00; Tuesday/);
});

it('saves a text once a month, and loses none', async () => {
  await openPractice();
  await page.getByTestId('edit_Expertise').click();
  const field = page.getByRole('textbox', { name: 'Expertise' });
  await field.fill('Headache in pregnancy');
  // A failed attempt must not use up the one change a month: the same text is saved below, and
  // only after that is the field refused.
  await failToSave();
  await typedIsKept(page);
  await openPractice();
  await page.getByTestId('edit_Expertise').click();
  await goOn();
  await holds(field, 'Headache in pregnancy');
  await save();
  await field.waitFor({ state: 'detached' });
  await see(page, 'Headache in pregnancy');
  await pressAgain(page, 'edit_Expertise');
  await see(page, 'You can modify once a month. You have done so in the last 30 days.');
  assert.equal(await field.count(), 0);
});

it('shows the text that another device has saved before it takes the place of that', async () => {
  const write = async (phone: Page, text: string) => {
    await phone.getByTestId('long_text').fill(text);
    await save(undefined, phone);
  };
  const other = await signedIn(server);
  // Both phones open the text before either of them saves, so the second save is based on a text
  // that has been replaced in the meantime.
  for (const phone of [page, other]) {
    await openPractice(phone);
    await phone.getByTestId('edit_Message').click();
    await phone.getByTestId('long_text').waitFor();
  }
  await write(other, 'Away until Monday');
  await other.getByTestId('long_text').waitFor({ state: 'detached' });
  await write(page, 'Away until Friday');
  await see(page, /changed elsewhere meanwhile: “Away until Monday”/);
  // The left button returns to the member's own text and sends nothing. Giving that up afterwards
  // shows what the other device saved.
  await page.getByTestId('dialog_left_btn').click();
  await holds(page.getByTestId('long_text'), 'Away until Friday');
  await back();
  await page.getByTestId('dialog_right_btn').click();
  await see(page, 'Away until Monday');
  await other.close();
});

it('saves no price that is no whole number, and shows the new one although answer and connection were lost', async () => {
  await openPractice();
  await page.getByTestId('service_settings').click();
  await page.getByTestId('InquiryRate').fill('9.9');
  await page.getByTestId('nav_bar_right_btn').filter({ visible: true }).last().click();
  await see(page, 'Only supports entering positive integers');
  assert.equal(await page.getByTestId('InquiryRate').inputValue(), '9.9');
  // The new price replaces the old one. Typing goes on after a look at another window, then corrects a digit.
  await tapField(page.getByTestId('InquiryRate'));
  await page.keyboard.press('1');
  await lookAway();
  // The field goes from "1" to "10", then Home and Delete leave "0", and the 5 makes it "50". Had
  // the return to the window selected the content, the 0 would have replaced the 1 and the result
  // would be "5".
  for (const key of ['0', 'Home', 'Delete', '5']) await page.keyboard.press(key);
  await pauseBetweenPresses(page);
  // The response is lost, and later requests for the prices fail.
  await page.route(UPDATE, async (route) => {
    // Reading is blocked before the update is passed on, so no read that follows the save can
    // reveal the new price early.
    await page.route('**/GetPracticeInfo', (later) => later.abort());
    await loseAnswer(route);
  });
  await save();
  await see(page, /network/i);
  await page.unrouteAll();
  // Going offline and back online makes the browser fire its `online` event, upon which the page
  // has to read the prices again. The wait is set up first so that this read is not missed.
  const read = page.waitForResponse('**/GetPracticeInfo');
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await taken(page, read);
  await back();
  await see(page, '￥50');
});

it('keeps a price that is saved while the practice is being read', async () => {
  await openPractice();
  await back();
  // The reading that starts with the next press is held back with the old price in it. It is
  // delivered only after 47 was saved, and must not put the old price back.
  const deliverOld = await delayAnswer(page, '**/GetPracticeInfo');
  await pressAgain(page, 'studio_practiceInfo');
  await page.getByTestId('service_settings').click();
  await page.getByTestId('InquiryRate').fill('47');
  await save();
  await see(page, 'Successfully modified');
  await deliverOld();
  await see(page, '￥47');
});

it('leaves what another phone has changed since the page was opened', async () => {
  const other = await signedIn(server);
  for (const phone of [page, other]) {
    await openPractice(phone);
    await phone.getByTestId('service_settings').click();
    await phone.getByTestId('InquiryRate').waitFor();
  }
  await other.getByTestId('InquiryRate').fill('95');
  await save(undefined, other);
  await see(other, '￥95');
  // This page was opened before the other phone saved 95 and changes only the second price. If it
  // sent its outdated first price along, 95 would be lost.
  await page.getByTestId('PhoneInquiryRate').fill('70');
  await save();
  await see(page, '￥70');
  await see(page, '￥95');

  // A discarded draft does not replace the price that another phone has saved since.
  await page.getByTestId('service_settings').click();
  await page.getByTestId('InquiryRate').fill('25');
  await typedIsKept(page);
  await other.getByTestId('service_settings').click();
  await other.getByTestId('InquiryRate').fill('96');
  await save(undefined, other);
  await see(other, '￥96');
  await openPractice();
  await page.getByTestId('service_settings').click();
  await page.getByText('Discard', { exact: true }).click();
  await page.getByTestId('PhoneInquiryRate').fill('71');
  await save();
  await see(page, '￥71');
  await see(page, '￥96');

  // The hours of one day, too.
  for (const [phone, hour] of [
    [other, 'hour_Saturday_10'],
    [page, 'hour_Sunday_14'],
  ] as const) {
    await pressAgain(phone, 'service_settings');
    await phone.getByTestId('work_hours').click();
    await phone.getByText('Edit', { exact: true }).last().click();
    await phone.getByTestId(hour).click();
  }
  for (const phone of [other, page]) {
    await save('save_hours', phone);
    await phone.getByTestId('save_hours').waitFor({ state: 'detached' });
  }
  await back();
  await see(page, /Saturday 10:00-12:00; Sunday 14:00-16:00$/);
});
