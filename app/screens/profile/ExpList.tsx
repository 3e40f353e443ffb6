/*
 * Shows either the positions or the educations of a member through the same ResumeList. One flag
 * picks the title, the store data with its status and reload action, the API function for the
 * list, and the scene that edits an entry. These choices have to agree with one another, because
 * the casts to ResumeEntry keep the compiler from noticing positions paired with an education
 * request.
 */
import { useSelector } from 'react-redux';
import { ExperienceCard, type ResumeEntry } from '../../components/Profile/ExperienceCard';
import { ResumeList } from '../../components/Resume/ResumeList';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { getUserEducations, getUserProfessions } from '../../state/experience/actions';
import type { RootState } from '../../state/rootReducer';

interface Props {
  /** Positions; else schools and trainings. */
  isProfessions?: boolean;
  userId?: string;
}

/** All positions of a member, or all schools and trainings. */
export default function ExpList({ isProfessions = false, userId }: Props) {
  const language = useLanguage();
  const { professions, professionsStatus, educations, educationsStatus } = useSelector(
    ({ experience }: RootState) => experience,
  );
  // Called without an entry for an addition, so the scene gets data as undefined; a pressed row
  // passes its own entry. The flag is read here as well, so a row opens the editor that matches
  // its list.
  const edit = (data?: ResumeEntry) =>
    isProfessions ? openScene('manageExp', { data }) : openScene('manageEdu', { data });
  return (
    <ResumeList<ResumeEntry>
      title={isProfessions ? strings('profile.job_exp') : strings('profile.edu_exp')}
      userId={userId}
      own={
        isProfessions
          ? { data: professions as ResumeEntry[], status: professionsStatus, request: getUserProfessions }
          : { data: educations as ResumeEntry[], status: educationsStatus, request: getUserEducations }
      }
      requestFunc={isProfessions ? api.getUserProfessions : api.getUserEducations}
      onAdd={() => edit()}
      renderRow={(entry, canEdit, index) => (
        <ExperienceCard
          showEdit
          exp={entry}
          keyorder={index}
          language={language}
          isProfessions={isProfessions}
          canAdd={canEdit}
          onPress={() => edit(entry)}
        />
      )}
    />
  );
}
