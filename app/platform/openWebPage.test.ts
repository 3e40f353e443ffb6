import { openScene } from '../navigations/navigation';
import { strings } from '../services/translations';
import { showRootToast } from '../utils/rootToast';
import { openWebPage } from './openWebPage';

jest.mock('../navigations/navigation', () => ({ openScene: jest.fn() }));
jest.mock('../utils/rootToast', () => ({ showRootToast: jest.fn() }));

test.each([
  ['https://example.org/a?b=1&amp;c=2', 'https://example.org/a?b=1&c=2'],
  [' HTTP://Example.org:8080 ', 'http://example.org:8080/'],
  ['www.example.org/a b', 'https://www.example.org/a%20b'],
])('%s opens', (given, url) => {
  openWebPage(given, 'title');
  expect(openScene).toHaveBeenLastCalledWith('navbarWebView', { url, title: 'title' });
});

test('what is no readable address of a web page is refused with a word', () => {
  const refused = [
    '',
    'https://example.org:99999/x',
    'https://bank.example@other.example/',
    'javascript:alert(1)',
    'javascript://example.org/%0aalert(1)',
    'tel:120',
    'mailto:a@b.example',
    'file:///etc/hosts',
    '/links/page',
  ];
  jest.mocked(openScene).mockClear();
  refused.forEach((address) => openWebPage(address));
  expect(openScene).not.toHaveBeenCalled();
  expect(jest.mocked(showRootToast).mock.calls).toEqual(refused.map(() => [strings('common.error_link'), true]));
});
