import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { openScene } from '../../navigations/navigation';
import { translationsReady } from '../../services/translations';
import { CustomHyperlink } from './CustomHyperlink';
import { Translate } from './Translate';

jest.mock('../../navigations/navigation', () => ({ openScene: jest.fn() }));
beforeAll(() => translationsReady);

it('offers a translation again when none has come, and afresh for another item', () => {
  jest.useFakeTimers();
  const translateAction = jest.fn();
  const item = (feedItemId: string, contentTranslated = {}) => (
    <Translate
      {...{ feedItemId, translateAction, contentTranslated }}
      language="en"
      contentLang="zh"
      contentSummary="早上好"
    />
  );
  const { rerender } = render(item('1'));
  fireEvent.press(screen.getByText('Translate'));
  fireEvent.press(screen.getByText('Translating...'));
  expect(translateAction.mock.calls).toEqual([['1', 'en']]);
  rerender(item('2'));
  expect(screen.getByText('Translate')).toBeTruthy();
  fireEvent.press(screen.getByText('Translate'));
  act(() => jest.advanceTimersByTime(30_000));
  expect(screen.getByText('Translate')).toBeTruthy();
  rerender(item('2', { 2: { ContentTranslate: { en: 'Good morning' } } }));
  expect(screen.getByText('Good morning')).toBeTruthy();
  rerender(item('1', { 2: { ContentTranslate: { en: 'Good morning' } } }));
  expect(screen.getByText('Translate')).toBeTruthy();
  jest.useRealTimers();
});

it('opens the addresses in a text without what follows them', () => {
  render(
    <CustomHyperlink linkTitle="Title">
      <Text numberOfLines={2}>(见https://a.org/b_(c)?d=1&amp;e#f。 Or www.b.org/x, or c.org.)</Text>
    </CustomHyperlink>,
  );
  const links = screen.getAllByRole('link');
  links.forEach((link) => fireEvent.press(link));
  const opened = jest.mocked(openScene).mock.calls.map(([, params]) => params);
  expect(opened).toEqual([
    { title: 'Title', url: 'https://a.org/b_(c)?d=1&e#f' },
    { title: 'Title', url: 'https://www.b.org/x' },
  ]);
});
