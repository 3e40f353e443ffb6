import { showAlert } from '../platform/alert';
import { onScriptError } from '../platform/scriptErrors';
import { api } from './api';
import { ENV_TYPE } from './config';
import { deviceInfo } from './device';
import { onNativeCrash, reportScriptError } from './errorReporting';
import { session } from './session';
import { strings } from './translations';

const report = (source: 'JS' | 'Native', ErrorInfo: string) =>
  api
    .exception({
      // Reports are passed on and kept, where a token would let others in: the id names the member as well.
      UserToken: session.auth.currentUserId || 'none',
      Environment: ENV_TYPE,
      Version: '',
      ErrorInfo,
      DeviceInfo: `<BR />From ${source}:<BR />${JSON.stringify(deviceInfo()).replaceAll('",', ',<BR />')}`,
    })
    .catch(() => undefined);

/** Tells the server of script errors and native crashes, in production builds only. */
export class ExceptionHandler {
  init() {
    if (ENV_TYPE !== 'production') return;
    this.setNativeCatch();
    this.setJsCatch();
  }

  setNativeCatch() {
    onNativeCrash((crash) => void report('Native', JSON.stringify(crash)));
  }

  setJsCatch() {
    onScriptError((error, isFatal) => {
      void report('JS', `${error.name} <BR /> ${error.message}`);
      reportScriptError(error);
      if (!isFatal) return;
      showAlert(strings('common.unexception'), strings('common.unexception_prod_msg'), [
        { text: strings('common.close') },
      ]);
    });
  }
}
