import { LearningUserCard, type LearningUserCardProps } from '../../../components/Learn/LearningUserCard';
import { RankColumn } from '../../../components/Learn/RankColumn';

/** A learner and their place among the others. */
export const TodayStandingCard = (card: Pick<LearningUserCardProps, 'data' | 'language' | 'index' | 'onPress'>) => (
  <LearningUserCard {...card}>
    <RankColumn rank={card.data.Standing} />
  </LearningUserCard>
);
