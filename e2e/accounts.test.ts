import assert from 'node:assert/strict';
import { after, afterEach, before, it } from 'node:test';
import {
  type BrowserContext,
  enterPassword,
  type Page,
  Phone,
  pressAgain,
  SAMPLE,
  see,
  Server,
  signIn,
} from './application';

const server = new Server();
let context: BrowserContext;
let page: Page;

const open = async () => ({ context, page } = await Phone.open(server));

before(() => server.start());
afterEach(() => context.close());
after(async () => {
  await Phone.closeAll();
  await server.remove();
});

it('signs a member in with a password, through a reload, and out again', async () => {
  await open();
  await signIn(page, server);
  await page.waitForTimeout(500); // The sign-in is written in the background.
  await page.reload();
  await page.getByTestId('tab_profile').click();
  await page.getByTestId('me_logout').click();
  await page.getByTestId('login_input').waitFor();
  await page.reload();
  await page.getByTestId('login_input').waitFor();
});

it('signs a new member in with a code, after a wrong one', async () => {
  const phone = '13912345678';
  await open();
  await page.getByText('Agree', { exact: true }).click();
  await page.getByTestId('agree_check_box').click();
  await page.getByTestId('login_input').fill(phone);
  await page.getByTestId('login_next').click();
  await page
    .getByTestId('login_image_code_input')
    .fill(await server.read(new RegExp(`Picture code for ${phone}: (\\w+)`)));
  await page.getByTestId('login_get_code_btn').click();
  const code = await server.read(new RegExp(`^Code for ${phone}: (\\d+)`));

  await page.getByTestId('login_code_input').fill(code === '0000' ? '1111' : '0000');
  await page.getByTestId('login_phone_submit').click();
  await see(page, 'The code is not correct.');
  assert.equal(await page.getByTestId('login_phone_input').inputValue(), '139 1234 5678');

  await page.getByTestId('login_code_input').fill(code);
  await pressAgain(page, 'login_phone_submit');
  await page.getByTestId('tab_feeds').waitFor();
});

it('lets a visitor in without an account', async () => {
  await open();
  await page.getByText('Agree', { exact: true }).click();
  await page.getByText('Visitor Mode').click();
  await page.getByTestId('tab_feeds').waitFor();
});

it('tells of a wrong password, a missing network and a server that answers nonsense, and keeps what was typed', async () => {
  await open();
  await enterPassword(page, server, { ...SAMPLE, password: 'Wrong#12' });
  await page.getByTestId('login_phone_submit').click();
  await see(page, 'The user name or the password is not correct.');

  await context.setOffline(true);
  await pressAgain(page, 'login_phone_submit');
  await see(page, 'Please check your network connection and try again');
  await context.setOffline(false);

  await page.route('**/mbl/User/Login', (route) => route.fulfill({ body: '<html>Bad gateway</html>', status: 502 }));
  await pressAgain(page, 'login_phone_submit');
  await see(page, 'Request failed. Please try again later');

  await page.unroute('**/mbl/User/Login');
  assert.equal(await page.getByTestId('login_password_input').inputValue(), 'Wrong#12');
  await page.getByTestId('login_password_input').fill(SAMPLE.password);
  await pressAgain(page, 'login_phone_submit');
  await page.getByTestId('tab_feeds').waitFor();
});
