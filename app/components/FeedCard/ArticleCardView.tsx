import { memo } from 'react';
import { useSelector, useStore } from 'react-redux';
import { like, shareSocial, unLike } from '../../state/feeds/actions';
import type { RootState } from '../../state/rootReducer';
import { ArticleCard, type ArticleCardProps } from './ArticleCard';

/** The card of an article whose likes and shares go to the feeds. */
export const ArticleCardView = memo(function ArticleCardView(
  props: Omit<ArticleCardProps, 'like' | 'unLike' | 'shareSocial'>,
) {
  const { dispatch } = useStore();
  const { FeedItemId } = props.item;
  const ownId = useSelector(({ users }: RootState) => users.userId);
  return (
    <ArticleCard
      {...props}
      userId={props.userId ?? ownId}
      like={(id) => dispatch(like(id))}
      unLike={(id) => dispatch(unLike(id))}
      shareSocial={(report) => dispatch(shareSocial({ ...report, FeedItemId }))}
    />
  );
});
