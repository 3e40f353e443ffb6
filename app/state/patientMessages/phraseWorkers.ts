import { call, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { PHRASE_TAKE } from '../chat/chatConstants';
import { every, inTurn, latest } from '../requests';
import * as chat from './actions';
import { readCareChat } from './openChat';

/** The doctor's quick phrases, and what is known of voice messages. */
export const phraseWorkers = [
  latest(chat.GET_PHRASES, function* ({ initial }) {
    const skip = initial ? 0 : (yield* select(readCareChat)).phraseList.length;
    return { data: yield* call(api.getPhrases, { skip, take: PHRASE_TAKE }), initial };
  }),
  // Each reply settles the oldest phrase that is still being added.
  inTurn(chat.ADD_PHRASE, function* ({ text }) {
    return { data: yield* call(api.addPhrase, { Text: text }) };
  }),
  every(chat.REMOVE_PHRASE, function* ({ id }) {
    yield* call(api.removePhrase, { PhraseId: id });
    return { id };
  }),

  every(chat.UPDATE_AUDIO_MSG_TEXT, function* ({ params }) {
    yield* call(api.updateAudioText, params);
    return { data: params };
  }),
  every(chat.SET_AUDIO_PLAYED, function* ({ id }) {
    yield* call(api.setAudioPlayed, { MessageId: id });
    return { id };
  }),
];
