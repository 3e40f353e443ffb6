import { session } from '../services/session';
import { scene } from './scene';
import { Action } from './scenePresets';

interface Member {
  uptodateEnabled?: boolean | null;
  showResidency?: boolean;
}

const RESIDENCY_ACADEMY = '00000000-0000-4000-8000-000000000001';
const inFullBuild = () => !session.isDemoEnv;

/** The tabs in their order, each with the member it is there for. */
export const tabs = [
  {
    stack: 'feedsTab',
    icon: 'feeds',
    scene: 'feeds',
    row: scene(() => import('../screens/feeds/FeedsScreen'), Action),
    isShown: inFullBuild,
  },
  {
    stack: 'circleTab',
    icon: 'circle',
    scene: 'circle',
    row: scene(() => import('../screens/circle/CircleScreen'), Action),
    params: { hiddenLeftButton: true },
    isShown: inFullBuild,
  },
  {
    stack: 'uptodateTab',
    icon: 'uptodate',
    scene: 'uptodate',
    row: scene(() => import('../screens/uptodate/UpToDate'), Action),
    isShown: ({ uptodateEnabled }: Member) => inFullBuild() && Boolean(uptodateEnabled),
  },
  {
    stack: 'residencyTab',
    icon: 'residency',
    scene: 'residency',
    row: scene(() => import('../screens/customAcademy/CustomAcademy'), Action),
    params: { aId: RESIDENCY_ACADEMY, fromTab: true },
    isShown: ({ uptodateEnabled, showResidency }: Member) =>
      inFullBuild() && !uptodateEnabled && Boolean(showResidency),
  },
  {
    stack: 'studioTab',
    icon: 'studio',
    scene: 'chronicPainStudio',
    row: scene(() => import('../screens/chronicPainStudio/ChronicPainStudio'), Action),
    params: { hiddenLeftButton: true },
    isShown: () => true,
  },
  {
    stack: 'profileTab',
    icon: 'profile',
    scene: 'me',
    row: scene(() => import('../screens/profile/Me'), Action),
    params: { hiddenLeftButton: true },
    isShown: () => true,
  },
] as const;

export type Tab = (typeof tabs)[number];
export type TabIconName = Tab['icon'];
