import type { SpotEvent } from '../../app/state/feeds/spotEvent';
import type { Texts } from '../texts';

export type Route = [scene: string, data?: Record<string, unknown>];

export const entry = (
  spot: string,
  name: string,
  [scene, RouteData = {}]: Route,
  [en, zh]: Texts,
  description?: Texts,
  file?: Texts,
): SpotEvent => ({
  kqvId: `${spot}-${name}`,
  SpotId: spot,
  Title: { en, zh },
  Description: description && { en: description[0], zh: description[1] },
  BannerFileName: file && { en: file[0], zh: file[1] },
  RouteType: scene,
  RouteData,
});

export const tag = (TagId: string): Route => ['tagPageList', { TagId }];
export const article = (FeedItemId: string): Route => ['feedItemDetail', { FeedItemId }];
export const course = (cId: string): Route => ['courseDetail', { cId }];

export const banner = (spot: string) => (name: string, route: Route, title: Texts, description: Texts) =>
  entry(spot, name, route, title, description, [`${name}.en.png`, `${name}.zh.png`]);
