import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import * as navigation from '../../navigations/navigation';
import { HtmlWebView } from './HtmlWebView';

jest.mock('../../navigations/navigation');
const { openNamedScene, openScene } = jest.mocked(navigation);

const say = (data: string) =>
  act(() => screen.UNSAFE_getByType('WebView' as never).props.onMessage({ nativeEvent: { data } }));
const height = () =>
  StyleSheet.flatten(screen.toJSON() && (screen.toJSON() as { props: { style: object } }).props.style).height;

beforeEach(() => jest.clearAllMocks());

test('the view takes the height that the page tells, and an empty link is no height', () => {
  render(<HtmlWebView htmlContent="<p>Text</p>" initHeight={200} />);
  expect(height()).toBe(200);
  say('812.2');
  expect(height()).toBe(813);
  ['', '  ', 'Infinity'].forEach(say);
  expect(height()).toBe(813);
  expect(openScene).not.toHaveBeenCalled();
});

test.each([
  ['https://example.com/Block.JPG', 'imageViewPage', { imageUrl: 'https://example.com/Block.JPG' }],
  ['https://example.com/trial?id=1', 'navbarWebView', { url: 'https://example.com/trial?id=1' }],
])('a tap on %s opens %s', (link, scene, params) => {
  render(<HtmlWebView htmlContent="" />);
  say(link);
  expect(openScene).toHaveBeenCalledWith(scene, params);
});

test('links of our own open their scene with the id that it takes', () => {
  render(<HtmlWebView htmlContent="" />);
  ['app:/courseDetail/abc', 'app:/myStudy', 'app:/constructor/1', 'javascript:alert(1)'].forEach(say);
  expect(openNamedScene.mock.calls).toEqual([
    ['courseDetail', { cId: 'abc' }],
    ['myStudy', undefined],
    ['constructor', undefined],
  ]);
  expect(openScene).not.toHaveBeenCalled();
});
