import { act, fireEvent, screen } from '@testing-library/react-native';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { keptTexts } from '../../utils/keptTexts';
import { OverlayHost } from '../Overlay/overlay';
import FillContent from './FillContent';

const mockClose = jest.fn();
jest.mock('../../navigations/navigation', () => ({ closeRoute: () => mockClose(), isShownRoute: () => true }));

beforeAll(() => translationsReady);
beforeEach(() => jest.useFakeTimers());

test('a text stays until it is saved, through the end of the page and a failure', async () => {
  const getSelectData = jest.fn().mockResolvedValueOnce('failed').mockResolvedValueOnce('done');
  const page = (
    <OverlayHost>
      <FillContent keptAs="expertise" title="Expertise" text="Pain" getSelectData={getSelectData} />
    </OverlayHost>
  );
  renderScreen(page);
  fireEvent.changeText(screen.getByTestId('fill_content_input'), ' Pain and sleep ');
  // The application ends.
  screen.unmount();
  renderScreen(page);
  fireEvent.press(await screen.findByText('Go On'));
  const save = () => act(async () => void fireEvent.press(screen.getByTestId('nav_bar_right_btn')));
  await save();
  expect(mockClose).not.toHaveBeenCalled();
  expect(screen.getByTestId('fill_content_input').props.value).toBe(' Pain and sleep ');
  // The button takes no second press right after the first.
  act(() => void jest.advanceTimersByTime(1100));
  await save();
  expect(getSelectData.mock.calls).toEqual([['Pain and sleep'], ['Pain and sleep']]);
  expect(mockClose).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('fill_content_input').props.value).toBe('Pain');
});

test('what an earlier version has kept does no harm', () => {
  keptTexts.keep(keptTexts.entryOf(null, 'research'), 'Half a sentence');
  renderScreen(<FillContent keptAs="research" title="Research" text="Pain" getSelectData={jest.fn()} />);
  expect(screen.getByTestId('fill_content_input').props.value).toBe('Pain');
});
