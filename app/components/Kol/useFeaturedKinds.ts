import { useCallback, useState } from 'react';
import { api } from '../../services/api';
import type { FeaturedKinds } from '../../state/profile/serverRequests';

/** Whether anything of a member is featured, once it has been asked for. Without an answer there is nothing to show. */
export function useFeaturedKinds(mId?: string) {
  const [answer, setAnswer] = useState<{ mId: string; kinds: FeaturedKinds }>();
  const ask = useCallback(async () => {
    if (!mId) return;
    const kinds = await api.existFeaturedItems({ mId }).catch(() => null);
    if (kinds) setAnswer({ mId, kinds });
  }, [mId]);
  const { ExistArticle, ExistCourse, ExistGuide } = (answer?.mId === mId && answer?.kinds) || {};
  return [Boolean(ExistArticle || ExistCourse || ExistGuide), ask] as const;
}
