/*
 * Checks what the medicine page shows for a reply with content, one with just a name, and an empty
 * one.
 */
import { act, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import MedicineDetail from './MedicineDetail';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

// The empty object is a request that succeeds, yet the page must treat it as a failure.
test.each([
  [{ Warning: '慎用' }, '慎用'],
  [{ Name: { zh: '钙片' } }, 'No Content To Display'],
  [{}, 'Loading failed'],
])('the page of the medicine %j reads "%s"', async (medicine, text) => {
  // The two messages are looked up as translated text.
  await translationsReady;
  jest.mocked(api.getMedicineDetail).mockResolvedValue(medicine);
  renderScreen(<MedicineDetail mId="calcium" title="Calcium" />);
  await act(settle);
  expect(screen.getByText(text)).toBeTruthy();
});
