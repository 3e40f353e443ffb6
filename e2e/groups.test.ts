/*
 * Follows an association through two signed-in pages, one of a moderator and one of a member, that
 * talk to the same server. What one of them does has to show on the other, often without a reload.
 * The tests build on each other, both through what the server has stored and through the scene on
 * which each page was left, so they have to run in this order.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import {
  inFront,
  journeyServer,
  type Page,
  pauseBetweenPresses,
  scroll,
  see,
  settled,
  signedIn,
  swipe,
  typedIsKept,
} from './application';

const server = journeyServer();
let moderator: Page;
let member: Page;

const shown = (page: Page, testId: string) => inFront(page.getByTestId(testId));
const goBack = (page: Page) => shown(page, 'nav_bar_left_btn').click();
const openNetwork = async (page: Page) => {
  // Loading the address anew also drops the scenes that an earlier test left open.
  await page.goto(`${server.address}/groupLink/pain-network`);
  await see(page, 'River Delta Pain Network');
};

before(async () => {
  // The second phone number makes the second page another person.
  [moderator, member] = await Promise.all([signedIn(server), signedIn(server, { phone: '13800000002' })]);
});

it('lets a member join an association once a moderator agrees', async () => {
  await openNetwork(member);
  await shown(member, 'group_join').click();
  await member.getByText('Yes', { exact: true }).click();
  await see(member, 'Applied');
  // A handle stays with this very element, whereas a locator would quietly find its successor.
  // That is what makes the check at the end of the test possible.
  const read = await member.getByText('River Delta Pain Network').last().elementHandle();

  await openNetwork(moderator);
  // The number here is 6 with the new application among those that wait, and 5 after one has been
  // accepted.
  await shown(moderator, 'group_manage').getByText('6').waitFor();
  await shown(moderator, 'group_manage').click();
  await moderator.getByText('Membership Applications').click();
  await see(moderator, 'Chen Wei');
  await moderator.getByTestId('application_accept').first().click();
  await see(moderator, 'Accepted');
  await goBack(moderator);
  await shown(moderator, 'manageGroupMembers').getByText('5').waitFor();

  // The page was open all the time, and is updated without being built anew.
  await shown(member, 'group_members').getByText('8').waitFor();
  assert(await read!.evaluate((text) => text.isConnected), 'The page was built anew below the eyes of its reader');
});

it('closes the list of members for whoever is no longer one of them', async () => {
  // The member keeps this list open while the moderator removes them from it.
  await shown(member, 'group_members').click();
  await see(member, 'Members (8)');
  await moderator.getByText('Member Management').click();
  const row = moderator.getByRole('button', { name: 'Chen Wei' }).first();
  // A swipe uncovers the button, and the dialog then asks. The answer is the test id of the
  // dialog's button: left keeps the member, right removes them.
  const remove = async (answer: string) => {
    await swipe(row);
    await moderator.getByRole('button', { name: 'Delete Chen Wei' }).click();
    await shown(moderator, answer).click();
  };
  await remove('dialog_left_btn');
  // Measured while the row still moves, its place would say nothing. At rest, a closed row begins
  // at 0.
  await settled(moderator);
  assert.equal((await row.boundingBox())!.x, 0, 'The row opened again');
  await remove('dialog_right_btn');
  // The member pressed nothing: the list has given way to the page of the association, which
  // offers to join again.
  await shown(member, 'group_join').waitFor();
  // The page of the association lies below.
  await moderator.getByTestId('group_members').getByText('7').waitFor({ state: 'attached' });
  await goBack(moderator);
});

it('shows members at once what a moderator has changed', async () => {
  await moderator.getByText('Edit Page').click();
  // A year that has not come yet is refused, and the scene stays open for the correction.
  await shown(moderator, 'edit_group_year').fill('3011');
  await shown(moderator, 'nav_bar_right_btn').click();
  await see(moderator, 'Please enter the correct year');
  await shown(moderator, 'edit_group_year').fill('2012');
  await moderator.getByText('Introduction').click();
  await shown(moderator, 'fill_content_input').fill('Forty-one hospitals, one newsletter.');
  // This closes the text editor and takes the text over into the form. The same test id further
  // down then saves the form itself.
  await shown(moderator, 'nav_bar_right_btn').click();
  await see(moderator, 'Forty-one hospitals, one newsletter.');
  // Keeps the two presses on the right button of the bar apart, as they belong to two scenes.
  await pauseBetweenPresses(moderator);
  await shown(moderator, 'nav_bar_right_btn').click();
  await see(moderator, 'Member Management');
  await goBack(moderator);
  await see(moderator, 'Forty-one hospitals, one newsletter.');

  await openNetwork(member);
  await shown(member, 'group_intro_more').click();
  await see(member, '2012');
  await shown(member, 'group_intro_close').click();
});

it('takes taps on the bar of an institution again after it had gone', async () => {
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the page first.
  await member.mouse.move(200, 500);
  await scroll(member, 600);
  await settled(member);
  // A short way up brings the bar back. The click after it needs a button that really takes the
  // pointer, not one that is merely drawn.
  await scroll(member, -100);
  await goBack(member);
  await shown(member, 'tab_profile').waitFor();
});

it('leaves the bar of an institution as it was while another page lies above it', async () => {
  await openNetwork(member);
  await member.mouse.move(200, 500);
  await scroll(member, 350);
  // At once: the browser tells of the end of scrolling a moment later.
  await shown(member, 'group_scenery_more').dispatchEvent('click');
  await settled(member);
  await goBack(member);
  await settled(member);
  // The bar is the parent of its back button. Its opacity is compared as text, because computed
  // styles are strings.
  const bar = shown(member, 'nav_bar_left_btn').locator('xpath=..');
  assert.equal(await bar.evaluate((view) => getComputedStyle(view).opacity), '0');
  // The bar has to come back before its button can be pressed.
  await scroll(member, -100);
  await goBack(member);
});

it('posts and answers in the name of the association', async () => {
  await shown(moderator, 'group_post').click();
  await shown(moderator, 'post_menu_activity').click();
  await shown(moderator, 'add_feed_text_input').fill('The autumn meeting has a date');
  await shown(moderator, 'nav_bar_right_btn').click();
  // The moderator stays on the open post, and answers from there once the member has written.
  await moderator.getByText('The autumn meeting has a date').filter({ visible: true }).click();

  await openNetwork(member);
  await member.getByText('The autumn meeting has a date').click();
  await shown(member, 'articleDetail_comment_input').click();
  await shown(member, 'article_comment_input').fill('Is there a room for the posters?');
  await shown(member, 'send_comment').click();
  await see(member, 'Comment 1');

  await shown(moderator, 'articleDetail_comment_input').click();
  await shown(moderator, 'article_comment_input').fill('On the second floor.');
  await shown(moderator, 'send_comment').click();
  await see(moderator, 'On the second floor.');
  await goBack(moderator);
  // The member leaves the post and opens it again, so the answer is looked for on a scene opened
  // after it was sent.
  await goBack(member);
  await pauseBetweenPresses(member);
  await member.getByText('The autumn meeting has a date').click();
  await see(member, 'On the second floor.');
  // Places count from 0, so this waits for a second visible mention of the association: one stands
  // with the post, the other with the answer.
  await member.getByText('River Delta Pain Network').filter({ visible: true }).nth(1).waitFor();
});

it('publishes for members only what was written for them, also after the application has ended', async () => {
  const text = 'For the board: the salary table';
  // Both locators are looked up at each use, so they also hold after openComposer has loaded the
  // page anew.
  const field = shown(moderator, 'add_feed_text_input');
  const area = shown(moderator, 'Members');
  const openComposer = async () => {
    await openNetwork(moderator);
    await shown(moderator, 'group_post').click();
    await shown(moderator, 'post_menu_activity').click();
  };
  await openComposer();
  await field.fill(text);
  await shown(moderator, 'Public').click();
  await shown(moderator, 'area_member').click();
  // Opening the composer again reloads the page, so the text and its audience survive only if they
  // have been stored by then.
  await typedIsKept(moderator);

  await openComposer();
  await area.waitFor();
  assert.equal(await field.inputValue(), text);
  // A handler that neither answers nor aborts leaves the request hanging. The application thus
  // ends in the middle of sending, and the draft has to be there afterwards.
  await moderator.route('**/Post/SavePost', () => undefined);
  const sent = moderator.waitForRequest('**/Post/SavePost');
  await shown(moderator, 'nav_bar_right_btn').click();
  // Without this wait the page could be reloaded before the post was sent at all.
  await sent;
  await typedIsKept(moderator);
  await moderator.unroute('**/Post/SavePost');

  await openComposer();
  await area.waitFor();
  assert.equal(await field.inputValue(), text);
  await shown(moderator, 'nav_bar_right_btn').click();
  await see(moderator, 'Published');

  await member.goto(server.address);
  await shown(member, 'tab_circle').click();
  await inFront(member.getByText('New', { exact: true })).click();
  // The public post shows that the list has arrived. Only then does a count of 0 mean that the
  // other one is withheld from somebody who was removed from the association earlier.
  await see(member, 'The autumn meeting has a date');
  assert.equal(await member.getByText(text).count(), 0);
});

it('leads back to the page of an association that the member stops looking after', async () => {
  await openNetwork(moderator);
  await shown(moderator, 'group_manage').click();
  await shown(moderator, 'moderatorList').click();
  const own = moderator.getByTestId('contact_card_0');
  await swipe(own);
  // The button lies outside the card, so the path climbs to the nearest ancestor that contains a
  // "Delete" and searches from there.
  await own.locator('xpath=ancestor::*[.//*[text()="Delete"]][1]').getByText('Delete').click();
  await shown(moderator, 'dialog_right_btn').click();
  await shown(moderator, 'group_follow').waitFor();
});
