import { currentScene, navigationRef } from '../../navigations/navigation';
import { backButton } from '../../platform/backButton';
import { APP_PAGE } from '../../services/constants/scenes';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';

const ROOT_SCENES = new Set(['initLogin', APP_PAGE.FEEDS]);
const SECOND_PRESS_TIME = 2000;

let lastBackPressed = -Infinity;

/** Goes one scene back; where there is none, a second press soon after the first leaves the application. */
export function handleBackPress() {
  if (!ROOT_SCENES.has(currentScene())) {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
    return true;
  }
  const now = performance.now();
  if (now - lastBackPressed <= SECOND_PRESS_TIME) {
    backButton.leaveApplication();
  } else {
    lastBackPressed = now;
    showRootToast(strings('common.pre_exit_app'));
  }
  return true;
}
