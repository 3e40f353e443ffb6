import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';

/** From the search bars on top of the tabs. */
export function openGlobalSearch() {
  analytics.onEvent('num_tap_home_search_bar');
  api.clickGlobalSearchBox().catch(() => undefined);
  openScene('globalSearch');
}
