import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { api } from '../services/api';
import { settle } from '../state/testStore';
import { type ImageBannerProps, withImageBanner } from './withImageBanner';

jest.mock('../services/api');
jest.mock('../utils/rootToast', () => ({ showError: jest.fn(), showRootToast: jest.fn() }));

const Banners = withImageBanner(
  ({ data, loading, title }: ImageBannerProps & { title: string }) => (
    <Text>{[title, loading && 'loading', ...data.map(({ kqvId }) => kqvId)].filter(Boolean).join(' ')}</Text>
  ),
  'OpportunityBanner',
  5,
);

test('banners are read anew with each new time, and those held stay until others are there', async () => {
  const asked = jest
    .mocked(api.getEventsBySpotCode)
    .mockResolvedValueOnce([{ kqvId: 'spring' }] as never)
    .mockRejectedValueOnce(new Error('lost'))
    .mockResolvedValueOnce([{ kqvId: 'summer' }] as never);
  render(<Banners title="News" />);
  screen.getByText('News loading');
  await screen.findByText('News spring');
  expect(asked).toHaveBeenCalledWith({ code: 'OpportunityBanner', take: 5 });

  screen.rerender(<Banners title="Later" />);
  await settle();
  expect(asked).toHaveBeenCalledTimes(1);

  screen.rerender(<Banners title="Later" refreshTime={1} />);
  screen.getByText('Later loading spring');
  await screen.findByText('Later spring');
  screen.rerender(<Banners title="Later" refreshTime={2} />);
  await screen.findByText('Later summer');
  expect(asked).toHaveBeenCalledTimes(3);
});
