import { courses, guides } from '../academy/lessons';
import type { Handlers } from '../handlers';
import { canSee, feedItems } from '../feeds/feedItems';

/** Which kinds of content experts have on their pages. */
export const featuredKindHandlers: Handlers = {
  existFeaturedItems: ({ mId }, { account }) => ({
    ExistArticle: feedItems.all().some((item) => item.subjectId === mId && canSee(account, item)),
    ExistCourse: courses.all().some(({ expertId }) => expertId === mId),
    ExistGuide: guides.all().some(({ expertId }) => expertId === mId),
  }),
};
