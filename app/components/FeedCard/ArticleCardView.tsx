import { memo } from 'react';
import { useStore } from 'react-redux';
import { like, shareSocial, unLike } from '../../state/feeds/actions';
import { ArticleCard, type ArticleCardProps } from './ArticleCard';

/** The card of an article whose likes and shares go to the feeds. */
export const ArticleCardView = memo(function ArticleCardView(
  props: Omit<ArticleCardProps, 'like' | 'unLike' | 'shareSocial'>,
) {
  const { dispatch } = useStore();
  const { FeedItemId } = props.item;
  return (
    <ArticleCard
      {...props}
      like={(id) => dispatch(like(id))}
      unLike={(id) => dispatch(unLike(id))}
      shareSocial={(report) => dispatch(shareSocial({ ...report, FeedItemId }))}
    />
  );
});
