import assert from 'node:assert/strict';
import { after, before, it } from 'node:test';
import { type Page, Phone, SAMPLE, see, Server, signIn } from './application';

const server = new Server();
let writer: Page;
let reader: Page;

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

/** The newest posts of everybody. */
async function openNewPosts(page: Page) {
  await shown(page, 'tab_circle').click();
  await page.getByText('New', { exact: true }).click();
}

before(async () => {
  await server.start();
  ({ page: writer } = await Phone.open(server));
  ({ page: reader } = await Phone.open(server));
  await signIn(writer, server);
  await signIn(reader, server, { ...SAMPLE, phone: '13800000002' });
});
after(async () => {
  await Phone.closeAll();
  await server.remove();
});

it('lets another member read a post and answer it', async () => {
  await openComposer(writer);
  await shown(writer, 'add_feed_text_input').fill('The pain card works at night too');
  await shown(writer, 'nav_bar_right_btn').click();

  await openNewPosts(reader);
  await reader.getByText('The pain card works at night too').click();
  await shown(reader, 'articleDetail_comment_input').click();
  await shown(reader, 'article_comment_input').fill('Which one do you use?');
  await shown(reader, 'send_comment').click();
  await see(reader, 'Comment 1');

  await openNewPosts(writer);
  await writer.getByText('The pain card works at night too').click();
  await see(writer, 'Which one do you use?');
  await writer.getByTestId('nav_bar_left_btn').last().click();
});

it('keeps a post whose picture could not be stored, and sends it once', async () => {
  const text = 'First evening out of bed';
  await writer.route('**/oss/*/', (route) => route.abort());
  await shown(writer, 'tab_feeds').click();
  await openComposer(writer);
  await shown(writer, 'add_feed_text_input').fill(text);
  await shown(writer, 'upload_picture').click();
  const [chooser] = await Promise.all([
    writer.waitForEvent('filechooser'),
    shown(writer, 'action_sheet_item_0').click(),
  ]);
  await chooser.setFiles(picture);
  await writer.getByLabel('Picture 1').waitFor();
  await shown(writer, 'nav_bar_right_btn').click();
  await see(writer, 'Failed to upload image data to cloud server');

  await writer.unroute('**/oss/*/');
  await openComposer(writer);
  assert.equal(await shown(writer, 'add_feed_text_input').inputValue(), text);
  await writer.getByLabel('Picture 1').waitFor();
  const answered = writer.waitForResponse('**/Post/SavePost');
  await shown(writer, 'nav_bar_right_btn').click();
  await answered;
  await openNewPosts(writer);
  await see(writer, text);
  assert.equal(await writer.getByText(text).count(), 1);
});
