import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ConfirmDialog } from '../../../components/ConfirmDialog/ConfirmDialog';
import { LoadingView } from '../../../components/LoadingView';
import { ManualLoginModal } from '../../../components/UpToDate/ManualLoginModal';
import type { UtdWebMessage } from '../../../components/UpToDate/pageScripts/channel';
import { utdDetailScript } from '../../../components/UpToDate/pageScripts/utdDetailScript';
import { ReferenceNotice } from '../../../components/UpToDate/ReferenceNotice';
import { useReadingTime } from '../../../components/UpToDate/useReadingTime';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { useScene } from '../../../navigations/useScene';
import { useBackPress } from '../../../platform/useBackPress';
import { WebView } from '../../../platform/webView';
import type { WebViewHandle } from '../../../platform/webViewProps';
import { analytics } from '../../../services/analytics';
import { strings } from '../../../services/translations';
import type { RootState } from '../../../state/rootReducer';
import { closeUpdLoginHelpModal, getUpToDataCookies, utdHardLogin } from '../../../state/uptodate/actions';
import { search_domain } from '../../../state/uptodate/utdConstants';
import { createStyles } from '../../../theme/styleSheet';
import { showRootToast } from '../../../utils/rootToast';
import { useLater } from '../../../utils/useLater';
import { DetailBar } from './DetailBar';
import { LoginHelp } from './LoginHelp';
import { usePageHistory } from './usePageHistory';
import { useSiteState } from './useSiteState';

interface Params {
  url: string;
  title?: string;
  /** The time with this page counts as reading; a search counts its own. */
  hasFeature?: boolean;
}

const RELOAD_AFTER_REFRESH = 3000;
const RELOAD_AFTER_LOGIN = 500;

/** Tells a member whose account at the site has expired, once for each time that it does. */
function ExpiredNotice({ canShow }: { canShow: boolean }) {
  const isExpired = useSelector(({ users }: RootState) => users.updIsExpired);
  const [isSeen, setSeen] = useState(false);
  if (!isExpired && isSeen) setSeen(false);
  return (
    <ConfirmDialog
      oneBtn
      modalVisible={isExpired && !isSeen && canShow}
      disableDerivedState={false}
      title={strings('upd.utd_expired_title')}
      message={strings('upd.utd_expired_message')}
      onRightPress={() => setSeen(true)}
    />
  );
}

/** Articles of the clinical reference, under a bar of our own. */
export default function UpToDateDetail({ url, title = strings('common.details'), hasFeature = false }: Params) {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const scene = useScene();
  const { updUserName, updPassword } = useSelector(({ users }: RootState) => users);
  const { updManualEnable: isManual, showUpdLoginHelpModal } = useSelector(({ storage }: RootState) => storage);
  const isHardLogin = useSelector(({ uptodate }: RootState) => uptodate.isHardLogin);
  const loadStatus = useSelector(({ uptodate }: RootState) => uptodate.loadStatus);
  const [isHelpOpen, setHelpOpen] = useState(showUpdLoginHelpModal);
  const state = useSiteState();
  const history = usePageHistory({ title, uri: url });
  const page = useRef<WebViewHandle>(null);
  const later = useLater(RELOAD_AFTER_REFRESH);
  const soon = useLater(RELOAD_AFTER_LOGIN);

  const start = useEffectEvent(useReadingTime(hasFeature));
  useEffect(() => start(), []);
  useBackPress(() => true);

  const tell = (message: UtdWebMessage) => page.current?.postMessage(message);
  const tidy = () => {
    tell('INIT_PAGE');
    tell('REMOVE_NAME');
  };
  useEffect(tidy, [loadStatus]);

  const wasHardLogin = useRef(isHardLogin);
  useEffect(() => {
    if (wasHardLogin.current && !isHardLogin) {
      // Away from the site's sign-in page, to the article that has asked for it.
      page.current?.goBack();
      soon(() => page.current?.reload());
    }
    wasHardLogin.current = isHardLogin;
  }, [isHardLogin, soon]);

  const goBack = () => {
    if (!history.stepBack()) return scene.close();
    page.current?.goBack();
    tell('REMOVE_NAME');
  };
  const refresh = () => {
    dispatch(getUpToDataCookies());
    later(() => page.current?.reload());
  };
  /** The site's form gets the account; `site` keeps it from any other page that a link has led to. */
  const signIn = () => {
    showRootToast(strings('upd.loginTips'));
    const order = JSON.stringify({ type: 'MANUAL_LOGIN', username: updUserName, password: updPassword });
    tell(order as UtdWebMessage);
  };
  const receive = (message: UtdWebMessage) => {
    if (message.includes('source=related_link')) history.follow(message);
    else if (message.includes('ClickLogin') && !isManual) dispatch(utdHardLogin(true));
  };
  const closeHelp = () => {
    if (showUpdLoginHelpModal) dispatch(closeUpdLoginHelpModal());
    setHelpOpen(false);
  };

  const notice = (text: string) => <ReferenceNotice text={text} onRefresh={refresh} />;
  const content = {
    waiting: () => <LoadingView statusText={strings('upd.load_cookie')} hideSpinner />,
    failed: () => notice(strings('upd.load_cookie')),
    missing: () => notice(strings('common.webview_msg')),
    ready: () => (
      <WebView
        ref={page}
        source={{ uri: url }}
        site={search_domain}
        script={utdDetailScript(isManual)}
        onMessage={receive}
        onNavigate={(shown) => history.arrive(shown.title, shown.url)}
        onLoadEnd={tidy}
        renderLoading={() => <LoadingView />}
        renderError={() => notice(strings('common.webview_msg'))}
        containerStyle={styles.page}
      />
    ),
  };
  return (
    <View style={styles.screen}>
      <DetailBar
        goBack={goBack}
        close={scene.close}
        openHelp={() => {
          setHelpOpen(true);
          analytics.onEvent('num_utd_login_help_tips');
        }}
        signIn={signIn}
      />
      <View style={styles.content}>{content[state]()}</View>
      <LoginHelp
        visible={isHelpOpen}
        onClose={closeHelp}
        onPressMore={() => {
          setHelpOpen(false);
          scene.open('updLoginMoreMethod');
          analytics.onEvent('num_utd_login_more_method');
        }}
      />
      <ExpiredNotice canShow={!isHelpOpen} />
      <ManualLoginModal visible={isHardLogin} />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  content: { flex: 1 },
  // The site's own bar lies under ours.
  page: { marginTop: -48 },
});
