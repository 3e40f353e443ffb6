/*
 * Checks what happens after a disease is chosen from a search. For a patient the handler's answer
 * decides whether the screen stays or returns, and for a prescription the disease is handed over
 * and one route is closed. Both tests begin with open, which draws the screen with gout already
 * listed and runs a search that finds all three diseases.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as navigation from '../../navigations/navigation';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import type { AddDiseaseListParams } from '../../state/patientCare/sceneParams';
import { renderScreen } from '../../state/renderScreen';
import { showRootToast } from '../../utils/rootToast';
import AddDiseaseList from './AddDiseaseList';

jest.mock('../../services/api');
jest.mock('../../navigations/navigation');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

const [gout, zoster, migraine] = ['gout', 'zoster', 'migraine'].map((TagId) => ({ TagId, TagName: { en: TagId } }));
const press = (id: string) => act(async () => fireEvent.press(screen.getByTestId(`add_${id}`)));

/**
 * The tags are left out of the parameters because open fixes them to gout.
 */
async function open(params: Omit<AddDiseaseListParams, 'tags'>) {
  await translationsReady;
  // Forgets the calls of the test before, so that the counts below start at 0.
  jest.clearAllMocks();
  jest.mocked(navigation.isShownRoute).mockReturnValue(true);
  jest.mocked(api.search).mockResolvedValue({ Tags: [gout, zoster, migraine] });
  // The timers are replaced before the screen is drawn, so that its delays run on the test's
  // clock. Advancing by 400 ms lets the search go out without a real wait, and real timers return
  // before the presses.
  jest.useFakeTimers();
  renderScreen(<AddDiseaseList tags={[gout]} {...params} />);
  fireEvent(screen.getByPlaceholderText('Search Disease'), 'submitEditing', { nativeEvent: { text: 'o' } });
  await act(async () => void jest.advanceTimersByTime(400));
  jest.useRealTimers();
}

test("a patient's new disease is told of once it is saved, and one visit adds one", async () => {
  // Handed out in order: false for zoster, then true for migraine.
  const outcomes = [false, true];
  const actionHandler = jest.fn(async () => outcomes.shift()!);
  await open({ actionHandler });
  await press('gout');
  // Gout is listed already, so pressing it must not reach the handler.
  expect(actionHandler).not.toHaveBeenCalled();

  await press('zoster');
  // After false there is neither a message nor a way back, which leaves the screen open for
  // another try.
  expect([jest.mocked(showRootToast).mock.calls, jest.mocked(navigation.popToScene).mock.calls]).toEqual([[], []]);
  await press('migraine');
  expect(actionHandler).toHaveBeenLastCalledWith(migraine);
  expect(showRootToast).toHaveBeenCalledWith('Saved');
  expect(navigation.returnFrom).toHaveBeenCalledWith(undefined, 'patientDetail');
  await press('zoster');
  // Still the two calls for zoster and migraine: once one disease is saved, a further press does
  // nothing.
  expect(actionHandler).toHaveBeenCalledTimes(2);
});

test('a prescription gets its diagnosis, and only the search closes', async () => {
  // This handler returns nothing, unlike the one above, and the search must close all the same,
  // without a message.
  const actionHandler = jest.fn();
  await open({ actionHandler, fromPrescription: true, enableDiagnosisCode: true });
  expect(api.search).toHaveBeenCalledWith({ skip: 0, take: 20, st: 'o', type: 'Icd', enableDiagnosisCode: true });
  await press('zoster');
  expect(actionHandler).toHaveBeenCalledWith(zoster);
  expect(navigation.closeRoute).toHaveBeenCalledTimes(1);
  expect(showRootToast).not.toHaveBeenCalled();
});
