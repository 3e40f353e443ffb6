import type { GuideDetail } from '../../app/state/academy/guideSummary';
import type { Paging } from '../../app/state/paging';
import type { Account } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { bookmarkIdsOf } from '../bookmarks/bookmarks';
import { type Handlers, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { addPoints, balanceOf } from '../points/points';
import { collection } from '../records';
import { matcher } from '../search/matching';
import { by, guides, type StoredGuide, type Wanted, withTags } from './lessons';

const LIST_TAKE = 20;

/** The attachments that members have paid for. */
const redemptions = collection<{ at: number }>('guide-redemption');
const redemptionId = (member: Account, guideId: string) => `${member.id} ${guideId}`;

/** Without a search text, all wanted guides are found. The reply has one page of them. */
function guidePage(isWanted: Wanted, paging: Paging, st = '') {
  const matches = matcher(st);
  const found = guides.filter(
    (guide) => isWanted(guide) && (!st.trim() || matches(guide.summary.Title, guide.summary.Setter)),
  );
  return { Guides: pageOf(found, paging, LIST_TAKE).map(({ summary }) => summary), Total: found.length };
}
const guidesOfTag = ({ TagId, ...paging }: Paging & { TagId: string }) => guidePage(withTags([TagId]), paging).Guides;

function theGuide(id: string): StoredGuide {
  const guide = guides.get(id);
  if (!guide) throw new Refusal('This guideline has been removed.', '该指南已被删除。');
  return guide;
}

const mustPay = (reader: Account, { summary, detail }: StoredGuide) =>
  Boolean(detail?.PointCost) && !redemptions.get(redemptionId(reader, summary.kqvId));

const guideFor = (reader: Account, guide: StoredGuide): GuideDetail => ({
  ...guide.summary,
  ...guide.detail,
  SubjectUser: guide.expertId ? { MemberId: guide.expertId } : undefined,
  RelatedGuides: guide.related?.flatMap((id) => guides.get(id)?.summary ?? []),
  BookmarkId: bookmarkIdsOf(reader.id, guide.summary.kqvId).BookmarkId,
  NeedRedeem: mustPay(reader, guide),
});

export const guideHandlers: Handlers = {
  getGuidesByTag: guidesOfTag,
  getGuidesByTagId: guidesOfTag,
  getGuidesByAllTagIds: ({ TagIds = [], SearchTerm, Skip: skip, Take: take }) =>
    guidePage(withTags(TagIds), { skip, take }, SearchTerm),
  getGuidesBySubjectuserMId: ({ mId, ...paging }) => guidePage(by(mId), paging),
  getGuideList: ({ SearchTermTitle = '', SearchTermSetter = '', ...paging }) => {
    const [inTitle, inSetter] = [SearchTermTitle, SearchTermSetter].map(matcher);
    const found = guides.filter(({ summary }) => inTitle(summary.Title) || inSetter(summary.Setter));
    return { Guides: pageOf(found, paging, found.length).map(({ summary }) => summary), Total: found.length };
  },
  getGuide: ({ GuideId }, { account }) => guideFor(account, theGuide(GuideId)),
  logDownloadGuide: () => undefined,

  redeemVirtuelItem({ ItemId }, asker) {
    const member = acting(asker);
    const guide = theGuide(ItemId);
    const { PointCost = 0 } = guide.detail ?? {};
    if (balanceOf(member.id) < PointCost) throw new Refusal('You do not have enough points.', '您的积分不足。');
    const { Title } = guide.summary;
    addPoints(
      member.id,
      -PointCost,
      typeof Title === 'string' ? { en: Title, zh: Title } : { en: '', zh: '', ...Title },
    );
    redemptions.put(redemptionId(member, ItemId), { at: Date.now() });
  },
};
