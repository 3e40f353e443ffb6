/*
 * Shows one package as a web page inside the application, with a button below it that sends the
 * package to a chat. The page address is built from `kqvId`, and the same id goes with the title
 * to `send` when the button is pressed. Whether the button appears depends on `isShowSend`.
 */
import { View } from 'react-native';
import { BottomButton } from '../../components/button/BottomButton';
import { LoadingView } from '../../components/LoadingView';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useSendPackage } from '../../components/PatientCare/useSendPackage';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { WebView } from '../../platform/webView';
import { config } from '../../services/config';
import { EVENT_DIALOG_DATA } from '../../services/constants/analyticsLabels';
import { strings } from '../../services/translations';
import type { ManagementPlanDetailParams } from '../../state/patientCare/sceneParams';
import { createStyles } from '../../theme/styleSheet';

/** A package as patients see it, on a page of their own application. */
export default function ManagementPlanDetail(params: ManagementPlanDetailParams) {
  useTheme();
  useLanguage();
  // `title` falls back to an empty string, so `send` gets a string even when the scene was opened
  // without one.
  const { kqvId, title = '', isShowSend, currentSessionId } = params;
  // Called on every render, also when `isShowSend` is false, since React hooks must not depend on
  // a condition.
  const send = useSendPackage(currentSessionId, EVENT_DIALOG_DATA.Page.managementPlanDetail, '详情');
  // The id is encoded before it goes into the address: "a&b" becomes "a%26b" and so stays one
  // value of `tId`.
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('common.details')} />
      <WebView
        source={{ uri: `${config.managePlan}?tId=${encodeURIComponent(kqvId)}&isHalvora=true` }}
        renderLoading={() => <LoadingView />}
        style={styles.web}
      />
      {isShowSend && (
        <BottomButton testID="package_send" active text={strings('patient.send')} onPress={() => send(kqvId, title)} />
      )}
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  web: { flex: 1, backgroundColor: '$backgroundThirdColor' },
});
