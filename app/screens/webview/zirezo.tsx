import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { LoadingView } from '../../components/LoadingView';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { assistantScript } from '../../components/UpToDate/pageScripts/assistantScript';
import { ReferenceNotice } from '../../components/UpToDate/ReferenceNotice';
import { ProgressBarWebView } from '../../components/WebView/ProgressBarWebView';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { getSafeAreaInset } from '../../platform/screen';
import { useBackPress } from '../../platform/useBackPress';
import type { WebViewHandle } from '../../platform/webViewProps';
import { config } from '../../services/config';
import { strings } from '../../services/translations';
import { requestZirEzoCert } from '../../state/accounts/actions';
import type { RootState } from '../../state/rootReducer';
import { AssistantPictures } from '../../theme/assistantPictures';
import { Pictures } from '../../theme/morePictures';
import { createStyles } from '../../theme/styleSheet';
import { useLater } from '../../utils/useLater';

const RELOAD_DELAY = 2000;

interface StepsProps {
  canGoForward: boolean;
  goBack: () => void;
  goForward: () => void;
}

/** Back and forward in the assistant's pages. */
const Steps = ({ canGoForward, goBack, goForward }: StepsProps) => (
  <View style={styles.steps}>
    <PressableOpacity
      testID="assistant_back"
      accessibilityLabel={strings('common.back')}
      style={styles.step}
      onPress={goBack}
    >
      <Picture source={AssistantPictures.previous_page} style={styles.icon} />
    </PressableOpacity>
    <PressableOpacity
      testID="assistant_forward"
      accessibilityLabel={strings('common.next')}
      disabled={!canGoForward}
      style={styles.step}
      onPress={goForward}
    >
      <Picture source={AssistantPictures[canGoForward ? 'next_page' : 'next_page_disable']} style={styles.icon} />
    </PressableOpacity>
  </View>
);

/** The outside service that answers clinical questions. */
export default function ZirEzo() {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const scene = useScene();
  const token = useSelector(({ users }: RootState) => users.zirEzoToken);
  const [forwardCount, setForwardCount] = useState(0);
  const [showNavBar, setShowNavBar] = useState(false);
  const [canPressRight, setCanPressRight] = useState(false);
  const page = useRef<WebViewHandle>(null);
  const later = useLater(RELOAD_DELAY);
  useBackPress(() => true);

  const refresh = () => {
    dispatch(requestZirEzoCert(true));
    later(() => page.current?.reload());
  };
  const receive = (message: string) => {
    setShowNavBar(message !== 'HOME');
    if (message === 'HOME') setForwardCount(0);
  };
  const notice = () => <ReferenceNotice text={strings('common.webview_zirezo_msg')} onRefresh={refresh} />;
  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={strings('tab.zirezo')}
        leftChild={<Text style={styles.done}>{strings('common.done_close')}</Text>}
        onPressLeft={scene.close}
        {...(canPressRight && {
          imageSourceRight: Pictures.refresh,
          rightLabel: strings('common.refresh'),
          onPressRight: refresh,
        })}
      />
      {token ? (
        <ProgressBarWebView
          ref={page}
          source={{ uri: `${config.zirEzoEndPoint}?token=${token}&channelid=${config.zirEzoChannelId}` }}
          script={assistantScript(config.ownSiteWord)}
          onMessage={receive}
          onLoadEnd={() => setCanPressRight(true)}
          renderLoading={() => <LoadingView />}
          renderError={notice}
        />
      ) : (
        notice()
      )}
      {Boolean(token) && showNavBar && (
        <Steps
          canGoForward={forwardCount > 0}
          goBack={() => {
            page.current?.goBack();
            setForwardCount(forwardCount + 1);
          }}
          goForward={() => {
            page.current?.goForward();
            setForwardCount(forwardCount - 1);
          }}
        />
      )}
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  done: { paddingLeft: 6, fontSize: 16, color: '$navBarRightActiveText' },
  steps: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: getSafeAreaInset().bottom,
    paddingHorizontal: 100,
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
  },
  step: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  icon: { width: 24, height: 24 },
});
