import type { Language } from '../../services/constants/locale';
import { LoadedPart } from '../LoadedPage/LoadedPart';
import { MySummaryChart } from './MySummaryChart';
import type { useLearningOf } from './useLearningOf';

interface Props {
  today: ReturnType<typeof useLearningOf>['today'];
  language: Language;
  smallIcon?: boolean;
}

/** A member's day against its targets, as far as it is known. */
export const TodayLearning = ({ today, ...look }: Props) => (
  <LoadedPart request={today} renderPart={(loaded) => <MySummaryChart {...loaded} {...look} />} />
);
