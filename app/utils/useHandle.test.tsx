import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Freeze } from 'react-freeze';
import { PickerItem, type PickerItemHandle } from '../components/Profile/PickerItem';
import { WebView } from '../platform/webView';
import type { WebViewHandle } from '../platform/webViewProps';

const mockPage = { goBack: jest.fn(), reload: jest.fn(), postMessage: jest.fn() };
jest.mock('react-native-webview', () => ({
  WebView(props: { ref: React.Ref<typeof mockPage> }) {
    jest.requireActual('react').useImperativeHandle(props.ref, () => mockPage);
    return null;
  },
}));

it('lets a scene further up report to one that is covered and frozen', () => {
  const row = createRef<PickerItemHandle>();
  const page = createRef<WebViewHandle>();
  const scene = (covered: boolean) => (
    <Freeze freeze={covered}>
      <PickerItem ref={row} itemNameText="Department" />
      <WebView ref={page} source={{ uri: 'https://halvora.example' }} />
    </Freeze>
  );
  const { rerender, unmount } = render(scene(false));
  rerender(scene(true));
  act(() => {
    row.current?.backHandler('Cardiology');
    page.current?.postMessage('hello');
  });
  rerender(scene(false));
  expect(screen.getByText('Cardiology')).toBeTruthy();
  expect(mockPage.postMessage.mock.calls).toEqual([['hello']]);
  unmount();
  expect(row.current).toBeNull();
});
