/*
 * Drives the page where members hand in their papers, in a browser against the journeys' server.
 * The first journey draws a signature, has papers declined and hands them in again. The other two
 * hold an upload back, end the session or leave the page meanwhile, and then let the upload
 * finish, which may cause no request for a certificate. The helpers work on the shared `page`, so
 * a test has to set it before it calls them.
 */
import assert from 'node:assert/strict';
import { it } from 'node:test';
import { addPicture, enterPassword, journeyServer, type Page, pressAgain, see, signedIn, taken } from './application';

const server = journeyServer();
let page: Page;

const press = (testId: string) => page.getByTestId(testId).click();

/** Hands an identity card in. Its picture is stored once the returned function is called. */
async function submitSlowly() {
  let arrive = () => {};
  // The executor runs at once, so `arrive` is already the resolver when it is returned. Until it
  // is called, uploads wait in the route below; afterwards they pass straight through.
  const held = new Promise<void>((resolve) => (arrive = resolve));
  // Waiting starts before the clicks, because a request that was sent earlier would be missed.
  const uploading = page.waitForRequest('**/oss/**');
  await page.route('**/oss/**', (route) => held.then(() => route.continue()));
  await press('submit_identity');
  await press('dialog_right_btn');
  await uploading;
  return arrive;
}

async function assertNotHandedIn(arrive: () => void) {
  const sent: string[] = [];
  page.on('request', (request) => sent.push(request.url()));
  // Both listeners stand before the upload is let go: what follows from it may come at once.
  const stored = page.waitForResponse('**/oss/**');
  arrive();
  await taken(page, stored);
  assert.deepEqual(
    sent.filter((url) => url.includes('Certificate')),
    [],
  );
}

it('takes papers and a signature, tells why they were declined, and takes them again', async () => {
  page = await signedIn(server, { phone: '13800000013' });
  await page.goto(`${server.address}/authenticationLink`);

  await press('set_signature');
  // Hovering waits until the pad is visible and stands still, so the box measured next is where
  // the mouse has to draw.
  await page.getByTestId('signature_pad').hover();
  const pad = (await page.getByTestId('signature_pad').boundingBox())!;
  await page.mouse.move(pad.x + 40, pad.y + 80);
  await page.mouse.down();
  // Twelve steps make a line of twelve moves, 160 pixels across and 120 down, rather than a single
  // jump.
  await page.mouse.move(pad.x + 200, pad.y + 200, { steps: 12 });
  await page.mouse.up();
  const signed = page.waitForRequest('**/Profile/SetSignature');
  await press('signature_save');
  assert.match((await signed).postDataJSON().SignatureFile, /^data:image\/png;base64,.{1000}/);
  await page.getByTestId('signature_pad').waitFor({ state: 'detached' });

  for (const block of ['papers_qualification', 'papers_license', 'papers_title']) await addPicture(page, block);
  await press('submit_practice');
  await press('dialog_right_btn');
  await see(page, 'Verifying. Please be patient.');
  await see(page, /practice license is missing/);

  await press('submit_practice');
  await addPicture(page, 'papers_license', 2);
  await pressAgain(page, 'submit_practice');
  await press('dialog_right_btn');
  await see(page, 'Verifying. Please be patient.');
  // `count` does not wait, so the notice has to be gone before the button is counted.
  await page.getByText('Verifying. Please be patient.').waitFor({ state: 'detached' });
  assert.equal(await page.getByTestId('submit_practice').count(), 0);
});

it('stores an identity card for nobody else when its member’s session ends while it is uploaded', async () => {
  page = await signedIn(server, { phone: '13800000022' });
  // The first request with this header yields the session that is ended from outside further down.
  const asked = page.waitForRequest((request) => Boolean(request.headers().authorization));
  await page.goto(`${server.address}/authenticationLink`);
  const { authorization } = (await asked).headers();
  await page.getByText('Profile', { exact: true }).click();
  await addPicture(page, 'papers_identity');

  const arrive = await submitSlowly();

  // This goes past the application's own code, which therefore still takes its member for signed
  // in.
  await page.request.post(`${server.address}/mbl/User/Logout`, { headers: { authorization }, data: {} });
  // Coming back to the application sends a request, which shows that the session has ended.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await enterPassword(page, server, { phone: '13800000024' });
  await press('login_phone_submit');
  // The page that the link had opened comes back.
  await page.getByTestId('papers_identity').waitFor({ state: 'attached' });

  await assertNotHandedIn(arrive);
});

it('lets a member leave while papers are uploaded, and hands nothing in that was given up', async () => {
  page = await signedIn(server, { phone: '13800000022' });
  await page.goto(`${server.address}/authenticationLink`);
  await page.getByText('Profile', { exact: true }).click();
  await addPicture(page, 'papers_identity');
  const arrive = await submitSlowly();
  // A percentage such as `45%` shows that the upload is under way when the member leaves.
  await see(page, /^\d+%$/);
  await press('nav_bar_left_btn');
  await press('dialog_right_btn');
  await page.getByTestId('papers_identity').waitFor({ state: 'detached' });
  await assertNotHandedIn(arrive);
});
