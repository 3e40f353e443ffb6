/*
 * Lets a doctor write prescriptions and medication advice from a patient's chat, through restarts,
 * lost answers, a second window and another device. The helpers act on whatever `page` currently
 * refers to, which lets the same steps run elsewhere while that variable is exchanged. The tests
 * continue in the chat where the previous one stopped, and later ones need the messages that
 * earlier ones have sent. An editor counts as closed once its submit button has left the document.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import {
  journeyServer,
  loseAnswerAndLooks,
  openBeside,
  type Page,
  pauseBetweenPresses,
  Phone,
  pickFromPanel,
  see,
  signedIn,
  signIn,
  taken,
  tapField,
  typedIsKept,
} from './application';

const server = journeyServer();
let page: Page;

const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true });
const press = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last().click();
const search = async (text: string) => {
  // The search is expected to have the focus by itself; `fill` waits until some input does.
  await page.locator('input:focus').fill(text);
  await page.keyboard.press('Enter');
};
const addDiagnosis = async (name: string) => {
  await press('+ Add Diagnosis');
  await search(name);
  await page.getByLabel(`Add ${name}`, { exact: true }).click();
  await see(page, 'Patient Information');
};
const findDrug = async (name: string, specification: string) => {
  await press('+ Add Drug');
  await search(name);
  await shown(specification).last().click();
  await page.getByTestId('add_drug').waitFor();
};
const choose = async (row: string, word: string) => {
  // The label is matched only up to its full-width colon, so the row is found whatever stands
  // after it.
  await page.getByLabel(new RegExp(`^${row}：`)).click();
  await press(word);
};
const open = async (editor: string) => {
  await pickFromPanel(page, editor);
  await see(page, 'Patient Information');
};
const submit = async () => {
  await page.getByTestId('prescription_submit').filter({ visible: true }).click();
  await press('Confirm');
  await page.getByTestId('prescription_submit').waitFor({ state: 'detached' });
};

const CHAT = '**/CareChat/GetMessages2?*';
const goBack = () => page.getByTestId('nav_bar_left_btn').filter({ visible: true }).last().click();
const enterChat = async (name: RegExp) => {
  await shown(name).click();
  await page.getByTestId('chat_more').waitFor();
};

const openChats = async () => {
  await press('Studio');
  await press('Messages');
};

before(async () => {
  ({ page } = await Phone.open(server, { viewport: { width: 360, height: 740 } }));
  await signIn(page, server);
  await openChats();
});

/**
 * The newest message stands at `scrollTop` 0 in this list, so the largest offset leads away from
 * it. The browser cuts `scrollHeight` down to the furthest position there is.
 */
const readFurtherUp = () => page.getByTestId('chat_messages').evaluate((list) => (list.scrollTop = list.scrollHeight));
const seeNewest = async () =>
  page.waitForFunction((list) => !list!.scrollTop, await page.getByTestId('chat_messages').elementHandle());

/** The browser loses the page, and the doctor opens the editor again. */
const restart = async () => {
  await typedIsKept(page);
  await page.reload();
  await openChats();
  await enterChat(/^Hu Xin/);
  await open('prescription');
};
const line = '口服：每8小时1次, 一次7.5ml';
const prescribe = async () => {
  await addDiagnosis('Migraine with aura');
  await findDrug('ibuprofen oral', '100ml * 1瓶');
  await choose('Frequency', '每8小时1次');
  await page.getByLabel('Dose (ml)').fill('1/2');
  await page.getByLabel('Days (天)').fill('3');
  await page.getByLabel('Quantity (盒)').fill('1');
  await see(page, 'Enter a number such as 0.5 or 1000');
  // The dose "1/2" is not accepted as a number. The forced press shows that the button then does
  // not even ask for confirmation.
  await page.getByTestId('add_drug').click({ force: true });
  assert.equal(await shown('Confirm').count(), 0);
  // 2,5 is typed in its place and corrected to 7,5.
  await tapField(page.getByLabel('Dose (ml)'));
  // The field goes from "2,5" to ",5" and then to "7,5". The comma counts as a decimal sign, so
  // the finished line reads 7.5ml.
  for (const key of ['2', ',', '5', 'Home', 'Delete', '7']) await page.keyboard.press(key);
  await pauseBetweenPresses(page);
  await page.getByTestId('add_drug').click();
  await press('Confirm');
  await see(page, line);
};

it('sends what was written before a restart once, and the same again when it is meant anew', async () => {
  await enterChat(/^Hu Xin/);
  await open('prescription');
  await prescribe();
  await restart();
  await see(page, /was not saved\. Go on with it/);
  assert.equal(await shown(line).count(), 0);
  await press('Go On');
  await see(page, line);

  // With the chat unreadable as well, the page cannot find out whether the prescription was
  // stored, and says so.
  await loseAnswerAndLooks(page, '**/CreatePrescription', CHAT);
  await page.getByTestId('prescription_submit').click();
  await press('Confirm');
  await see(page, 'No answer came. It may have arrived');
  await page.unrouteAll();
  // After the restart the application looks the prescription up on the server. Once that answer is
  // in, no draft may be offered, since the prescription did arrive.
  const arrival = page.waitForResponse('**/GetPrescriptionDetail?*');
  await restart();
  await taken(page, arrival);
  assert.equal(await shown(/was not saved/).count(), 0);
  await prescribe();
  await submit();
  // `nth` counts from zero, so this waits for a second card: one from the send whose answer was
  // lost, and one from the same prescription written anew. Only the first of them was a draft that
  // must not be repeated.
  await page.getByTestId('chat_messages').getByText('Prescription', { exact: true }).nth(1).waitFor();
});

/** Takes some steps in another window or on another device. */
const elsewhere = async (other: Page, steps: () => Promise<unknown>) => {
  const here = page;
  // The helpers look up `page` at each call, so the steps must be awaited to the end before it is
  // set back, and nothing may run on the first page meanwhile.
  page = other;
  await steps();
  page = here;
};
const openEditor = async () => {
  await openChats();
  await enterChat(/^Hu Xin/);
  await open('prescription');
};

it('has no draft left in one window of what another one has sent', async () => {
  await open('prescription');
  await prescribe();
  await typedIsKept(page);
  const beside = await openBeside(page, server);
  await elsewhere(beside, async () => {
    await openEditor();
    // The other window offers the draft that was typed in this one, so the two share what is kept.
    await press('Go On');
    await see(page, line);
    await submit();
  });
  await beside.close();
  // Nothing is pressed in this window: the line has to vanish because the other one has sent it.
  // The editor then closes without a question, as there is nothing left to lose.
  await shown(line).waitFor({ state: 'detached' });
  assert.equal(await shown(/was not saved/).count(), 0);
  await goBack();
  await page.getByTestId('prescription_submit').waitFor({ state: 'detached' });
});

it('asks before it sends what the doctor has sent from another device', async () => {
  await open('prescription');
  await prescribe();
  // Another device knows nothing of the draft here, so the prescription is written there from the
  // beginning, with no "Go On".
  await elsewhere(await signedIn(server), async () => {
    await openEditor();
    await prescribe();
    await submit();
  });
  await page.getByTestId('prescription_submit').click();
  await press('Confirm');
  await see(page, /the patient has received another from you: Ibuprofen oral suspension/);
  // The left button sends nothing, and the doctor then leaves the editor and gives the draft up.
  await page.getByTestId('dialog_left_btn').click();
  await goBack();
  await page.getByTestId('dialog_right_btn').click();
  await page.getByTestId('prescription_submit').waitFor({ state: 'detached' });
});

it('brings a drug from the search to the pharmacist as the doctor has entered it', async () => {
  await see(page, 'was approved by pharmacist');
  await press('View');
  await see(page, 'Prescription Details');
  await see(page, '口服：每8小时1次, 一次7.5ml');
  await see(page, 'x1 box');
  await goBack();
});

it('shows what was just sent to a doctor who had read further up, and its chat on top of the list', async () => {
  await readFurtherUp();
  await open('prescription');
  await prescribe();
  await submit();
  await see(page, 'Sent successfully');
  await seeNewest();
  // The panel still shows its second page.
  const { x } = (await page.getByTestId('extra_prescription').boundingBox())!;
  assert.ok(x > 0 && x < 360, `The entry stands at ${x}`);
  await goBack();
  await page.getByTestId('patientChat_card_0').getByText('[Prescription]').waitFor();
  await enterChat(/^Hu Xin/);
});

it('advises a device with the quantity that was picked, which the chat shows although no answer came', async () => {
  await readFurtherUp();
  await open('medication_advice');
  await addDiagnosis('Tension-type headache');
  await findDrug('stimulator', '30分钟 * 12次 * 1盒');
  await page.getByLabel(/^数量：/).click();
  await press('2');
  await press('袋');
  await page.getByTestId('picker_confirm').click();
  await see(page, '2 袋');
  await page.getByTestId('add_drug').click();
  await press('Confirm');
  await see(page, 'x2 袋');
  await see(page, '外用：按需, 一次30分钟');
  await loseAnswerAndLooks(page, '**/Pharmacy/CreatePrescription', CHAT);
  await page.getByTestId('prescription_submit').click();
  await press('Confirm');
  await see(page, 'No answer came. It may have arrived');
  await page.unrouteAll();
  // The doctor does not send it again.
  await goBack();
  await page.getByTestId('dialog_right_btn').click();
  await page.getByTestId('prescription_submit').waitFor({ state: 'detached' });
  // The doctor left without sending again, yet the chat must show the advice. `waitFor` fails on
  // more than one match, so this also rules out a duplicate.
  await page.getByTestId('chat_messages').getByText('Medication Advice', { exact: true }).waitFor();
  await seeNewest();
});

it('takes back what was just sent', async () => {
  await page.getByTestId('chat_messages').getByText('Medication Advice', { exact: true }).hover();
  // The button is held down until the menu appears and let go only then, since a short click would
  // be no long press.
  await page.mouse.down();
  await see(page, '撤回');
  await page.mouse.up();
  await press('撤回');
  await see(page, '你撤回了一条消息');
  await goBack();
});

it('begins again with what the pharmacist has refused, and sends it only once it is changed', async () => {
  await enterChat(/^Wang X/);
  await press('Resubmit');
  await see(page, '口服：每6小时1次, 一次0.1g');
  // The refused prescription is still unchanged here. The press is forced so that it happens
  // regardless of the button's state, and no question may follow.
  await page.getByTestId('prescription_submit').click({ force: true });
  assert.equal(await shown('Confirm to send to patient?').count(), 0);
  await page.getByLabel('Delete Tramadol sustained-release tablets').click();
  await press('Confirm');
  await findDrug('paracetamol', '0.65g * 18片 * 1盒');
  await choose('Frequency', '每日2次');
  await page.getByLabel('Dose (g)').fill('0.65');
  await page.getByLabel('Days (天)').fill('7');
  await page.getByLabel('Quantity (盒)').fill('1');
  await page.getByTestId('add_drug').click();
  await press('Confirm');
  await see(page, '口服：每日2次, 一次0.65g');
  await submit();
  await see(page, /Paracetamol sustained-release tablets 0\.65g/);
});
