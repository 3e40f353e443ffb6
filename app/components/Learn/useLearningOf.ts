import { useState } from 'react';
import { api } from '../../services/api';
import type { DailySummary } from '../../state/uptodate/learningRecords';
import { useApiRequest } from '../LoadedPage/useApiRequest';

/** How many days back the daily chart can go. */
export const DAY_RANGES = [7, 14, 30] as const;
type DayRange = (typeof DAY_RANGES)[number];

/** The last days, from the first to yesterday, of a member and on average of the institution. */
interface DailyLearning {
  days: DayRange;
  weekSummary: DailySummary[];
  groupSummary: DailySummary[];
}

const oldestFirst = (list: DailySummary[]) => list.filter((day) => typeof day.DateBucket === 'string').reverse();

function useDailyLearning(load: (d: DayRange) => Promise<[DailySummary[], DailySummary[]]>) {
  const [asked, setAsked] = useState<{ days: DayRange }>({ days: DAY_RANGES[0] });
  const { data, loading, run } = useApiRequest(async () => {
    const { days } = asked;
    const [own, group] = await load(days);
    return { days, weekSummary: oldestFirst(own), groupSummary: oldestFirst(group) };
  }, asked);
  // After a failed request the earlier days stay, with their own range selected.
  const [held, setHeld] = useState<DailyLearning>();
  if (data && data !== held) setHeld(data);

  const dayRange = loading || !held ? asked.days : held.days;
  return {
    held,
    loading,
    run,
    dayRange,
    onChangeDays: (days: DayRange) => days !== dayRange && setAsked({ days }),
  };
}
export type DailyLearningRequest = ReturnType<typeof useDailyLearning>;

interface Whose {
  /** Without it, the signed-in member. */
  mId?: string;
  /** The institution to compare with; without it, that of the signed-in member. */
  gId?: string;
}

/** A day's learning and its targets. Either can have no record. When both are missing, the result is `null`. */
export async function readDay(which: { mId?: string; ts?: string | number }) {
  const [summary, target] = await Promise.all([api.getSummaryByMIdAndDateBucket(which), api.getLearningTargets({})]);
  return summary || target ? { summary: summary ?? {}, target: target ?? {} } : null;
}

/** What a member learns: today against the targets, day by day, and what was searched for. */
export function useLearningOf({ mId, gId }: Whose) {
  const today = useApiRequest(() => readDay({ mId }));
  const daily = useDailyLearning((d) =>
    Promise.all([
      api.getMySummaries({ d, mId }),
      gId ? api.getGroupSummariesByGroupId({ d, gId }) : api.getGroupSummaries({ d }),
    ]),
  );
  const searches = useApiRequest(async () => {
    const reply = await (mId ? api.getSearchStatisticsByMemberId({ mId }) : api.getMySearchStatistics({}));
    return reply.filter((entry) => typeof entry.SearchTerm === 'string');
  });
  const [isOpening, setOpening] = useState(true);
  if (isOpening && !today.loading && !daily.loading) setOpening(false);
  return { today, daily, searches, isOpening };
}
