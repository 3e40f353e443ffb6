/*
 * Adapts a found colleague to ColleaguesListCard, without swiping; a press hands the colleague to
 * the `onClick` of the search.
 */
import type { Colleague } from '../../state/colleagues/colleague';
import type { MemberSearchProps } from '../Connection/ContactSearchItem';
import { ColleaguesListCard } from './ColleaguesListCard';

export const ColleaguesSearchItem = (colleague: Colleague, { language, onClick }: MemberSearchProps<Colleague>) => (
  <ColleaguesListCard data={colleague} language={language} onCardPress={onClick} />
);
