import { useEffect } from 'react';
import { takeEvery } from 'redux-saga/effects';
import { createListeners } from '../utils/listeners';
import type { CourseSummary } from './academy/courseSummary';
import type { MemberComment } from './feeds/feedComment';
import type { FeedItem } from './feeds/feedItem';
import { mirrorComments, mirrorItems } from './feeds/itemMirrors';
import type { GroupMember } from './group/groupDetail';
import type { MedWord } from './medicalEnglish/medWord';
import type { OpportunitySummary } from './opportunity/opportunitySummary';
import type { PatientRecord } from './patientCare/patientRecords';
import {
  type Followee,
  mirrorCourses,
  mirrorFollows,
  mirrorGroupMembers,
  mirrorMedWords,
  mirrorOpportunities,
  mirrorPatients,
} from './recordMirrors';
import { type Action, createReducer, type Handler, type Watcher } from './requests';

type Mirror<Row> = (rows: readonly Row[]) => readonly Row[];
type Listener<Row> = (mirror: Mirror<Row>) => void;
interface Held<Row> {
  rows: Row[];
}

function followed<Row>(handlers: Handler<Held<Row>>[]) {
  const mirrored = createReducer<Held<Row>>({ rows: [] }, handlers);
  const { tell, follow } = createListeners<[Mirror<Row>]>();
  const types = new Set(handlers.flatMap((handler) => handler.types));
  return {
    types,
    follow,
    tell(action: Action) {
      if (types.has(action.type)) tell((rows) => mirrored({ rows: rows as Row[] }, action).rows);
    },
  };
}

const kinds = {
  FeedItem: followed<FeedItem>(mirrorItems(({ rows }) => [rows])),
  Comment: followed<MemberComment>(mirrorComments),
  Course: followed<CourseSummary>(mirrorCourses(({ rows }) => [rows])),
  Opportunity: followed<OpportunitySummary>(mirrorOpportunities(({ rows }) => [rows])),
  MedWord: followed<MedWord>(mirrorMedWords(({ rows }) => [rows])),
  Patient: followed<PatientRecord>(mirrorPatients(({ rows }) => [rows])),
  Followee: followed<Followee>(mirrorFollows(({ rows }) => [rows])),
  GroupMember: followed<GroupMember>(mirrorGroupMembers(({ rows }) => [rows])),
};
export type FollowedKind = keyof typeof kinds;

/** Calls the listener with every change that the store makes to its own lists of such records. */
export const followRecords = <Row>(kind: FollowedKind, listener: Listener<Row>) =>
  (kinds[kind].follow as unknown as (listener: Listener<Row>) => () => void)(listener);

export const followedRecordsWatcher: Watcher = Object.assign(
  function* () {
    const all = Object.values(kinds);
    yield takeEvery([...new Set(all.flatMap(({ types }) => [...types]))], (action: Action) =>
      all.forEach(({ tell }) => tell(action)),
    );
  },
  { requestType: '' },
) as Watcher;

interface Rows<Row> {
  edit(change: Mirror<Row>): void;
}
/** These do not change while a list holds them. */
type OtherKind = 'Guide' | 'User' | 'Organization';

/** Applies changes of a record, wherever they are made, to rows that a screen keeps itself. */
export function useFollowedRecords<Row>(rows: Rows<Row>, kind: FollowedKind | OtherKind | undefined) {
  useEffect(() => (kind && kind in kinds ? followRecords(kind as FollowedKind, rows.edit) : undefined), [rows, kind]);
}
