import { View } from 'react-native';
import { App } from '../../../app/App';
import { navigate } from '../../../app/navigations/navigation';
import { weChat } from '../../../app/platform/weChat';
import { session } from '../../../app/services/session';
import { CheckEmail } from '../../../app/components/Auth/CheckEmail';
import { ActionSheet } from '../../../app/components/ActionSheet/ActionSheet';

const checkEmail = () =>
  ActionSheet.show({ hideCancel: true, maskAutoHide: false, onTouchSheet: () => undefined, renderItems: () => <CheckEmail /> } as never);
Object.assign(globalThis, { navigate, weChat, session, checkEmail });
export default () => (
  <View style={{ height: 844 }}>
    <App />
  </View>
);
