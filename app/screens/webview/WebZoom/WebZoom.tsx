/*
 * Takes a meeting id, a name and an email, and derives the join addresses from them at each
 * rendering, so the printed addresses follow the typing. Joining replaces the form with a web view
 * of `inChina`; two further buttons check for the application or open the meeting in it.
 * `hasJoined` and `hasLoaded` only ever turn true, so the form comes back only with a fresh mount.
 */
import { useRef, useState } from 'react';
import { Linking, ScrollView, Text, type TextInputProps, View } from 'react-native';
import { CommonButton } from '../../../components/button/CommonButton';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { TextInput } from '../../../components/TextInput/TextInput';
import { ProgressBarWebView } from '../../../components/WebView/ProgressBarWebView';
import { useTheme } from '../../../context/ThemeManager';
import { showAlert } from '../../../platform/alert';
import { IsAndroid } from '../../../platform/screen';
import { useBackPress } from '../../../platform/useBackPress';
import type { WebViewHandle } from '../../../platform/webViewProps';
import { session } from '../../../services/session';
import { strings } from '../../../services/translations';
import { icon } from '../../../theme/images/icon';
import { createStyles } from '../../../theme/styleSheet';
import { useLater } from '../../../utils/useLater';
import { ANDROID_PACKAGE, APP_CHECK, joinAddresses, STORE_PAGE, TEST_MEETING } from './joinAddresses';

/**
 * Counts characters as typed: `12345678` shows no buttons, `123456789` does.
 */
const SHORTEST_ID = 9;
const RELOAD_DELAY = 2000;
const reloadIcon = icon(require('lucide-static/icons/refresh-cw.svg'), '$iconColor');

/** Whoever lacks the meeting service's application gets to the place where it is offered. */
async function checkApp() {
  // The `try` covers both steps: a failed question and a page that does not open end in the same
  // alert. With the application in place nothing visible happens.
  try {
    if (!(await Linking.canOpenURL(APP_CHECK))) await Linking.openURL(IsAndroid() ? ANDROID_PACKAGE : STORE_PAGE);
  } catch {
    showAlert('error check');
  }
}
/**
 * Only a completed opening returns early; an answer of no and a thrown error both run on to the
 * alert, which names the address.
 */
async function openApp(address: string) {
  try {
    if (await Linking.canOpenURL(address)) {
      await Linking.openURL(address);
      return;
    }
  } catch {
    // It is told below.
  }
  showAlert(`Don't know how to open this URL: ${address}`);
}

/**
 * Kept outside `WebZoom`: defined within, it would be a new component type at each keystroke, and
 * the input would be mounted anew and lose its focus. `style` comes after the spread, so it wins
 * over a style passed in.
 */
const Field = (props: TextInputProps) => <TextInput {...props} style={styles.field} />;

/** For developers: tries a meeting out on its web page and in the meeting service's application. */
export default function WebZoom() {
  useTheme();
  const [meetingId, setMeetingId] = useState(TEST_MEETING);
  // If any part of the stored profile is missing, the name starts empty; this is only the starting
  // value and can be typed over.
  const [name, setName] = useState(session.UserData?.UserPersonal?.DisplayName?.zh ?? '');
  const [email, setEmail] = useState('');
  const [hasJoined, setJoined] = useState(false);
  const [hasLoaded, setLoaded] = useState(false);
  const page = useRef<WebViewHandle>(null);
  const later = useLater(RELOAD_DELAY);
  const { inChina, abroad, inApp } = joinAddresses({ meetingId, name, email });
  // Answering `true` marks the back press as handled, so it does not close the scene.
  useBackPress(() => true);

  // The fields go with the form, so the address stays as it was while the web page is open.
  const join = () => setJoined(true);
  // Until the page has loaded once there is neither a reload icon nor a handler for it.
  return (
    <View style={styles.screen}>
      <CommonNavBar
        title="Zoom Web Client"
        leftChild={<Text style={styles.done}>{strings('common.done_close')}</Text>}
        imageSourceRight={hasLoaded ? reloadIcon : undefined}
        rightLabel={strings('common.retry')}
        onPressRight={hasLoaded ? () => later(() => page.current?.reload()) : undefined}
      />
      <Text selectable style={styles.line}>
        Join MeetingId:{hasJoined ? 1 : 0} --- {meetingId}
      </Text>
      <Text selectable style={styles.line}>
        Join Url:{inChina}
      </Text>
      <Text selectable style={styles.line}>
        Join Url2:{abroad}
      </Text>
      {meetingId && hasJoined ? (
        <ProgressBarWebView
          ref={page}
          source={{ uri: inChina }}
          onLoadEnd={() => setLoaded(true)}
          renderError={() => <View />}
        />
      ) : (
        <ScrollView contentContainerStyle={styles.form}>
          <Field accessibilityLabel="Meeting ID" value={meetingId} onChangeText={setMeetingId} />
          <Field accessibilityLabel="Name" value={name} onChangeText={setName} />
          <Field placeholder="输入email" keyboardType="email-address" value={email} onChangeText={setEmail} />
          {meetingId.length >= SHORTEST_ID && (
            <>
              <CommonButton onPress={join}>Join</CommonButton>
              <CommonButton onPress={join}>Join 2</CommonButton>
              <CommonButton onPress={() => void checkApp()}>检查 Zoom</CommonButton>
              <CommonButton onPress={() => void openApp(inApp)}>打开Zoom</CommonButton>
            </>
          )}
        </ScrollView>
      )}
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  done: { minWidth: 44, fontSize: 16, color: '$fontColor2' },
  line: { paddingHorizontal: 16, paddingTop: 8, fontSize: 12, lineHeight: 18, color: '$fontColor2' },
  form: { gap: 12, padding: 16 },
  field: {
    height: 44,
    borderBottomWidth: 1,
    borderBottomColor: '$borderColor2',
    fontSize: 16,
    textAlign: 'center',
    color: '$fontColor2',
  },
});
