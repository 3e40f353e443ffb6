/*
 * Keeps ready-made chat phrases and handles the requests to list, add and remove them. A phrase
 * stored without a member is for everybody; the others belong to one member, and the limit counts
 * these alone. The handler checks a new phrase and then calls the exported function of the same
 * name, which checks nothing itself.
 */
import { randomUUID } from 'node:crypto';
import { PHRASE_SOURCE, PHRASE_TAKE } from '../../app/state/chat/chatConstants';
import type { QuickPhrase } from '../../app/state/patientMessages/careChat';
import { acting } from '../accounts/acting';
import { type Handlers, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { collection } from '../records';

const MOST_OWN_PHRASES = 50;
const LONGEST_PHRASE = 50;

interface StoredPhrase {
  phrase: QuickPhrase;
  /** Missing for phrases that everybody can use. */
  memberId?: string;
}

const phrases = collection<StoredPhrase>('phrase');

const own = (memberId: string) => phrases.filter((stored) => stored.memberId === memberId);
/**
 * With 49 phrases one more fits, with 50 none does.
 */
const canAdd = (memberId: string) => own(memberId).length < MOST_OWN_PHRASES;

/**
 * Leaving out `memberId` makes the phrase one for everybody.
 */
export function addPhrase(Text: QuickPhrase['Text'], memberId?: string) {
  const kqvId = randomUUID();
  const Source = memberId ? PHRASE_SOURCE.Custom : PHRASE_SOURCE.System;
  return phrases.put(kqvId, { memberId, phrase: { kqvId, Text, Source } }).phrase;
}

export const phraseHandlers: Handlers = {
  /** The member's own phrases come first, the newest at the top. */
  getPhrases(paging, { account }) {
    const all = [...own(account.id).reverse(), ...phrases.filter(({ memberId }) => !memberId)];
    return { Phrases: pageOf(all, paging, PHRASE_TAKE).map(({ phrase }) => phrase), CanAddNew: canAdd(account.id) };
  },
  addPhrase({ Text }, asker) {
    const member = acting(asker);
    // Blank languages are dropped before the check, so one filled language is enough. Lengths are
    // measured without trimming.
    const texts = Object.values(Text ?? {}).filter((text) => text?.trim());
    if (!texts.length || texts.some((text) => text.length > LONGEST_PHRASE))
      throw new Refusal('A phrase has 1 to 50 characters.', '常用语应为 1 到 50 个字符。');
    if (!canAdd(member.id)) throw new Refusal('You have as many phrases as there can be.', '常用语数量已达上限。');
    return addPhrase(Text, member.id);
  },
  removePhrase({ PhraseId }, { account }) {
    // An unknown id and a phrase for everybody both give `undefined` here, which is no account's
    // id, so both are refused too.
    if (phrases.get(PhraseId)?.memberId !== account.id)
      throw new Refusal('This phrase is not yours.', '该常用语不属于您。');
    phrases.delete(PhraseId);
  },
};
