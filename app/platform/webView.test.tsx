import { render, screen } from '@testing-library/react-native';
import { PixelRatio } from 'react-native';
import { WebView } from './webView';

const shown = () => screen.UNSAFE_getByType('WebView' as never).props;
const say = (data: string, url: string) => shown().onMessage({ nativeEvent: { data, url } });

test('no page opens another application, and a text goes nowhere', () => {
  const mayLoad = (url: string, isTopFrame?: boolean) => shown().onShouldStartLoadWithRequest({ url, isTopFrame });
  const others = ['tel:120', 'sms:120', 'weixin://pay', 'intent://x#Intent;end', 'file:///data'];
  const { rerender } = render(<WebView source={{ uri: 'https://example.org' }} />);
  // With any narrower list the kit opens the others itself.
  expect(shown().originWhitelist).toEqual(['*']);
  expect(others.filter((url) => mayLoad(url))).toEqual([]);
  expect([mayLoad('https://example.org/next'), mayLoad('about:blank')]).toEqual([true, true]);

  rerender(<WebView source={{ html: '<p>Text</p>' }} />);
  expect(others.filter((url) => mayLoad(url, false))).toEqual([]);
  expect(mayLoad('about:blank')).toBe(true);
  expect(mayLoad('https://example.org/film', false)).toBe(true);
  expect([mayLoad('https://example.org', true), mayLoad('https://example.org')]).toEqual([false, false]);
});

test('in a text no script of its own runs, no form is sent, and the frames inside it are not listened to', () => {
  const onMessage = jest.fn();
  render(<WebView source={{ html: '<!DOCTYPE html>\n<p>Text</p>' }} onMessage={onMessage} />);
  expect(shown().source.html).toMatch(
    /^<!DOCTYPE html><meta http-equiv="Content-Security-Policy" content="script-src 'none'/,
  );
  expect(shown().source.html).toContain("form-action 'none'");
  say('app:/debugInfo', 'https://example.org/film');
  say('812', 'about:blank');
  expect(onMessage.mock.calls).toEqual([['812']]);
});

test('on an iPhone an article grows with the text size of the phone', () => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.94);
  render(<WebView source={{ html: '<p>Text</p>' }} />);
  expect(shown().source.html).toContain('text-size-adjust:194%');
});

test('a page that belongs to a site shares scripts and messages with that site alone', () => {
  const onMessage = jest.fn();
  render(
    <WebView
      source={{ uri: 'https://site.example/a' }}
      site="https://site.example/x"
      script="run()"
      onMessage={onMessage}
    />,
  );
  say('from a link', 'https://other.example/');
  say('from a neighbour', 'https://site.example.org/');
  say('own', 'https://site.example/b?c');
  expect(onMessage.mock.calls).toEqual([['own']]);

  const runAt = (origin: string) => {
    const run = jest.fn();
    new Function('location', 'run', shown().injectedJavaScript)({ origin }, run);
    return run.mock.calls.length;
  };
  expect([runAt('https://site.example'), runAt('https://other.example')]).toEqual([1, 0]);
});
