/*
 * Checks that a failed read of the institutions offers a retry and is not shown as an empty list.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { api } from '../../services/api';
import { strings, translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import GroupListPage from './GroupListPage';

jest.mock('../../services/api');
beforeAll(() => translationsReady);

test('institutions that could not be read are asked for again, and do not pass for none', async () => {
  // The first call fails and the second succeeds with no fields set, so the empty message may
  // appear after the retry but not before it.
  jest.mocked(api.getUserInstitutions).mockRejectedValueOnce(new Error('lost')).mockResolvedValueOnce({});
  renderScreen(<GroupListPage />);
  screen.UNSAFE_getByType(ProfilePlaceholder);
  const retry = await screen.findByText(strings('common.list_failed'));
  expect(screen.queryByText(strings('feeds.no_content'))).toBeNull();
  fireEvent.press(retry);
  await screen.findByText(strings('feeds.no_content'));
});
