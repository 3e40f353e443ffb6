/*
 * Takes two new members from the first start to a working account, one by phone number with a code
 * and one by e-mail with a confirmation link. Each test opens a phone of its own, so they share
 * only the server and the helpers, which act on whatever page is current. Both interrupt the way
 * on purpose: the first by a failed request and reloads, the second by trying to post before each
 * step is done.
 */
import { it } from 'node:test';
import {
  addPicture,
  agree,
  enterName,
  getCode,
  journeyServer,
  type Page,
  Phone,
  pressAgain,
  see,
  signInSaved,
  taken,
} from './application';

const server = journeyServer();
let page: Page;

const press = (testId: string) => page.getByTestId(testId).click();
/**
 * The text must match as a whole, so that a longer entry containing it isn't taken. Among several
 * visible matches the last in the document wins.
 */
const choose = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last().click();
/**
 * Waits until the element has left the document, so a form that is merely covered doesn't count as
 * closed.
 */
const isGone = (testId: string) => page.getByTestId(testId).waitFor({ state: 'detached' });

it('leads a new member through the base information into the application, also after a restart on the way', async () => {
  ({ page } = await Phone.open(server));
  await agree(page);
  const code = await getCode(page, server, '13912340000');
  await page.getByTestId('login_code_input').fill(code);
  await press('login_phone_submit');

  // A name that could not be sent stays in the form, even after a restart.
  await press('base_info_name');
  await page.route('**/Profile/UpdateMyName', (route) => route.abort());
  await page.getByTestId('full_name_input').fill('Fang Yuan');
  await press('nav_bar_right_btn');
  await see(page, /check your network/);
  await signInSaved(page);
  // Lifted before the reload, so that the second attempt with the same name can get through.
  await page.unroute('**/Profile/UpdateMyName');
  await page.reload();
  // The prompt is still there because the server never got the name; the typed one waits behind
  // 'Go On'.
  await see(page, 'Enter full name');
  await press('base_info_name');
  await page.getByText('Go On', { exact: true }).click();
  // The value of an input isn't text of the page, so getByText can't find it. Polling also allows
  // for a form that is filled a little after it opens.
  await page.waitForFunction(
    () => document.querySelector<HTMLInputElement>('[data-testid=full_name_input]')?.value === 'Fang Yuan',
  );
  await press('nav_bar_right_btn');
  await isGone('full_name_input');

  await press('base_info_type');
  await press('user_type_Physician');
  await see(page, 'Hospital');
  await press('base_info_hospital');
  await page.getByTestId('group_look_up_input').fill('Haiyun');
  await choose('Haiyun University Hospital');
  await isGone('group_look_up_input');
  await press('base_info_department');
  await choose('Anesthesiology');
  await choose('Day Surgery');
  await press('base_info_position');
  await choose('Resident');
  await see(page, 'Resident');

  // After this reload no form is open, so all four values must come from what was saved.
  await page.reload();
  for (const saved of ['Fang Yuan', 'Haiyun University Hospital', 'Day Surgery', 'Resident']) await see(page, saved);
  await press('enter_the_app');
  await page.getByTestId('tab_feeds').waitFor();
  // A second restart shows that the way through the base information is over: the application
  // opens on its tabs.
  await page.reload();
  await page.getByTestId('tab_feeds').waitFor();
});

it('leads a visitor who registers by e-mail in the USA over the welcome, the address and one photo ID to a post', async () => {
  const address = 'ana.reyes@example.com';
  ({ page } = await Phone.open(server));
  await agree(page);
  await page.getByText('Visitor Mode').click();
  // The same button is pressed four times in this test and leads further each time: to the
  // registration, to the note about the link, to the proof of identity and at last to the form for
  // a post.
  await press('home_post_button');
  await enterName(page, address);
  await page.getByTestId('login_password_input').fill('my pass word');
  // The click is passed as a function, and the result is the confirmation link meant for this
  // address.
  const link = await server.read(`Confirmation for ${address}`, () => press('login_email_submit'));
  await press('guide_pop_close');

  await press('home_post_button');
  await see(page, /Click the link you received/);
  // The link is opened outside the page, so the application isn't reloaded and has to learn of the
  // confirmation from its next request for the profile. The wait is set up first to catch that
  // answer.
  const known = page.waitForResponse('**/Profile/LandingProfile');
  await page.request.get(link);
  await taken(page, known);
  await pressAgain(page, 'home_post_button');
  await see(page, /verify your account/);
  await press('guide_pop_button');
  await addPicture(page, 'papers_identity');
  await press('submit_identity');
  // Again set up before the click that sets it off; the post button is pressed only after the
  // answer has been taken in.
  const accepted = page.waitForResponse('**/Profile/LandingProfile');
  await press('dialog_right_btn');
  await taken(page, accepted);
  await press('nav_bar_left_btn');
  await press('home_post_button');
  await page.getByTestId('add_feed_text_input').fill('Greetings from Chicago');
  await press('nav_bar_right_btn');
  await press('tab_circle');
  await choose('New');
  await see(page, 'Greetings from Chicago');
});
