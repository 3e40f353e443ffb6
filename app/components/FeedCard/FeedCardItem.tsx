import { memo } from 'react';
import { strings } from '../../services/translations';
import { ActivitiesType, FeedEntityType } from '../../state/feeds/feedEnums';
import { ActivityFeedCard } from './ActivityFeedCard';
import { ArticleCardView } from './ArticleCardView';
import { RowBoundary } from '../List/RowBoundary';
import type { ActionHandler, CardProps, Marking, UpdateCount } from './cardProps';
import { CommonFeedCard } from './CommonFeedCard';
import { EditChoiceCourse } from './EditChoiceCourse';
import { EditChoiceGuide } from './EditChoiceGuide';
import { FeedBadgeCard } from './FeedBadgeCard';
import { FeedLearningEntry } from './FeedLearningEntry';
import { FeedMedWordCard } from './FeedMedWordCard';
import { FeedMedWordModule } from './FeedMedWordModule';
import { FeedMeetupCard } from './FeedMeetupCard';
import { FeedOpportunityView } from './FeedOpportunityView';
import { FeedSuggestModule } from './FeedSuggestModule';
import { GroupSuggest } from './GroupSuggest';
import { OpportunitySuggest } from './OpportunitySuggest';
import { ShareFeedCard } from './ShareFeedCard';

interface Props extends CardProps, Marking {
  /** When the list was last refreshed; the modules among the rows then load afresh. */
  refreshTime?: number;
  /** The signed-in member. */
  userId?: string | null;
  isHighLighter?: boolean;
  pressDisabled?: boolean;
  updateCount?: UpdateCount;
  actionHandler?: ActionHandler;
}

/** What members write; its card depends on what was done to it. */
function WrittenCard({ userId, isHighLighter, ...props }: Omit<Props, 'refreshTime'>) {
  const { item, language, index } = props;
  const { EntityType, ActivityType, ActivityNote } = item;
  const isShared = ActivityType === ActivitiesType.Share;
  if (EntityType === FeedEntityType.Article && !(isShared && ActivityNote)) {
    return <ArticleCardView {...props} userId={userId} isHighLighter={isHighLighter} />;
  }
  if (!ActivityType || ActivityType === ActivitiesType.Create) return <CommonFeedCard {...props} />;
  const Card = isShared && ActivityNote ? ShareFeedCard : ActivityFeedCard;
  return <Card item={item} language={language} index={index} />;
}

function Card({ refreshTime, ...props }: Props) {
  const { item, language, index, style } = props;
  switch (item.EntityType) {
    case FeedEntityType.Opportunity:
      return <FeedOpportunityView item={item} language={language} index={index} style={style} />;
    case FeedEntityType.Guide:
      return <EditChoiceGuide item={item} language={language} index={index} style={style} />;
    case FeedEntityType.Course:
      return <EditChoiceCourse item={item} language={language} index={index} style={style} />;
    case FeedEntityType.FriendSuggests:
      return <FeedSuggestModule moduleTitle={strings('contact.recommend_title')} language={language} style={style} />;
    case FeedEntityType.GroupSuggests:
      return <GroupSuggest moduleTitle={strings('group.recommend_feed')} language={language} style={style} />;
    case FeedEntityType.OpportunitySuggests:
      return (
        <OpportunitySuggest
          moduleTitle={strings('feeds.recommend_opportunity')}
          language={language}
          style={style}
          refreshTime={refreshTime}
        />
      );
    case FeedEntityType.LearnStandings:
      return <FeedLearningEntry data={item} language={language} index={index} style={style} />;
    case FeedEntityType.Recognition:
      return <FeedBadgeCard data={item} language={language} index={index} style={style} />;
    case FeedEntityType.MedWord:
      return <FeedMedWordCard data={item} language={language} style={style} />;
    case FeedEntityType.Meetup:
      return <FeedMeetupCard data={item} language={language} style={style} />;
    case FeedEntityType.MedWordModule:
      return <FeedMedWordModule refreshTime={refreshTime} style={style} />;
    case undefined:
    case FeedEntityType.Article:
    case FeedEntityType.Post:
    case FeedEntityType.Feed:
    case FeedEntityType.User:
    case FeedEntityType.Expert:
      return <WrittenCard {...props} />;
    default:
      // A later version of the server may send kinds that this one does not know.
      return null;
  }
}

/** One row of a feed, as the card of its kind. */
export const FeedCardItem = memo(function FeedCardItem(props: Props) {
  return (
    <RowBoundary item={props.item}>
      <Card {...props} />
    </RowBoundary>
  );
});
