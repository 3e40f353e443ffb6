import { useDispatch, useSelector } from 'react-redux';
import { RootToaster } from './components/Toast/RootToaster';
import { Router } from './navigations/Router';
import type { RootState } from './state/rootReducer';
import { hideToastMessage } from './state/shell/toastSlice';

/** The frame inside all providers: the scenes, and above them the queued messages. */
export function Main() {
  const toast = useSelector((state: RootState) => state.toast);
  const dispatch = useDispatch();
  return (
    <>
      <Router />
      <RootToaster message={toast} onHidden={() => dispatch(hideToastMessage())} />
    </>
  );
}
