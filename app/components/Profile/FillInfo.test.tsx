import { screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { renderScreen } from '../../state/renderScreen';
import { FillInfo } from './FillInfo';

jest.mock('../../services/api');

test('a text that is there again after a notification is searched for', async () => {
  jest.useFakeTimers();
  jest.mocked(api.getGroups).mockImplementation(async (query) => [{ Name: { en: `A ${query?.st}`, zh: '' } }]);
  const props = { modalType: 'hospital', setText: jest.fn(), backHandler: jest.fn(), closeModal: jest.fn() } as const;
  renderScreen(<FillInfo {...props} text="clinic" />);
  await screen.findByText('A clinic');
});
