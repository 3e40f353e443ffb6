/*
 * Asks for permission, reads the phone book, has the server match its numbers and hands the screen
 * one state for all of it. Every step replaces the whole state, so progress, problem and contacts
 * never mix. The import starts with the screen and runs again on reconnecting if it ended in a
 * problem.
 */
import { useState } from 'react';
import { mayReadPhoneBook, readPhoneBook } from '../../../platform/phoneBook';
import { IsAndroid } from '../../../platform/screen';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { showRootToast } from '../../../utils/rootToast';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useReconnected } from '../../../utils/useReconnected';
import { type ImportedContact, phoneContactsOf } from './phoneContacts';

interface Import {
  contacts: ImportedContact[];
  /** What is going on, while it is. */
  progress?: string;
  /** Why there is no list. */
  problem?: string;
}

/**
 * Errors are left to `load`. A missing book is a problem, while an empty one still goes to the
 * server with no entries.
 */
async function match(tell: (progress: string) => void): Promise<Import> {
  const book = await readPhoneBook();
  if (!book) return { contacts: [], problem: strings('contact.no_address_book') };
  const PhoneContacts = phoneContactsOf(book);
  tell(strings('contact.import_match', { num: PhoneContacts.length }));
  const { Users, NonUser } = await api.checkFriendsByPhoneContacts({ PhoneContacts });
  // Members come first, and a list left out of the answer counts as empty.
  return { contacts: [...(Users ?? []), ...(NonUser ?? [])] };
}

/** The people of the phone book, members first. Nothing of it is kept. */
export function usePhoneContacts(): Import {
  const [state, setState] = useState<Import>({ contacts: [] });
  const load = async () => {
    const tell = (progress: string) => setState({ contacts: [], progress });
    tell(strings('contact.import_loading'));
    try {
      const isAllowed = await mayReadPhoneBook();
      if (!isAllowed) showRootToast(strings('contact.deny_note'), IsAndroid());
      // A refusal ends in an empty list without a problem, so reconnecting does not ask again.
      setState(isAllowed ? await match(tell) : { contacts: [] });
    } catch {
      setState({ contacts: [], problem: strings('contact.import_error') });
    }
  };
  useBeforePaint(() => void load());
  useReconnected(() => state.problem && void load());
  return state;
}
