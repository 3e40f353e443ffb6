/*
 * Answers requests about circles by looking one up and computing its items for the asking account,
 * so totals can differ between readers.
 */
import { feedItemFor } from '../feeds/feedItems';
import { newestFirst, warmestFirst } from '../feeds/feedLists';
import { type Handlers, Refusal } from '../handlers';
import { isSet, pageOf } from '../paging';
import { circleItems, circleRecord, circles, hotCircle } from './circles';

export const circleHandlers: Handlers = {
  searchCircle: (paging) => ({ Circles: pageOf(circles.all(), paging).map(hotCircle) }),
  getCircleById({ cId }, { account }) {
    const circle = circles.get(cId);
    if (!circle) throw new Refusal('This circle does not exist any more.', '该圈子已不存在。');
    return circleRecord(circle, circleItems(account, circle).length);
  },
  getFeedItemsByCircleId({ cId, rec, ...paging }, { account }) {
    // Where no circle is found, `circleItems` skips the tag test and gives written items whatever
    // their tags.
    const items = circleItems(account, circles.get(cId));
    const ordered = isSet(rec) ? warmestFirst(items) : newestFirst(items);
    // `Total` counts the whole list, not just the page returned.
    return { FeedItems: pageOf(ordered, paging).map((item) => feedItemFor(account, item)), Total: items.length };
  },
};
