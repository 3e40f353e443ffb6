import type { TextKey } from '../../services/translations';
import { Images } from '../../theme/images';
import type { PictureSource } from '../Picture/Picture';

/** The title of each tab, by the kind of the member's institution. */
export const titleMap: Record<string, TextKey> = {
  feeds_public: 'tab.main',
  message_public: 'tab.msg',
  network_public: 'tab.network',
  circle_public: 'tab.circle',
  uptodate_public: 'tab.uptodate',
  academy_public: 'tab.academy',
  profile_public: 'me.own',
  residency_public: 'tab.residency',
  studio_public: 'tab.studio',
  feeds_customer: 'tab.main',
  message_customer: 'tab.msg',
  network_customer: 'tab.colleague',
  uptodate_customer: 'tab.uptodate',
  academy_customer: 'tab.academy',
  profile_customer: 'profile.profile',
};

/** The idle and the chosen picture of each tab, by the same names with the colour mode added. */
export const iconMap = Images.tab as Record<string, readonly PictureSource[]>;

/** The tabs that show a number of the notifications. */
export const tabBadgeSource: Partial<Record<string, 'messageCount' | 'friendRequestCount'>> = {
  message: 'messageCount',
  network: 'friendRequestCount',
};

/** The tabs that count something of their own. */
export const TAB_ICON_MAP = { Feeds: 'feeds', Profile: 'profile', Studio: 'studio', Circle: 'circle' } as const;

/** The tabs that show a dot in place of a number. */
export const TabIconMap: readonly string[] = [TAB_ICON_MAP.Feeds, TAB_ICON_MAP.Profile, TAB_ICON_MAP.Circle];
