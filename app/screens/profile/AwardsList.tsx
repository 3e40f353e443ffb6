/*
 * Shows a user's awards as a resume list, one card per award. ResumeList receives the userId and
 * two sources, the awards in the store with their status and request, and an API call; no choice
 * between them is made here. Adding an award and pressing a card open the same manageAwards scene,
 * with an empty object for a new award and a copy of the fields for an existing one.
 */
import { useSelector } from 'react-redux';
import { AccomplishmentCard } from '../../components/Profile/AccomplishmentCard';
import { ResumeList } from '../../components/Resume/ResumeList';
import { storedDay } from '../../components/Resume/months';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { getUserAwards } from '../../state/achievement/actions';
import type { Award } from '../../state/achievement/award';
import { getAwardsList } from '../../state/achievement/selectors';
import type { RootState } from '../../state/rootReducer';

interface Props {
  userId?: string;
  /** Accepted without effect. */
  readOnly?: boolean;
}

export default function AwardsList({ userId }: Props) {
  const language = useLanguage();
  // Read from the store whatever userId is, and passed on only as part of own.
  const data = useSelector(getAwardsList);
  const status = useSelector(({ achievement }: RootState) => achievement.awardsStatus);
  return (
    <ResumeList<Award>
      title={strings('profile.awards')}
      userId={userId}
      own={{ data, status, request: getUserAwards }}
      requestFunc={api.getUserAwards}
      onAdd={() => openScene('manageAwards', {})}
      renderRow={(award, canEdit) => (
        <AccomplishmentCard
          title={award.AwardName}
          desc={typeof award.Info === 'string' ? award.Info : ''}
          date={storedDay(award.AwardDate)}
          institutionName={inEitherLanguage(award.AwardInstitution, language)}
          isSelf={canEdit}
          onPress={() => openScene('manageAwards', { ...award })}
        />
      )}
    />
  );
}
