import { useRef } from 'react';
import { View } from 'react-native';
import { CommonButton } from '../../../app/components/button/CommonButton';
import { LoadingBar } from '../../../app/components/WebView/LoadingBar';
import { ProgressBarWebView } from '../../../app/components/WebView/ProgressBarWebView';
import type { WebViewHandle } from '../../../app/platform/webViewProps';
import { Shown } from '../Shown';

const page = (name: string, ground: string) =>
  `<!doctype html><body style="margin:0;padding:24px;font:17px system-ui;background:${ground}"><h1>${name}</h1>`;

export default function WebPages() {
  const view = useRef<WebViewHandle>(null);
  return (
    <>
      <Shown as="bars: a third, full after a failure">
        <View style={{ height: 20 }}>
          <LoadingBar percent={0.33} height={3} color="#07BFE3" />
        </View>
        <View style={{ height: 20 }}>
          <LoadingBar percent={1} height={3} color="#f30" />
        </View>
      </Shown>
      <Shown as="a page under its bar, which stays for a minute here">
        <View style={{ height: 240 }}>
          <ProgressBarWebView
            ref={view}
            source={{ html: page('A page', '#eef7fa') }}
            disappearDuration={60_000}
            onLoadEnd={() => console.log('loaded')}
          />
        </View>
        <View style={{ height: 48, marginTop: 12 }}>
          <CommonButton testID="reload" onPress={() => view.current?.reload()}>
            Load again
          </CommonButton>
        </View>
      </Shown>
    </>
  );
}
