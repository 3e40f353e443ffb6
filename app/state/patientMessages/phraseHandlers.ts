/*
 * Keeps the doctor's quick phrases, shared by the list reading, adding and removing. An added
 * phrase shows at once as a placeholder at the top. Replies carry no link to their placeholder, so
 * each one settles the oldest, which relies on the adding worker sending one phrase at a time.
 */
import { PHRASE_SOURCE } from '../chat/chatConstants';
import { type Handler, on } from '../requests';
import { ADD_PHRASE, GET_PHRASES, REMOVE_PHRASE } from './actions';
import type { QuickPhrase } from './careChat';

export interface PhraseState {
  phraseList: QuickPhrase[];
  canAddPhrase: boolean;
}

const MOST_OWN_PHRASES = 50;
const PLACEHOLDER = 'addPhrase';

/** The place of the oldest phrase that is still being added: phrases are added one after the other. */
const placeOfOldest = (phrases: QuickPhrase[]) => phrases.map(({ kqvId }) => kqvId).lastIndexOf(PLACEHOLDER);

/** The doctor's quick phrases. */
export const phraseHandlers = <State extends PhraseState>() =>
  [
    on<PhraseState, typeof GET_PHRASES.SUCCESS>(GET_PHRASES.SUCCESS, (state, { data, initial }) => {
      // A reply without data counts as an empty page and turns adding off.
      const { Phrases = [], CanAddNew = false } = data ?? {};
      state.phraseList = initial ? Phrases : [...state.phraseList, ...Phrases];
      state.canAddPhrase = CanAddNew;
    }),
    on<PhraseState, typeof ADD_PHRASE.REQUEST>(ADD_PHRASE.REQUEST, (state, { text }) => {
      // Newer placeholders go in front, so the oldest one has the highest index: that is why the
      // last match is looked up.
      state.phraseList.unshift({ Text: text, kqvId: PLACEHOLDER, Source: PHRASE_SOURCE.Custom });
    }),
    on<PhraseState, typeof ADD_PHRASE.SUCCESS>(ADD_PHRASE.SUCCESS, (state, { data }) => {
      const place = placeOfOldest(state.phraseList);
      if (place >= 0) state.phraseList[place] = data;
      // The list has been read anew meanwhile, with it or without.
      else if (!state.phraseList.some(({ kqvId }) => kqvId === data.kqvId)) state.phraseList.unshift(data);
      // Placeholders count as own phrases too: with 49 settled and one still pending, adding is
      // off.
      const own = state.phraseList.filter(({ Source }) => Source === PHRASE_SOURCE.Custom);
      state.canAddPhrase = own.length < MOST_OWN_PHRASES;
    }),
    on<PhraseState, typeof ADD_PHRASE.FAILURE>(ADD_PHRASE.FAILURE, (state) => {
      // If the list was read anew meanwhile, there is no placeholder left to take out.
      const place = placeOfOldest(state.phraseList);
      if (place >= 0) state.phraseList.splice(place, 1);
    }),
    on<PhraseState, typeof REMOVE_PHRASE.SUCCESS>(REMOVE_PHRASE.SUCCESS, (state, { id }) => {
      state.phraseList = state.phraseList.filter(({ kqvId }) => kqvId !== id);
      state.canAddPhrase = true;
    }),
  ] as unknown as Handler<State>[];
