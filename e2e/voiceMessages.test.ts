/*
 * Records voice messages in a chat, holding the button with the mouse, and checks that the
 * microphone is let go afterwards. The tests share one page and run in order: the second starts in
 * the chat that the first has opened, and counts the message that it has sent.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import { journeyServer, type Page, Phone, see, signIn } from './application';

const server = journeyServer();
let page: Page;

/**
 * Keeps the microphone's tracks, to see whether they still record. It is a string, because compiled code would call a
 * helper that the page does not have.
 */
const WATCH_MICROPHONE = `
  const tracks = [];
  const listen = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
  navigator.mediaDevices.getUserMedia = async (wanted) => {
    const sound = await listen(wanted);
    tracks.push(...sound.getTracks());
    return sound;
  };
  window.isListening = () => tracks.some(({ readyState }) => readyState === 'live');
`;
/**
 * The page defines this function itself, so it is called by a string that is evaluated there.
 */
const isListening = () => page.evaluate('isListening()');

const voices = () => page.getByTestId('voice_message');
const enterChat = async () => {
  await page
    .getByText(/^Hu Xin/)
    .filter({ visible: true })
    .click();
  await page.getByTestId('voice_toggle').click();
  await page.getByText('Voice can be up to 60s long.').waitFor();
};
/**
 * The mouse stays down, so the caller decides when the recording ends.
 */
const hold = async () => {
  await page.getByTestId('voice_button').hover();
  await page.mouse.down();
};

before(async () => {
  ({ page } = await Phone.open(server, {}, (opened) => void opened.addInitScript(WATCH_MICROPHONE)));
  await signIn(page, server);
  await page.getByText('Studio', { exact: true }).click();
  await page.getByText('Messages', { exact: true }).filter({ visible: true }).last().click();
});

it('sends what a doctor says, to be heard and to be read', async () => {
  await enterChat();
  await hold();
  await see(page, '00:02');
  await page.mouse.up();
  await voices().waitFor();
  assert.equal(await isListening(), false);

  const heard = page.waitForResponse((response) => /\/audio\/.*\.wav/.test(response.url()));
  await voices().click();
  const sound = await (await heard).body();
  // At 32,000 bytes a second, two seconds have to give more than 64,000.
  assert.ok(sound.length > 2 * 32_000, `${sound.length} bytes for two seconds`);
  await page.getByTestId('voice_text').click();
  await see(page, /^医生，我想问一下/);
});

it('stops listening when the doctor leaves in the middle, and sends nothing', async () => {
  await hold();
  await see(page, '00:01');
  assert.equal(await isListening(), true);
  await page.goBack();
  // The tracks may stop a moment after the chat is left, so this asks until they have.
  await page.waitForFunction('!isListening()');
  await page.mouse.up();
  await enterChat();
  // The one voice message is that of the first test; a second would come from the abandoned
  // recording.
  assert.equal(await voices().count(), 1);
});
