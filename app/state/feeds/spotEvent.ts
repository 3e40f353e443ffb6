import type { NameByLanguage } from '../../services/translations/byLanguage';

/**
 * An entry that editors place in a spot of the application: a banner, a cell of a grid, a topic. A tap opens its scene.
 */
export interface SpotEvent {
  kqvId: string;
  SpotId?: string;
  Title?: NameByLanguage;
  TagName?: NameByLanguage;
  Description?: NameByLanguage;
  BannerFileName?: NameByLanguage;
  RouteType?: string;
  RouteData?: Record<string, unknown>;
}
