import type { Draft } from 'immer';
import { SYNC_COURSE_SUBSCRIBE, SYNC_COURSE_VIEW } from './academy/actions';
import type { CourseSummary } from './academy/courseSummary';
import {
  ACCEPT_REQUEST_NOTE,
  ACCETP_CONNECTION,
  ADD_FRIEND,
  BLOCK_FRIEND,
  DEL_FRIENDS,
  FOLLOW_USER,
  SET_FOLLOW_SUMMARY,
  UNFOLLOW_USER,
} from './connection/actions';
import { UPDATE_LOGO, UPDATE_LOGO_DATA } from './group/actions';
import { ConnectionStatusEnums } from './group/groupConstants';
import type { GroupMember } from './group/groupDetail';
import type { InstitutionSummary } from './group/institution';
import { SYNC_MED_WORD } from './medicalEnglish/actions';
import type { MedWord } from './medicalEnglish/medWord';
import { CLOSE_OPPORTUNITY, RECYCLE_OPPORTUNITY, SUBMIT_APPLICATION } from './opportunity/actions';
import type { OpportunitySummary } from './opportunity/opportunitySummary';
import { SYNC_PATIENT_DETAIL } from './patientCare/actions';
import type { PatientRecord } from './patientCare/patientRecords';
import { on } from './requests';

/** The lists of one kind of records in a state. */
type ListsOf<State, Row> = (state: Draft<State>) => Row[][];

const change = <Row>(lists: Row[][], isMeant: (row: Row) => boolean, changes: (row: Row) => Partial<Row>) => {
  for (const row of lists.flat()) if (isMeant(row)) Object.assign(row as object, changes(row));
};
const remove = <Row extends { kqvId: string }>(lists: Row[][], id: string) => {
  for (const list of lists) {
    const at = list.findIndex(({ kqvId }) => kqvId === id);
    if (at >= 0) list.splice(at, 1);
  }
};
const withId =
  (id: string) =>
  ({ kqvId }: { kqvId: string }) =>
    kqvId === id;

/** Every list that holds a course shows the counts that its page has read last. */
export const mirrorCourses = <State extends object>(listsOf: ListsOf<State, CourseSummary>) => [
  on<State, typeof SYNC_COURSE_VIEW.REQUEST>(SYNC_COURSE_VIEW.REQUEST, (state, { data: { kqvId, ViewCount } }) =>
    change(listsOf(state), withId(kqvId), () => ({ ViewCount })),
  ),
  on<State, typeof SYNC_COURSE_SUBSCRIBE.REQUEST>(
    SYNC_COURSE_SUBSCRIBE.REQUEST,
    (state, { data: { kqvId, SubscribeNumber } }) =>
      change(listsOf(state), withId(kqvId), () => ({ SubscribeNumber, IsSubscribed: true })),
  ),
];

export const mirrorMedWords = <State extends object>(listsOf: ListsOf<State, MedWord>) => [
  on<State, typeof SYNC_MED_WORD.REQUEST>(SYNC_MED_WORD.REQUEST, (state, { data: { kqvId, NewsFeedViewCount } }) =>
    change(listsOf(state), withId(kqvId), () => ({ NewsFeedViewCount })),
  ),
];

/** Rows show the type and the disease groups that the doctor has given the patient since. */
export const mirrorPatients = <State extends object>(listsOf: ListsOf<State, PatientRecord>) => [
  on<State, typeof SYNC_PATIENT_DETAIL.REQUEST>(SYNC_PATIENT_DETAIL.REQUEST, (state, { params }) =>
    change(
      listsOf(state),
      ({ PatientId }) => PatientId === params.PatientId,
      () => params,
    ),
  ),
];

const renewLogo = (rows: OpportunitySummary[][], groupId: string, logo: Partial<InstitutionSummary>) =>
  change(
    rows,
    ({ Institution }) => Institution?.Id === groupId,
    ({ Institution }) => ({ Institution: { ...Institution!, ...logo } }),
  );

/** Published opportunities: one that is taken back or deleted leaves every list. */
export const mirrorOpportunities = <State extends object>(listsOf: ListsOf<State, OpportunitySummary>) => [
  on<State, typeof RECYCLE_OPPORTUNITY.SUCCESS>(
    [RECYCLE_OPPORTUNITY.SUCCESS, CLOSE_OPPORTUNITY.SUCCESS],
    (state, { oId }) => remove(listsOf(state), oId),
  ),
  on<State, typeof SUBMIT_APPLICATION.SUCCESS>(SUBMIT_APPLICATION.SUCCESS, (state, { oId }) =>
    change(listsOf(state), withId(oId), ({ ApplicantCount = 0 }) => ({
      IApplied: true,
      ApplicantCount: ApplicantCount + 1,
    })),
  ),
  on<State, typeof UPDATE_LOGO.SUCCESS>(UPDATE_LOGO.SUCCESS, (state, { result, groupId }) =>
    renewLogo(listsOf(state), groupId, { LogoVersion: String(result.LogoVersion) }),
  ),
  on<State, typeof UPDATE_LOGO_DATA.SUCCESS>(UPDATE_LOGO_DATA.SUCCESS, (state, { result, groupId }) =>
    renewLogo(listsOf(state), groupId, { LogoVersion: String(result.logoVersion), LogoFilename: result.filename }),
  ),
];

/** Whoever or whatever can be followed: a member, or the institution or tag in the row. */
export interface Followee {
  Id?: string;
  Institution?: { Id: string };
  Tag?: { kqvId: string };
  FollowedByMe: boolean;
}

/** Rows say whether the member follows them, wherever that was changed. */
export const mirrorFollows = <State extends object>(listsOf: ListsOf<State, Followee>) => {
  const mark = (state: Draft<State>, id: string, FollowedByMe: boolean) =>
    change(
      listsOf(state),
      ({ Id, Institution, Tag }) => [Id, Institution?.Id, Tag?.kqvId].includes(id),
      () => ({ FollowedByMe }),
    );
  return [
    on<State, typeof SET_FOLLOW_SUMMARY.REQUEST>(SET_FOLLOW_SUMMARY.REQUEST, (state, { data }) =>
      mark(state, data.id, data.deltaFolloweeNum > 0),
    ),
    on<State, typeof FOLLOW_USER.SUCCESS>(FOLLOW_USER.SUCCESS, (state, { id }) => mark(state, id, true)),
    on<State, typeof UNFOLLOW_USER.SUCCESS>(UNFOLLOW_USER.SUCCESS, (state, { id }) => mark(state, id, false)),
  ];
};

/** Members of an association: whether they are friends, wherever that was changed. */
export const mirrorGroupMembers = <State extends object>(listsOf: ListsOf<State, GroupMember>) => {
  const mark = (state: Draft<State>, id: string, ConnectionStatus?: string) =>
    change(
      listsOf(state),
      ({ MemberId }) => MemberId === id,
      () => ({ ConnectionStatus }),
    );
  return [
    on<State, typeof ADD_FRIEND.SUCCESS>(ADD_FRIEND.SUCCESS, (state, { id }) =>
      mark(state, id, ConnectionStatusEnums.Pending),
    ),
    on<State, typeof ACCEPT_REQUEST_NOTE.REQUEST | typeof ACCETP_CONNECTION.SUCCESS>(
      [ACCEPT_REQUEST_NOTE.REQUEST, ACCETP_CONNECTION.SUCCESS],
      (state, { id }) => {
        if (id) mark(state, id, ConnectionStatusEnums.Active);
      },
    ),
    on<State, typeof DEL_FRIENDS.SUCCESS>(DEL_FRIENDS.SUCCESS, (state, { id }) => mark(state, id)),
    on<State, typeof BLOCK_FRIEND.SUCCESS>(BLOCK_FRIEND.SUCCESS, (state, { mid }) => mark(state, mid)),
  ];
};
