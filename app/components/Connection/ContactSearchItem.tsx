import type { Language } from '../../services/constants/locale';
import type { ListedMember } from '../../state/connection/memberSummary';
import { ContactListCard } from './ContactListCard';

/** What a search hands to its rows, beside what it is searched with. */
export interface MemberSearchProps<Row> {
  language: Language;
  onClick: (member: Row) => void;
}

/** The row of a found member. */
export const ContactSearchItem = (member: ListedMember, { language, onClick }: MemberSearchProps<ListedMember>) => (
  <ContactListCard
    data={member}
    language={language}
    disableLeftSwipe
    hasFriendIcon={member.AlreadyFriend}
    onCardPress={onClick}
  />
);
