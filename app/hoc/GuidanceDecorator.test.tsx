import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import FeedGuidanceView from '../screens/feeds/FeedGuidanceView';
import { translationsReady } from '../services/translations';
import { enabledGuide } from '../state/feeds/actions';
import { signedInStore } from '../state/testStore';
import { injectGuidance } from './GuidanceDecorator';

const guided = (displayName: string) =>
  injectGuidance(FeedGuidanceView, { displayName, enabledGuide })<{ title: string }>(
    ({ title, storage, onDismiss }) => <Text onPress={onDismiss}>{`${title} ${storage.showFeedsGuide}`}</Text>,
  );

beforeAll(() => translationsReady);

test('a screen knows whether its guide is due, and can end it for good', () => {
  const Guided = guided('showFeedsGuide');
  expect(Guided.displayName).toBe('BeginnerGuidanceDecorator_showFeedsGuide');
  render(
    <Provider store={signedInStore()}>
      <Guided title="Home" />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Home true'));
  screen.getByText('Home false');
});

test('a guide without a name says how to name it', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const Guided = guided('');
  expect(() => render(<Guided title="Home" />)).toThrow('requires a key named "displayName"');
});

test('each tap shows the next picture of the guide, and the last one ends it', async () => {
  const onDismiss = jest.fn();
  render(<FeedGuidanceView onDismiss={onDismiss} />);
  for (const label of ['Opportunity', 'Post']) {
    expect(onDismiss).not.toHaveBeenCalled();
    await act(async () => void fireEvent.press(screen.getByLabelText(label)));
  }
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('feed_guide')).toBeNull();
});
