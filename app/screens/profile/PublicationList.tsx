/*
 * Shows a member's publications as cards, with the general list behaviour left to ResumeList. That
 * list gets two sources: the member's own records from the store with their status and action, and
 * the API function that requests publications directly.
 */
import { useSelector } from 'react-redux';
import { AccomplishmentCard } from '../../components/Profile/AccomplishmentCard';
import { storedMonth } from '../../components/Resume/months';
import { ResumeList } from '../../components/Resume/ResumeList';
import { UrlText } from '../../components/UrlText';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { getUserPublications } from '../../state/experience/actions';
import type { Publication } from '../../state/experience/records';
import { getPublicationList } from '../../state/experience/selectors';
import type { RootState } from '../../state/rootReducer';

/**
 * The row callback is told whether it may edit and passes this on to the card as isSelf. Adding
 * and editing share one scene: managePub opens without data for a new record and with the
 * publication for an existing one.
 */
export default function PublicationList({ userId, readOnly }: { userId?: string; readOnly?: boolean }) {
  const language = useLanguage();
  const data = useSelector(getPublicationList);
  // Goes along with the data, so that the list can tell an empty result from one that is loading
  // or has failed.
  const status = useSelector(({ experience }: RootState) => experience.publicationsStatus);
  return (
    <ResumeList<Publication>
      title={strings('common.publication')}
      userId={userId}
      readOnly={readOnly}
      own={{ data, status, request: getUserPublications }}
      requestFunc={api.getUserPublications}
      onAdd={() => openScene('managePub')}
      renderRow={(publication, canEdit) => (
        <AccomplishmentCard
          title={inEitherLanguage(publication.Info, language)}
          date={storedMonth(publication.PublishDate)}
          dateFormat="yyyy.MM"
          customComponent={<UrlText url={publication.Url} />}
          isSelf={canEdit}
          onPress={() => openScene('managePub', { data: publication })}
        />
      )}
    />
  );
}
