import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Linking, StyleSheet, Text, View } from 'react-native';
import { Picture } from '../components/Picture/Picture';
import { PressableOpacity } from '../components/Pressable/PressableOpacity';
import { useTheme } from '../context/ThemeManager';
import { ENV_TYPE } from '../services/config';
import { icon } from '../theme/images/icon';
import { createStyles } from '../theme/styleSheet';
import { generateUUID } from '../utils/uuid';
import { withOwnScriptsOnly } from './textPage';
import type { WebViewProps } from './webViewProps';
import { useHandle } from '../utils/useHandle';

/** `allow-same-origin` is missing: a page that redirects to a file of our host would have our rights there. */
const RIGHTS = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-modals allow-downloads';
const openIcon = icon(require('lucide-static/icons/external-link.svg'), '$themeColor');

const inPage = (mark: string, script: string) => `<script nonce="${mark}">${script.replaceAll('</', '<\\/')}</script>`;
const MESSAGE_CHANNEL = 'window.ReactNativeWebView={postMessage:function(text){parent.postMessage(text,"*")}};';

/** A page of the web, shut off from the application: all that it can do is send texts to `onMessage`. */
export function WebView(props: WebViewProps) {
  const {
    source,
    script,
    onMessage,
    onLoadStart,
    onLoadEnd,
    onError,
    renderLoading,
    renderError,
    scrollEnabled = true,
    style,
    containerStyle,
    ref,
  } = props;
  const mode = useTheme();
  const frame = useRef<HTMLIFrameElement>(null);
  const form = useRef<HTMLFormElement>(null);
  const [name] = useState(() => `page${Math.random()}`);
  const [round, setRound] = useState(0);
  const [isLoaded, setLoaded] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  /** Pages in the frame's history: how many lie before the shown one, and how many behind it. */
  const steps = useRef({ back: -1, forward: 0 });
  /** The steps once the page that is loading has arrived. Missing when that page is a new one. */
  const move = useRef<typeof steps.current>(undefined);

  const [mark] = useState(generateUUID);
  const text =
    'html' in source
      ? withOwnScriptsOnly(source.html, mark, onMessage && inPage(mark, MESSAGE_CHANNEL)) +
        (script ? inPage(mark, script) : '')
      : undefined;
  const { uri, body } = 'uri' in source ? source : {};
  const address = uri === undefined ? undefined : new URL(uri);
  const isOtherSite = address !== undefined && address.origin !== location.origin;

  useEffect(() => form.current?.submit(), [uri, body, round]);
  const tellStart = useEffectEvent(() => onLoadStart?.());
  useEffect(() => tellStart(), [uri, round]);

  const tellFailure = useEffectEvent(() => {
    setFailed(true);
    onError?.();
  });
  const tellsFailure = Boolean(renderError);
  useEffect(() => {
    if (uri === undefined || !tellsFailure) return;
    let isNewest = true;
    // A frame does not tell whether its page has come.
    fetch(uri, { method: 'HEAD', mode: 'no-cors', credentials: 'omit' }).catch(() => isNewest && tellFailure());
    return () => void (isNewest = false);
  }, [uri, round, tellsFailure]);

  const receive = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    // Links may have led the frame to any site by now, so its messages are ignored. Only the pages of the local server
    // have something to say.
    if (uri !== undefined && ENV_TYPE !== 'dev') return;
    if (sender === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  useHandle(ref, () => ({
    goBack() {
      const { back, forward } = steps.current;
      if (back <= 0) return false;
      if (move.current) return true;
      move.current = { back: back - 1, forward: forward + 1 };
      history.back();
      return true;
    },
    goForward() {
      const { back, forward } = steps.current;
      if (!forward || move.current) return;
      move.current = { back: back + 1, forward: forward - 1 };
      history.forward();
    },
    reload() {
      steps.current = { back: -1, forward: 0 };
      setFailed(false);
      setRound((count) => count + 1);
    },
    postMessage: (message) => frame.current?.contentWindow?.postMessage(message, '*'),
  }));

  return (
    <View style={[styles.container, containerStyle]}>
      <iframe
        key={round}
        ref={frame}
        name={name}
        title={address?.host ?? 'Halvora'}
        sandbox={RIGHTS}
        allow="autoplay; fullscreen; encrypted-media"
        src={body === undefined ? uri : undefined}
        srcDoc={text}
        scrolling={scrollEnabled ? undefined : 'no'}
        style={{
          flex: 1,
          minHeight: 0,
          width: '100%',
          border: 0,
          // A page made only for the light mode gets a white background. Otherwise its black text would lie on our dark
          // one.
          colorScheme: text === undefined ? mode : undefined,
          ...(StyleSheet.flatten(style) as object),
        }}
        onLoad={() => {
          steps.current = move.current ?? { back: steps.current.back + 1, forward: 0 };
          move.current = undefined;
          setLoaded(true);
          onLoadEnd?.();
        }}
      />
      {body !== undefined && (
        <form ref={form} hidden method="post" action={uri} target={name}>
          {[...new URLSearchParams(body)].map(([field, value]) => (
            <input key={field} type="hidden" name={field} value={value} />
          ))}
        </form>
      )}
      {!isLoaded && renderLoading && <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>}
      {hasFailed && renderError && <View style={StyleSheet.absoluteFill}>{renderError()}</View>}
      {isOtherSite && (
        // Many sites refuse to be shown inside another page.
        <PressableOpacity
          accessibilityRole="link"
          style={styles.site}
          onPress={() => void Linking.openURL(address.href)}
        >
          <Text numberOfLines={1} style={styles.host}>
            {address.host}
          </Text>
          <Picture source={openIcon} style={styles.icon} />
        </PressableOpacity>
      )}
    </View>
  );
}

const styles = createStyles({
  container: { flex: 1 },
  site: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    paddingHorizontal: 16,
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  host: { flexShrink: 1, fontSize: 14, color: '$themeColor' },
  icon: { width: 16, height: 16, marginLeft: 6 },
});
