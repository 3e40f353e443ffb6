/*
 * Wraps a matched member in the shared contact card, with the button or text for the relation at
 * its end and a swipe to ignore. Ignoring is only reported upwards by member id; the list decides
 * what to hide.
 */
import { memo } from 'react';
import { ContactListCard } from '../../../components/Connection/ContactListCard';
import type { SwipeRowHandle } from '../../../components/SwipeComponent/SwipeableRow';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { MatchedMember } from '../../../state/connection/serverRequests';
import { ExploreActionBtn } from './ExploreActionBtn';

interface Props {
  member: MatchedMember;
  index: number;
  language: Language;
  onIgnore: (memberId: string) => void;
}

/**
 * Needs nothing from the component, so it stands outside and stays the same function across
 * renders.
 */
const open = (user: MatchedMember) => openScene('friendDetail', { id: user.MemberId, user });

/** A member of the phone book. */
export const ExploreListCard = memo(function ExploreListCard({ member, index, language, onIgnore }: Props) {
  useTheme();
  return (
    <ContactListCard
      data={member}
      index={index}
      language={language}
      action={<ExploreActionBtn member={member} />}
      swipeBtnText={strings('common.ignore')}
      onSwipeBtnPress={(row: SwipeRowHandle) => {
        // The row is closed first, because `onIgnore` may take it out of the list.
        row.closeRow();
        onIgnore(member.MemberId);
      }}
      onCardPress={open}
    />
  );
});
