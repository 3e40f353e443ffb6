import { api } from '../../services/api';
import { every } from '../requests';
import { idAs, sendShare, shareWorker } from '../shares';
import {
  SHARE_MED_WORD_SOCIAL,
  SHARE_MED_WORD_TO_CHAT_SESSIONS,
  SHARE_MED_WORD_WITH_FRIENDS,
  SHARE_QUIZ_SOCIAL,
} from './actions';

export const medicalEnglishWorkers = [
  shareWorker(SHARE_MED_WORD_TO_CHAT_SESSIONS, api.shareMedWordToChatSessions, idAs('MedWordId')),
  every(SHARE_MED_WORD_WITH_FRIENDS, ({ data }) => sendShare(api.shareMedWordWithFriends, data)),
  every(SHARE_MED_WORD_SOCIAL, ({ data }) => api.shareMedWordSocial(data)),
  every(SHARE_QUIZ_SOCIAL, ({ payload }) => api.shareQuizSocial(payload)),
];
