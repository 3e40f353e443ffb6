/*
 * Checks that opening the list, pulling it and choosing a kind each ask once for the opportunities
 * and once for the number of new ones. The api is mocked, and the calls add up over the whole
 * test, so each expected pair builds on the one before it.
 */
import { act, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { TriggerMenu } from '../../components/Overlay/TriggerMenu';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import OpportunityList from './OpportunityList';

jest.mock('../../services/api');
beforeAll(() => translationsReady);

test('each first page asks how many opportunities are new; further pages do not', async () => {
  // The titles carry the index, which makes 'Offer 0' the sign that the first page has been drawn.
  const Opportunities = Array.from({ length: 10 }, (_, at) => ({ kqvId: `${at}`, Title: `Offer ${at}` }));
  jest.mocked(api.getOpportunityFeed).mockResolvedValue({ Opportunities, Total: 30 });
  jest
    .mocked(api.getOpportunityTypes)
    .mockResolvedValue([{ Name: 'Conference', DisplayText: { en: 'Conferences', zh: '会议' } }]);
  // Gives the calls so far, feed first and number second.
  const asked = () =>
    [api.getOpportunityFeed, api.getNewOpportunityNumber].map((one) => jest.mocked(one).mock.calls.length);
  renderScreen(<OpportunityList />);
  await screen.findByText('Offer 0');
  expect(asked()).toEqual([1, 1]);

  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(asked()).toEqual([2, 2]);

  // The item for all comes first and one type is mocked, so the last item is 'Conference'. Its
  // handler is called directly, without opening the menu.
  const { items } = screen.UNSAFE_getByType(TriggerMenu).props;
  await act(async () => items.at(-1).onPress());
  expect(api.getOpportunityFeed).toHaveBeenLastCalledWith(expect.objectContaining({ skip: 0, tp: 'Conference' }));
  expect(asked()).toEqual([3, 3]);
  screen.getByText('Conferences');
});
