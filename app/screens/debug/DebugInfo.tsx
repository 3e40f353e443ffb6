import { applicationId, applicationName } from 'expo-application';
import { useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { showAlert } from '../../platform/alert';
import { appFlavor, appVersion } from '../../platform/appVersion';
import { cookieStore } from '../../platform/cookieStore';
import { errorService } from '../../platform/errorService';
import { IsAndroid } from '../../platform/screen';
import { api } from '../../services/api';
import { config, ENV_TYPE } from '../../services/config';
import { longTime, reportKey } from '../../services/errorReporting';
import { session } from '../../services/session';
import { createStyles } from '../../theme/styleSheet';
import { DebugPage } from './DebugPage';
import { maskSecret } from './maskSecret';
import { getIdentifiers, noIdentifiers } from './phoneIdentifiers';

const SEPARATOR = ' ------ ';

/** Not caught here, so that it is handled like any other error in the application. */
const raiseScriptError = () => {
  throw new Error('Debug JS Excepton');
};

/** The day does not exist: some phones' cookie stores fail on it. */
const setImpossibleCookie = () =>
  void cookieStore
    .set('https://localhost', {
      name: 'abc',
      value: 'sss2222',
      path: '/',
      version: '1.0',
      expires: '2020-09-31T00:00:00.00-00:00',
    })
    .catch(() => undefined);

function captureException() {
  const time = longTime();
  errorService.captureException(`CaptureExcetion-${time}`, {
    tx: { t: time },
    type: `Exception-${time}-${ENV_TYPE}`,
    error: `${time} throw new Error`,
  });
}

const sendFailingRequest = () =>
  void api.testError({ TestPost: 'test' }).then(
    () => showAlert('OK'),
    () => showAlert('Error'),
  );

const Action = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <PressableOpacity style={styles.row} onPress={onPress}>
    <Text style={[styles.text, styles.action]}>{label}</Text>
  </PressableOpacity>
);

const Info = ({ children, selectable }: { children: string; selectable?: boolean }) => (
  <Text selectable={selectable} style={[styles.row, styles.text]}>
    {children}
  </Text>
);

/** Build, environment and session values, and ways to try out the error reports. */
export default function DebugInfo() {
  useTheme();
  const [phone, setPhone] = useState(noIdentifiers);
  const fetchIdentifiers = () =>
    void getIdentifiers().then((fetched) => setPhone((known) => ({ ...known, ...fetched })));
  const { user, codePush } = session;

  return (
    <DebugPage>
      <ScrollView>
        <Action label="Debug Log View" onPress={() => openScene('logMonitor')} />
        <Action label="Debug JS Excepton" onPress={raiseScriptError} />
        <Action label="Debug Native Excepton" onPress={errorService.crash} />
        <Action label="Debug Third Native Excepton" onPress={setImpossibleCookie} />
        <Action label="Adapt" onPress={() => openScene('debugAdapt')} />
        <Action label="UpToDate debug" onPress={() => openScene('debugUpToDate')} />
        <Info>{`Local Dev: false --Type: ${ENV_TYPE}`}</Info>
        <Info>{`Current Version: ${appVersion} -- ${codePush.curVersion ?? ''}`}</Info>
        <Info>{`Current Flavor: ${IsAndroid() ? appFlavor : ''}`}</Info>
        <Info>{`New Version: ${codePush.updateVersion ?? ''}`}</Info>
        <Info>{`AppName: ${applicationName ?? ''}`}</Info>
        <Info>{`BundleId: ${applicationId ?? ''}`}</Info>
        <Info>{'DeviceInfo Country: '}</Info>
        <Info>{'DeviceInfo Langugae: '}</Info>
        <Info>{`Global User Language: ${user.language}`}</Info>
        <Info>{`Global User locale: ${user.locale}`}</Info>
        <Info>{`Global User Token: ${maskSecret(user.accessToken)}`}</Info>
        <Info selectable>{`Global User DeviceId: ${user.deviceId}`}</Info>
        <Info selectable>{`Server Host: ${config.baseUrl}`}</Info>
        <Info selectable>{`static Host: ${config.staticImgUrl}`}</Info>
        <Action label="Get Device Token" onPress={fetchIdentifiers} />
        <Info>{SEPARATOR}</Info>
        <Info selectable>{`Device Token: ${phone.deviceToken}`}</Info>
        <Info selectable>{`Aliyun Key: ${phone.pushKey}`}</Info>
        <Info>{`Aliyun SEC: ${maskSecret(phone.pushSecret)}`}</Info>
        <Info selectable>{`UMENG Key: ${phone.analyticsKey}`}</Info>
        <Info selectable>{`WeiXinID: ${phone.weChatId}`}</Info>
        <Info>{`WeiXinSec: ${maskSecret(phone.weChatSecret)}`}</Info>
        <Info selectable>{`Share Host: ${phone.shareHost}`}</Info>
        <Info>{SEPARATOR}</Info>
        <Info>{`ErrTracker Tag Type: ${ENV_TYPE}`}</Info>
        <Info>ISDEV: false</Info>
        <Info>{`ErrTracker Key: ${maskSecret(reportKey)}`}</Info>
        <Action label="Throw Error" onPress={raiseScriptError} />
        <Action label="Capture Message" onPress={() => errorService.captureMessage('CaptureMessage')} />
        <Action label="Capture Exception" onPress={captureException} />
        <Action label="Fetch Request Error" onPress={sendFailingRequest} />
      </ScrollView>
    </DebugPage>
  );
}

const styles = createStyles({
  row: { minHeight: 44, paddingVertical: 12, paddingHorizontal: 16 },
  text: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  action: { color: '$themeColor' },
});
