/*
 * Saves and clears a member's expertise and research area, two texts by language in the about part
 * of the account that acting finds for the asker.
 */
import { accounts } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import type { Handlers, MemberAsker } from '../handlers';
import { withText } from './texts';

/**
 * A blank text skips withText, which would fill it from the known one, and so empties the asker's
 * language alone.
 */
function write(asker: MemberAsker, field: 'Expertise' | 'Area', text: string) {
  const { id, about } = acting(asker);
  const sent = { [asker.language]: text.trim() };
  const texts = text.trim() ? withText(about?.[field], sent) : { ...about?.[field], ...sent };
  accounts.change(id, { about: { ...about, [field]: texts } });
  return { [field]: texts };
}

/**
 * Empties both languages at once and keeps the rest of about.
 */
function clear(asker: MemberAsker, field: 'Expertise' | 'Area') {
  const { id, about } = acting(asker);
  accounts.change(id, { about: { ...about, [field]: {} } });
}

/** What members say of their expertise and their research. */
export const textHandlers: Handlers = {
  saveMyExpertise: ({ Expertise }, asker) => write(asker, 'Expertise', Expertise),
  saveMyResearchArea: ({ Area }, asker) => write(asker, 'Area', Area),
  deleteMyExpertise: (_params, asker) => clear(asker, 'Expertise'),
  deleteMyResearchArea: (_params, asker) => clear(asker, 'Area'),
};
