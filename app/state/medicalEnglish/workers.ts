import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { FEATURED } from '../../services/constants/featured';
import { every, inTurn, latest } from '../requests';
import type { RootState } from '../rootReducer';
import { idAs, sendShare, shareWorker } from '../shares';
import * as english from './actions';
import { CARD_DEFAULT_TAKE, DEFAULT_TAKE, TAG_NAME_MAP } from './medWordConstants';

/** Rows that the server leaves out are none. */
const rows = <Row>(list: Row[] | null | undefined): Row[] => (Array.isArray(list) ? list : []);

export const medicalEnglishWorkers = [
  latest(english.GET_DAILY_MED_WORDS, async ({ payload: { skip = 0, take = DEFAULT_TAKE, ...query } = {} }) => {
    const medWords = rows((await api.getDailyMedWords({ ...query, skip, take })).MedWords);
    return { medWords, skip, canLoadMore: medWords.length >= take };
  }),
  latest(english.GET_CLINICAL_DIALOGUES, async () => {
    const tag = await api.getTagDetailByName({ tagName: TAG_NAME_MAP.ClinicalDialogue });
    const tId = tag?.kqvId ?? '';
    const clinicalDialogues = tId ? rows((await api.getCourses({ tId })).Courses) : [];
    return { clinicalDialogues, clinicalDialoguesTagId: tId };
  }),
  latest(english.GET_FEATURED_COLUMNS_EVENTS_LIST, async () => ({
    featuredColumnsEventsList: rows(
      await api.getMedicalEnglishEventsListByCode({ code: FEATURED.FeaturedColumns, take: CARD_DEFAULT_TAKE }),
    ),
  })),
  latest(english.GET_MED_WORD_EVENT_LIST, async () => ({
    medWordCategory: rows(await api.getMedWordEventList({ code: FEATURED.MedWordCategory })),
  })),

  latest(english.GET_CHECKED_IN_INFO, async () => {
    const [total, words, today] = await Promise.all([
      api.getTotalCheckInDays(),
      api.getLearnedWordsNumber(),
      api.getCheckedInToday(),
    ]);
    return { totalDays: total.Total ?? 0, totalWords: words, todayStatus: today };
  }),
  latest(english.GET_LEARNED_WORDS_NUMBER, async () => ({ totalWords: await api.getLearnedWordsNumber() })),
  latest(english.GET_CHECK_INS_BY_MONTH, async ({ payload }) => {
    const month = await api.getCheckInsByMonth(payload);
    return {
      summaries: rows(month.Summaries),
      beforeMonth: Boolean(month.Before),
      afterMonth: Boolean(month.After),
    };
  }),

  latest(english.CREATE_WORD_QUIZ, async ({ payload }) => {
    const { Questions, ...examActivity } = (await api.createWordQuiz(payload)) ?? { QuizId: '' };
    return { examActivity, examMedWords: rows(Questions) };
  }),
  inTurn(english.SAVE_USER_ANSWER, function* ({ payload }) {
    yield* call(api.saveUserAnswer, payload);
    yield* put(english.getQuizResult({ qId: payload.QuizId }));
  }),
  latest(english.GET_QUIZ_RESULT, function* ({ payload }) {
    const data = yield* call(api.getQuizResult, payload);
    const { examActivity } = (yield* select((state: RootState) => state)).medicalEnglish;
    // By now the member may take another quiz, whose result this is not.
    if (!examActivity || examActivity.QuizId === payload.qId) return { data };
  }),

  shareWorker(english.SHARE_MED_WORD_TO_CHAT_SESSIONS, api.shareMedWordToChatSessions, idAs('MedWordId')),
  every(english.SHARE_MED_WORD_WITH_FRIENDS, ({ data }) => sendShare(api.shareMedWordWithFriends, data)),
  every(english.SHARE_MED_WORD_SOCIAL, ({ data }) => api.shareMedWordSocial(data)),
  every(english.SHARE_QUIZ_SOCIAL, ({ payload }) => api.shareQuizSocial(payload)),
];
