import { modeMap } from '../context/ThemeManager';
import type { ThemeSetting } from '../services/constants/theme';
import { isHiddenStudioFlavor } from '../services/device';
import { session } from '../services/session';

/** What decides which scenes there are, and which of them comes first. */
export interface RouterState {
  token: string | null;
  isVisitor: boolean;
  groupClassification?: string | null;
  uptodateEnabled?: boolean | null;
  showResidency?: boolean;
  appCountry?: string | null;
  appInReview: boolean;
  currentThemeSetting: ThemeSetting;
  /** A newcomer gives the base information before anything else. */
  isRegistering: boolean;
}

const watched = [
  'groupClassification',
  'uptodateEnabled',
  'showResidency',
  'token',
  'isVisitor',
  'appCountry',
] as const;

/** Whether the scenes are built anew, which closes every open one. */
export function mustRebuild(current: RouterState, next: RouterState) {
  if (next.currentThemeSetting !== current.currentThemeSetting) {
    return modeMap[current.currentThemeSetting] !== session.appTheme;
  }
  if (isHiddenStudioFlavor && next.appInReview !== current.appInReview) return true;
  if (next.isRegistering !== current.isRegistering) return true;
  // What arrives meanwhile must not close the editor that the newcomer writes in.
  if (next.isRegistering) return false;
  // A value that the server leaves out comes back from the saved state as an empty one: that is no change, and must not
  // close at every start what a link has just opened.
  const isChanged = (field: (typeof watched)[number]) => (next[field] || null) !== (current[field] || null);
  const isRefreshedToken = current.token && next.token && isChanged('token') && !isChanged('uptodateEnabled');
  return !isRefreshedToken && watched.some(isChanged);
}
