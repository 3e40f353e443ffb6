/*
 * Answers a doctor's requests about the pain diaries of patients. The handlers that work on a
 * month go through `logsOf`, which first makes sure that the patient is the doctor's own, then
 * filters and sorts the shared collection. The handler for a single entry goes the other way: it
 * finds the entry by its id and then checks whose it is. Nothing here writes to the collection;
 * `samplePainLogs` fills it.
 */
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { PainLogRecord } from '../../app/state/patientCare/painLog';
import type { Account } from '../accounts/accounts';
import { type Handlers, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { collection } from '../records';
import { patientFor } from './patients';

interface StoredPainLog extends PainLogRecord {
  patientId: string;
}

export const painLogs = collection<StoredPainLog>('pain-log');

const hurtsAt = {
  All: () => true,
  Head: ({ HeadPainSites }: PainLogRecord) => Boolean(HeadPainSites?.length),
  Body: ({ PainSites }: PainLogRecord) => Boolean(PainSites?.length),
};

interface Month {
  pId: string | undefined;
  monthBucket: string;
  position?: string;
}

/** The entries of a patient's month, the newest first. */
function logsOf(doctor: Account, { pId, monthBucket, position = 'All' }: Month) {
  const { PatientId } = patientFor(doctor, pId);
  // A position that the table lacks, such as 'Knee', counts as All instead of failing.
  const isWanted = hurtsAt[position as keyof typeof hurtsAt] ?? hurtsAt.All;
  // The hyphen ends the month, so that '2026-1' cannot match '2026-10-03'. Dates written as year,
  // month and day sort correctly as plain text.
  return painLogs
    .filter((log) => log.patientId === PatientId && log.DateBucket.startsWith(`${monthBucket}-`) && isWanted(log))
    .sort((one, other) => other.DateBucket.localeCompare(one.DateBucket));
}

const MOST_NAMED = 5;

function mostNamed(labels: NameByLanguage[]) {
  const counted = new Map<string, NameByLanguage & { Count: number }>();
  // Setting a key again keeps its place in the map, and the sort is stable, so labels with equal
  // counts stay in the order in which they first appeared.
  for (const { en = '', zh } of labels) counted.set(en, { en, zh, Count: (counted.get(en)?.Count ?? 0) + 1 });
  return [...counted.values()].sort((one, other) => other.Count - one.Count).slice(0, MOST_NAMED);
}

export const painLogHandlers: Handlers = {
  getPainLogs({ patientId, monthBucket, position, ...paging }, { account }) {
    const logs = logsOf(account, { pId: patientId, monthBucket, position });
    const rows = pageOf(logs, paging).map(({ PainLogId, DateBucket, OverallRating, HeadPainSites, PainSites }) => ({
      PainLogId,
      DateBucket,
      OverallRating,
      HeadPainSites,
      PainSites,
    }));
    return { PainLogs: rows, Total: logs.length };
  },
  getPainLogMonthCountByPId({ pId, monthBucket }, { account }) {
    // An entry with both head and body sites counts in both groups, so the parts can add up to
    // more than `Total`. `PainLess` goes by missing sites, not by the rating.
    const logs = logsOf(account, { pId, monthBucket });
    return {
      Total: logs.length,
      HeadPain: logs.filter(hurtsAt.Head).length,
      BodyPain: logs.filter(hurtsAt.Body).length,
      PainLess: logs.filter((log) => !hurtsAt.Head(log) && !hurtsAt.Body(log)).length,
    };
  },
  GetPainLogFactorSummaryByPId(query, { account }) {
    const logs = logsOf(account, query);
    const sites = logs.flatMap(({ HeadPainSites = [], PainSites = [] }) => [
      ...(query.position === 'Body' ? [] : HeadPainSites),
      ...(query.position === 'Head' ? [] : PainSites),
    ]);
    return {
      MostPaintSites: mostNamed(sites.flatMap(({ BodyMap, HeadMap }) => BodyMap ?? HeadMap ?? [])),
      MostPainTriggers: mostNamed(logs.flatMap(({ Triggers = [] }) => Triggers)),
    };
  },
  getPainLogDetail({ pLogId }, { account }) {
    const stored = painLogs.get(pLogId);
    if (!stored) throw new Refusal('This entry does not exist.', '该日志不存在。');
    // The owner's id is only for the check below and is left out of the answer.
    const { patientId, ...log } = stored;
    patientFor(account, patientId);
    return log;
  },
};
