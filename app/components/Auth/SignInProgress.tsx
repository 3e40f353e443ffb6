import { useIsFocused } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { strings } from '../../services/translations';
import type { RootState } from '../../state/rootReducer';
import { LoadingModal } from '../Modal/LoadingModal';

/** Covers the shown screen while a sign-in or a binding runs. */
export function SignInProgress() {
  const isFocused = useIsFocused();
  const loginLoading = useSelector((state: RootState) => state.users.loginLoading);
  return <LoadingModal modalVisible={isFocused && loginLoading} statusText={strings('common.loading')} />;
}
