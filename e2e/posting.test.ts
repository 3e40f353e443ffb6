/*
 * Follows two members, a writer and a reader, on separate pages that share one server. Most of the
 * tests hold back, refuse or lose an answer by means of a route, then check what the member sees
 * and that nothing was sent or listed twice. They build on one another: posts, open pages and
 * half-finished journeys are left for the next test, so their order matters. Where a test needs
 * made-up comments, it opens a phone of its own and closes it again.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import {
  delayAnswer,
  inFront,
  journeyServer,
  loseAnswer,
  type Page,
  pause,
  pauseBetweenPresses,
  Phone,
  scroll,
  see,
  settled,
  showTiles,
  signedIn,
  signIn,
  tapTwice,
} from './application';

const server = journeyServer();
let writer: Page;
let reader: Page;

/**
 * A locator searches anew each time it is used. One that is kept in a constant, such as `field`
 * further down, therefore still works after the page has been left, reopened or reloaded.
 */
const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true }).first();
const picture = {
  name: 'ward.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR4nGNgYGD4DwABBAEAX+XDSwAAAABJRU5ErkJggg==',
    'base64',
  ),
};

async function openComposer(page: Page) {
  await shown(page, 'home_post_button').click();
  await shown(page, 'post_menu_activity').click();
  await shown(page, 'add_feed_text_input').waitFor();
}

async function openPosts(page: Page, tab: 'Hot' | 'New' | 'Follow') {
  await shown(page, 'tab_circle').click();
  await page.getByText(tab, { exact: true }).filter({ visible: true }).last().click();
}
/**
 * Where several back buttons are visible, this presses the last in document order, while `shown`
 * takes the first.
 */
const goBack = (page: Page) => page.getByTestId('nav_bar_left_btn').filter({ visible: true }).last().click();

before(async () => {
  // The second phone number makes the reader another member than the writer.
  [writer, reader] = await Promise.all([signedIn(server), signedIn(server, { phone: '13800000002' })]);
});

it('lets another member read a post and answer it', async () => {
  await openComposer(writer);
  await shown(writer, 'add_feed_text_input').fill('The pain card works at night too');
  await shown(writer, 'nav_bar_right_btn').click();

  await openPosts(reader, 'New');
  await reader.getByText('The pain card works at night too').click();
  await shown(reader, 'articleDetail_comment_input').click();
  await shown(reader, 'article_comment_input').fill('Which one do you use?');
  await shown(reader, 'send_comment').click();
  await see(reader, 'Comment 1');

  await openPosts(writer, 'New');
  await writer.getByText('The pain card works at night too').click();
  await see(writer, 'Which one do you use?');
  await goBack(writer);
});

it('shows a like before the server has answered, and takes it back when that refuses', async () => {
  let refuse = () => {};
  const refused = new Promise<void>((resolve) => (refuse = resolve));
  // The like is held until `refuse` runs and never reaches the server. The 1 beside the heart
  // therefore comes from the page alone, and the 0 afterwards from taking it back.
  await reader.route('**/FeedItem/Like', async (route) => {
    await refused;
    await route.fulfill({ json: { error: 'Not today' } });
  });
  const heart = shown(reader, 'articleDetail_like_icon');
  await heart.click();
  await heart.getByText('1').waitFor();
  refuse();
  await see(reader, 'Not today');
  await heart.getByText('0').waitFor();
  await reader.unroute('**/FeedItem/Like');
});

it('lets a member pass a post on once, until its author takes it away', async () => {
  const repost = async (note: string) => {
    await shown(reader, 'articleDetail_share_icon').click();
    await reader.getByText('Repost').click();
    await shown(reader, 'add_feed_text_input').fill(note);
    await shown(reader, 'nav_bar_right_btn').click();
  };
  // The first repost stays without an answer until `answer` is called, so the second one, with its
  // changed text, meets it while it is still on its way.
  const answer = await delayAnswer(reader, '**/FeedItem/Share');
  await repost('For the night shift');
  // Whoever opens the page again meanwhile has the text there, and may change it.
  await pauseBetweenPresses(reader);
  await repost('For the night shift!');
  await see(reader, 'It is still being sent');
  await answer();
  await shown(reader, 'add_feed_text_input').fill('');
  await goBack(reader);
  await goBack(reader);

  await writer.reload();
  await openPosts(writer, 'Follow');
  // `getByText` also matches part of a text. Had the second repost, which ends in an exclamation
  // mark, been sent too, there would be two matches, and Playwright refuses to click when a
  // locator is ambiguous.
  await writer.getByText('For the night shift').click();
  await shown(writer, 'original_feed').click();
  await see(writer, 'Comment 1');
  await tapTwice(shown(writer, 'nav_bar_right_btn'), 'action_sheet_item_0');
  await writer.getByText('Delete').click();
  await goBack(writer);

  // The reader's list was loaded before the deletion and still shows the post. Only opening it
  // reveals that it is gone.
  await reader.getByText('The pain card works at night too').filter({ visible: true }).first().click();
  await see(reader, 'This item has been removed');
  await goBack(reader);
  // Neither the post nor its repost stays in any list.
  await settled(reader);
  assert.equal(await reader.getByText('The pain card works at night too').count(), 0);
});

it('shows pictures in full, page by page, and saves them', async () => {
  await openPosts(reader, 'Hot');
  await shown(reader, 'content_summary').click();
  await shown(reader, 'slide_0').click();
  // A new scene takes no touches at first, which hovering waits for and a drag does not.
  await reader.getByText('1/3').hover();
  await reader.mouse.move(300, 400);
  await reader.mouse.down();
  // The drag goes 240 pixels to the left, in ten steps, so that the page receives movements in
  // between and not a single jump.
  await reader.mouse.move(60, 400, { steps: 10 });
  await reader.mouse.up();
  await see(reader, '2/3');
  // While the pictures still move, a touch holds them and presses nothing.
  const second = reader.getByTestId('download_image').nth(1);
  await second.hover();
  await pause(reader, 300);
  // The download is awaited from before the click, so that a quick one is not missed. The file
  // name then shows that the second picture was saved, not the first.
  const saved = reader.waitForEvent('download');
  await second.click();
  assert.equal((await saved).suggestedFilename(), 'knee-first-steps.jpg');
});

it('keeps a post whose picture could not be stored, and sends it once', async () => {
  const text = 'First evening out of bed';
  // Only the upload of the picture fails. The post itself must then stay in the composer, with its
  // text and its picture, for a second attempt.
  await writer.route('**/oss/*/', (route) => route.abort());
  await shown(writer, 'tab_feeds').click();
  await openComposer(writer);
  await shown(writer, 'add_feed_text_input').fill(text);
  await shown(writer, 'upload_picture').click();
  // The wait for the file chooser has to be running when the click opens it, so both start
  // together.
  const [chooser] = await Promise.all([
    writer.waitForEvent('filechooser'),
    shown(writer, 'action_sheet_item_0').click(),
  ]);
  await chooser.setFiles(picture);
  await writer.getByRole('button', { name: 'Picture 1' }).waitFor();
  await shown(writer, 'nav_bar_right_btn').click();
  await see(writer, 'Failed to upload image data to cloud server');

  await writer.unroute('**/oss/*/');
  await openComposer(writer);
  assert.equal(await shown(writer, 'add_feed_text_input').inputValue(), text);
  await writer.getByRole('button', { name: 'Picture 1' }).waitFor();
  // The list is opened only after the server has answered, so that it can contain the post. A
  // count of 1 then shows that the failed attempt left no second copy.
  const answered = writer.waitForResponse('**/Post/SavePost');
  await shown(writer, 'nav_bar_right_btn').click();
  await answered;
  await openPosts(writer, 'New');
  await see(writer, text);
  assert.equal(await writer.getByText(text).count(), 1);
});

it('lets a late answer close no other page, and a lost one send nothing twice', async () => {
  await openPosts(writer, 'Hot');
  await shown(writer, 'content_summary').click();
  const sent: string[] = [];
  writer.on('request', (request) => sent.push(new URL(request.url()).pathname));
  // The leading slash in the names passed here matters: `/ReplyComment` does not end in
  // `/Comment`, so replies are not counted as plain comments. Using `pathname` keeps a query
  // string from spoiling the comparison.
  const times = (operation: string) => sent.filter((path) => path.endsWith(operation)).length;

  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  // The report waits on the promise until `answer` is called, by which time the member has gone on
  // to write a comment.
  await writer.route('**/FeedItem/Report', async (route) => {
    await answered;
    await route.continue();
  });
  await shown(writer, 'nav_bar_right_btn').click();
  await writer.getByText('Report', { exact: true }).click();
  await writer.getByRole('radio').first().click();
  const submit = writer.getByTestId('nav_bar_right_btn').filter({ visible: true }).last();
  await submit.click();
  await pauseBetweenPresses(writer);
  // `force` skips Playwright's wait for a button that can be pressed, so the second press is made
  // whatever state the button is in. The count of 1 below shows that it sent nothing.
  await submit.click({ force: true });
  await goBack(writer);
  await shown(writer, 'comment_text').click();
  const field = shown(writer, 'article_comment_input');
  await field.fill('Said once');
  // The answer arrives while the comment field is open. If it closed whatever page is in front,
  // the steps that follow would no longer find the field's send button.
  answer();
  await see(writer, 'Submitted');
  assert.equal(times('/FeedItem/Report'), 1);

  // The text is a reply to a comment, and is still one when it is restored.
  await writer.route('**/FeedItem/ReplyComment', loseAnswer);
  // With the comments out of reach as well, the page cannot look up whether the reply was stored,
  // and can only say that it may have been.
  await writer.route('**/FeedItem/GetComments?*', (route) => route.abort());
  await shown(writer, 'send_comment').click();
  await see(writer, /It may have arrived/);
  await writer.unroute('**/FeedItem/GetComments?*');
  await goBack(writer);
  await shown(writer, 'content_summary').click();
  await shown(writer, 'articleDetail_comment_input').click();
  assert.equal(await field.inputValue(), 'Said once');
  // The comments can be read again by now. This press shows the reply that is already there and
  // empties the field; the counts of 1 and 0 prove that it neither repeated the reply nor sent the
  // text as a plain comment.
  await shown(writer, 'send_comment').click();
  await see(writer, 'Said once');
  await shown(writer, 'articleDetail_comment_input').click();
  assert.equal(await field.inputValue(), '');
  assert.deepEqual([times('/FeedItem/ReplyComment'), times('/FeedItem/Comment')], [1, 0]);

  await field.fill('Said at once');
  // This time only the answer is lost and the comments stay readable, so the comment appears and
  // the field is emptied without a second press.
  await writer.route('**/FeedItem/Comment', loseAnswer);
  await shown(writer, 'send_comment').click();
  await see(writer, 'Said at once');
  // The page goes down to it.
  await writer.waitForFunction(() =>
    [...document.querySelectorAll('[data-testid=comment_text]')].some((row) => {
      // A height above 0 leaves out rows that are not laid out, and the comparison with
      // `innerHeight` demands that the row ends above the lower edge of the window. Being in the
      // document is not enough.
      const { height, bottom } = row.getBoundingClientRect();
      return row.textContent === 'Said at once' && height > 0 && bottom < innerHeight;
    }),
  );
  await shown(writer, 'articleDetail_comment_input').click();
  assert.equal(await field.inputValue(), '');
});

it('offers a post again that was on its way when the application ended, unless it has arrived', async () => {
  await goBack(writer);
  const field = shown(writer, 'add_feed_text_input');
  for (const [text, arrives] of [
    ['The lift is working again', true],
    ['So is the coffee machine', false],
  ] as const) {
    // The page gets no answer in either case. With `arrives`, `route.fetch` still delivers the
    // post to the server; without it, the request simply hangs and the server never hears of it.
    await writer.route('**/Post/SavePost', (route) => (arrives ? void route.fetch() : undefined));
    await pauseBetweenPresses(writer);
    await shown(writer, 'tab_feeds').click();
    await openComposer(writer);
    await field.fill(text);
    const sent = writer.waitForRequest('**/Post/SavePost');
    await shown(writer, 'nav_bar_right_btn').click();
    await sent;
    // The reload must not come before the page has noted its attempt in `localStorage`, because
    // that note is what survives it.
    await writer.waitForFunction(() => Object.keys(localStorage).some((key) => key.includes('lastTry')));
    await writer.reload();
    await writer.unroute('**/Post/SavePost');

    await openComposer(writer);
    // A post that has arrived must not be offered again, so the field stays empty. One that has
    // not is back in the field and is sent by a press. Both ways end with the text in the list
    // exactly once.
    if (arrives) {
      await settled(writer);
      assert.equal(await field.inputValue(), '');
      await goBack(writer);
    } else {
      await writer.waitForFunction((kept) => document.querySelector('textarea')?.value === kept, text);
      await shown(writer, 'nav_bar_right_btn').click();
    }
    await openPosts(writer, 'New');
    await see(writer, text);
    assert.equal(await writer.getByText(text).count(), 1);
  }
});

it('loads further comments for who scrolls fast right after the start, and again after a failure', async () => {
  const { page, context } = await Phone.open(server);
  let fails = true;
  await page.route('**/FeedItem/GetComments?*', async (route) => {
    // The first request may carry no `skip`, and `Number(null)` is 0. With `skip` at 10 the
    // made-up comments run from "Remark 10" to "Remark 19", which completes the total of 20.
    const skip = Number(new URL(route.request().url()).searchParams.get('skip'));
    const Comments = Array.from({ length: 10 }, (_, at) => ({ kqvId: `${skip + at}`, Text: `Remark ${skip + at}` }));
    // A `skip` of 0 is falsy, so the first ten comments load even while `fails` is true. Only the
    // further ones are refused.
    await route.fulfill({ json: skip && fails ? { error: 'Not now' } : { data: { Comments, Total: 20 } } });
  });
  await signIn(page, server);
  await page.getByTestId('home_feed').hover();
  await page.mouse.wheel(0, 900);
  await shown(page, 'content_summary').click();
  await page.getByText('Remark 0').waitFor();
  await page.mouse.move(195, 500);
  const failure = page.getByText('Loading failed');
  // `isVisible` answers at once without waiting, so the loop keeps scrolling until the failure is
  // in view.
  while (!(await failure.isVisible())) await scroll(page, 900);
  // The switch has to be turned before the click, because the click starts the new attempt.
  fails = false;
  await failure.click();
  await page.getByText('Remark 10').waitFor();
  await context.close();
});

it('lists what the member does to an item that was opened from the own activities', async () => {
  await showTiles(writer, { 'My activities': ['activityList', { memberId: 'lin-yue', userId: 'lin-yue' }] });
  await writer.goto(server.address);
  await openComposer(writer);
  await shown(writer, 'add_feed_text_input').fill('Rounds begin at eight');
  await shown(writer, 'nav_bar_right_btn').click();
  await see(writer, 'Published');
  await writer.getByText('My activities').click();
  const openTab = async (name: string) => {
    await writer.getByRole('tab').filter({ hasText: name }).click();
    await settled(writer);
  };
  // Each list is opened once before the member does anything, so the new like and comment have to
  // find their way into lists that were already shown. Posts comes last because the item is opened
  // from there.
  for (const name of ['Like', 'Comment', 'Posts']) await openTab(name);
  await writer.getByText('Rounds begin at eight').filter({ visible: true }).last().click();
  await shown(writer, 'articleDetail_like_icon').click();
  await shown(writer, 'articleDetail_comment_input').click();
  await shown(writer, 'article_comment_input').fill('Bring the new charts.');
  await shown(writer, 'send_comment').click();
  await see(writer, 'Comment 1');
  await goBack(writer);
  await openTab('Comment');
  await inFront(writer.getByText('Bring the new charts.')).waitFor();
  await openTab('Like');
  await inFront(writer.getByText('Rounds begin at eight')).waitFor();
});
