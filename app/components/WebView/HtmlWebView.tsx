import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { WebView } from '../../platform/webView';
import type { WebViewProps } from '../../platform/webViewProps';
import { WEBVIEW_TYPE, type WebViewType } from '../../services/constants/content';
import type { ThemeMode } from '../../services/constants/theme';
import { isAndroidOldVersion } from '../../services/device';
import { themeValues } from '../../theme/themeValues';
import { LoadingView } from '../LoadingView';
import { htmlWebViewScript, withHeightReport } from './htmlWebViewScript';
import { htmlWebViewTemplate } from './htmlWebViewTemplate';
import { openPageLink } from './openPageLink';

interface Props extends Pick<WebViewProps, 'onLoadEnd' | 'onMessage' | 'renderLoading' | 'script'> {
  /** Decides on fonts and colours. */
  type?: WebViewType;
  htmlContent?: string;
  /** A whole page, which is shown as it is. */
  source?: { html: string; backgroundColor?: string };
  /** The height until the page has told its own. */
  initHeight?: number;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

function coloursOf(type: WebViewType, mode: ThemeMode) {
  const theme = themeValues[mode];
  if (type === WEBVIEW_TYPE.MEDICINE) return { backgroundColor: theme.$whiteAndDark2, fontColor: theme.$fontColor2 };
  return {
    backgroundColor: type === WEBVIEW_TYPE.MEET_UP ? theme.$darkAndThirdColor : theme.$backgroundThirdColor,
    fontColor: theme.$commonDarkFont2,
    ...(type === WEBVIEW_TYPE.ARTICLE && { sourceColor: theme.$commonDarkFont2, copyColor: theme.$commonDarkFont3 }),
  };
}

/** What a page says is its height, when it is a number, and otherwise the address of a link that was tapped. */
function heightIn(message: string) {
  const height = message.trim() ? Math.ceil(Number(message)) : NaN;
  return Number.isFinite(height) ? height : undefined;
}

/** Rich text from the server, as high as its content, for screens that scroll as a whole. */
export function HtmlWebView({
  type = WEBVIEW_TYPE.ARTICLE,
  htmlContent = '',
  source,
  initHeight = 300,
  script,
  onLoadEnd,
  onMessage = openPageLink,
  renderLoading,
  style,
  containerStyle,
}: Props) {
  const mode = useTheme();
  const [height, setHeight] = useState(isAndroidOldVersion ? 0 : initHeight);
  const [isShown, setShown] = useState(false);
  const { html, backgroundColor } = useMemo(() => {
    const colours = coloursOf(type, mode);
    return source ?? { html: htmlWebViewTemplate({ htmlContent, type, ...colours }), ...colours };
  }, [source, htmlContent, type, mode]);

  const receive = (message: string) => {
    const told = heightIn(message);
    if (told === undefined) {
      onMessage(message);
    } else {
      setHeight(told);
      // The text is there; pictures may take their time.
      setShown(true);
    }
  };

  return (
    <View style={[{ height, backgroundColor }, containerStyle]}>
      <WebView
        source={{ html }}
        script={withHeightReport(script ?? htmlWebViewScript(type))}
        scrollEnabled={false}
        style={[{ backgroundColor }, style]}
        onMessage={receive}
        onLoadEnd={() => {
          setShown(true);
          onLoadEnd?.();
        }}
      />
      {!isShown && (
        <View style={StyleSheet.absoluteFill}>
          {renderLoading ? renderLoading() : <LoadingView containerStyle={{ backgroundColor }} />}
        </View>
      )}
    </View>
  );
}
