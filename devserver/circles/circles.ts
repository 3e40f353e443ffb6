/*
 * Keeps circles in a collection and works out what belongs to each by comparing tags, so no list
 * of items is stored with a circle. `circleItems` admits written feed items that share at least
 * one tag with the circle and that the reader may see. The record builders below turn a stored
 * circle into the shape the application reads.
 */
import type { Circle, HotCircle } from '../../app/state/circle/circleTypes';
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { Account } from '../accounts/accounts';
import { canSee, feedItems, isWritten } from '../feeds/feedItems';
import { collection } from '../records';

interface StoredCircle {
  id: string;
  name: NameByLanguage;
  description: NameByLanguage;
  icon: string;
  /** An item with one of these belongs to the circle. */
  tagIds: string[];
}

export const circles = collection<StoredCircle>('circle');

/** The posts and articles of a circle, or of all of them. */
export const circleItems = (reader: Account, circle?: StoredCircle) =>
  feedItems.filter(
    (item) =>
      isWritten(item) && (!circle || item.tagIds.some((id) => circle.tagIds.includes(id))) && canSee(reader, item),
  );

/**
 * One picture serves both languages: the icon `coffee` becomes `circle-coffee.png` under `en` and
 * `zh` alike.
 */
const iconOf = ({ icon }: StoredCircle): NameByLanguage => ({ en: `circle-${icon}.png`, zh: `circle-${icon}.png` });

export const hotCircle = (circle: StoredCircle): HotCircle => ({
  CircleId: circle.id,
  CircleName: circle.name,
  CircleIcon: iconOf(circle),
});

export const circleRecord = (circle: StoredCircle, PostCount: number): Circle => ({
  CircleId: circle.id,
  Name: circle.name,
  Icon: iconOf(circle),
  Description: circle.description,
  PostCount,
});
