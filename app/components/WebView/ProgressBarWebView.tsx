import { useEffect, useRef, useState } from 'react';
import { type ColorValue, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { WebView } from '../../platform/webView';
import type { WebViewProps } from '../../platform/webViewProps';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { LoadingBar } from './LoadingBar';

interface Props extends WebViewProps {
  /** Of the bar, in points. */
  height?: number;
  color?: ColorValue;
  errorColor?: ColorValue;
  /** How long the bar stays after the page has loaded, in milliseconds. */
  disappearDuration?: number;
  onLoadProgress?: (progress: number) => void;
}

/** A web page under a thin bar that tells how far it has loaded. The handle is the page's own. */
export function ProgressBarWebView({
  height = 3,
  color,
  errorColor = '#f30',
  disappearDuration = 300,
  onLoadStart,
  onLoadProgress,
  onLoadEnd,
  onError,
  ...page
}: Props) {
  useTheme();
  const [percent, setPercent] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const [visible, setVisible] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (
    <View style={styles.container}>
      <WebView
        {...page}
        onLoadStart={() => {
          clearTimeout(timer.current);
          setPercent(0);
          setVisible(true);
          onLoadStart?.();
        }}
        onProgress={(progress) => {
          setPercent(progress);
          onLoadProgress?.(progress);
        }}
        onError={() => {
          setFailed(true);
          setPercent(1);
          onError?.();
        }}
        onLoadEnd={() => {
          // A browser tells of no progress before.
          setPercent(1);
          timer.current = setTimeout(() => setVisible(false), disappearDuration);
          onLoadEnd?.();
        }}
      />
      {visible && (
        <LoadingBar
          percent={percent}
          height={height}
          color={hasFailed ? errorColor : (color ?? styleVariable('$themeColor'))}
        />
      )}
    </View>
  );
}

const styles = createStyles({ container: { flex: 1 } });
