/*
 * Keeps the doctor's consultations in state: one set of lists per status for each of two kinds,
 * phone consultations apart from the rest, and the records of opened pages. Pages that have been
 * read fill the list of their status, while decisions, saved advice, fresh details and chat
 * messages move or change single rows. The message handler and the page handler share `ahead`,
 * from which the workers work out where the next page starts.
 */
import type { Draft } from 'immer';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { emptyList, pagedList, type PagedList } from '../pagedList';
import { type Handler, on } from '../requests';
import { loadingFlag, recordsById } from '../sliceHandlers';
import * as care from './actions';
import { CONSULTATION_STATUS, type ConsultationStatus } from './careEnums';
import type { ConsultationRecord } from './consultationRecord';

/** The lists of consultations: all of them, and those of each status. */
type ConsultationTab = 'allList' | ConsultationStatus;
interface ConsultationList extends PagedList<ConsultationRecord> {
  /** The number of rows that were put on top before their own pages were read. */
  ahead?: number;
}
type ConsultationLists = Record<ConsultationTab, ConsultationList>;
/**
 * An empty status and a missing one both lead to `allList`. The workers pick the list with the
 * same function, so the rows they count are those of the list that the page will fill.
 */
export const tabOf = ({ status }: care.ConsultationListQuery): ConsultationTab => status || 'allList';

/** A consultation on its page. */
export interface ConsultationDetail {
  record: ConsultationRecord | null;
  isLoading: boolean;
}

export interface ConsultationsState {
  consultations: ConsultationLists;
  phoneConsultations: ConsultationLists;
  /** By the ids of the consultations whose pages were opened. */
  consultationDetail: Record<string, ConsultationDetail>;
}

/**
 * One `emptyList` object stands behind every tab of both kinds, so a list may only be changed
 * through an Immer draft. A direct push would show in all of them.
 */
const emptyLists: ConsultationLists = {
  allList: emptyList,
  WaitingDoctor: emptyList,
  InProgress: emptyList,
  Complete: emptyList,
  Cancelled: emptyList,
};
export const noConsultations: ConsultationsState = {
  consultations: emptyLists,
  phoneConsultations: emptyLists,
  consultationDetail: {},
};

type Field = 'consultations' | 'phoneConsultations';

/** Lays each page of one kind of consultations into the list of its status. */
const mergeConsultationPage = (family: typeof care.GET_MY_CONSULTATIONS, field: Field) =>
  recordsById<ConsultationsState, ConsultationList>(
    field,
    emptyList,
    ({ params }: { params: care.ConsultationListQuery }) => tabOf(params),
    [
      ...pagedList<ConsultationList>(family, 'rows', 'status', ({ kqvId }: ConsultationRecord) => kqvId),
      on(family.SUCCESS, (list, { params, skip, rows }) => {
        // Runs after the handlers of `pagedList`, since it needs the length with the page already
        // in it. With 21 rows, one of them ahead, the next page has skip 20. If it brings 20 rows
        // including that one, 19 are added, and 40 - 20 - 20 leaves 0 ahead; if the row is not
        // among them, 1 remains. A refresh is left out because the older rows kept below its page
        // would be counted as ahead.
        if (!params.isNews) list.ahead = list.rows.length - skip - rows.length;
      }),
    ],
  );

type Lists = Draft<ConsultationLists>;
const find = ({ rows }: Lists[ConsultationTab], id: string) => rows.find(({ kqvId }) => kqvId === id);
/**
 * Puts a new array in place of the old one, so read `list.rows` again after a call instead of
 * keeping a reference to it.
 */
const remove = (list: Lists[ConsultationTab], id: string) => {
  list.rows = list.rows.filter(({ kqvId }) => kqvId !== id);
};

/**
 * The date comes as a number or a string, and both become milliseconds here. A record without a
 * date counts as 1970 and so sorts as the oldest.
 */
const timeOf = ({ CreatedDate = 0 }: ConsultationRecord) => new Date(CreatedDate).getTime();

/** Moves a consultation from the lists of other statuses to that of its own, where the newest comes first. */
function place(lists: Lists, id: string, status: ConsultationStatus, record: ConsultationRecord | null) {
  // The list of all statuses keeps the row where it is; only its status changes.
  const row = find(lists.allList, id);
  if (row) row.Status = status;
  for (const other of Object.values(CONSULTATION_STATUS)) if (other !== status) remove(lists[other], id);
  const list = lists[status];
  // A row that is already in its list is neither moved nor overwritten. Without a record there is
  // nothing to insert, but the removals above still hold.
  if (!record || find(list, id)) return;
  // Finds the first row that is older. Among rows created at 30, 20 and 10, a record of 15 goes in
  // at index 2, before the 10. Rows of the same time stay above it.
  const older = list.rows.findIndex((held) => timeOf(held) < timeOf(record));
  if (older >= 0) list.rows.splice(older, 0, record);
  // Otherwise it belongs to a page that is still to come.
  else if (list.status === LIST_PAGE_STATUS.FINISH) list.rows.push(record);
}

const { InProgress, Complete } = CONSULTATION_STATUS;

export const consultationHandlers: Handler<ConsultationsState>[] = [
  ...mergeConsultationPage(care.GET_MY_CONSULTATIONS, 'consultations'),
  ...mergeConsultationPage(care.GET_PHONE_CONSULTATIONS, 'phoneConsultations'),

  on(care.SET_CONSULTATION_STATUS.SUCCESS, (state, { id, status, isPhoneConsultation, detail }) =>
    place(state[isPhoneConsultation ? 'phoneConsultations' : 'consultations'], id, status, detail),
  ),
  on(care.SAVE_DOCTOR_ADVICE.SUCCESS, ({ consultations }, { id, data }) => place(consultations, id, Complete, data)),
  on(care.SAVE_PHONE_DOCTOR_ADVICE.SUCCESS, ({ phoneConsultations }, { id, data }) =>
    place(phoneConsultations, id, Complete, data),
  ),

  // The patient may have cancelled what the lists still show as waiting.
  on(care.GET_CONSULTATION_DETAIL.SUCCESS, (state, { id, data }) => {
    // Without a status there is no list to move it to. A missing type counts as not being a phone
    // consultation.
    if (data?.Status)
      place(state[data.Type === 'Phone' ? 'phoneConsultations' : 'consultations'], id, data.Status, data);
  }),

  on(care.UPDATE_CONSULTATION_MESSAGE.SUCCESS, ({ consultations }, change) => {
    if ('readId' in change) {
      for (const list of Object.values(consultations)) {
        const row = find(list, change.readId);
        if (row) row.UnReadMessagCount = 0;
      }
      return;
    }
    const { arrived } = change;
    const { allList, InProgress: running, Complete: completed } = consultations;
    // These two lists take over the new fields in place, so the order of their rows stays.
    for (const list of [allList, completed]) {
      const row = find(list, arrived.kqvId);
      if (row) Object.assign(row, arrived);
    }
    // Has to be looked up before the removal, which would make every row seem new.
    const isHeld = find(running, arrived.kqvId);
    remove(running, arrived.kqvId);
    if (arrived.Status !== InProgress) return;
    running.rows.unshift(arrived);
    // Only a row that was not held adds to the count. With 20 rows read and a new one on top, the
    // list has 21, yet the next page must still start at 20 or it would pass over a row. A held
    // row merely moves up.
    if (!isHeld) running.ahead = (running.ahead ?? 0) + 1;
  }),

  ...recordsById<ConsultationsState, ConsultationDetail>(
    'consultationDetail',
    { record: null, isLoading: false },
    ({ id }: { id?: string }) => id,
    [
      ...loadingFlag<ConsultationDetail>(care.GET_CONSULTATION_DETAIL, 'isLoading'),
      on(
        [care.GET_CONSULTATION_DETAIL.SUCCESS, care.SAVE_DOCTOR_ADVICE.SUCCESS, care.SAVE_PHONE_DOCTOR_ADVICE.SUCCESS],
        (detail, { data }) => {
          // When the server answers with null, the record already shown stays.
          detail.record = data ?? detail.record;
        },
      ),
      on(care.SET_CONSULTATION_STATUS.SUCCESS, (detail, { detail: record }) => {
        detail.record = record ?? detail.record;
      }),
    ],
  ),
];
