/*
 * Draws the résumé part of the own profile from the store: work, education, two area texts and the
 * accomplishments. Work and education show their cards once their loaded flag is set; until then
 * they show a skeleton or, after a failure, a footer that can ask again. Nothing is requested here
 * on mount. The page around it loads the data with useOwnProfile, and this component dispatches
 * just when a failed list is retried.
 */
import { useDispatch, useSelector } from 'react-redux';
import { ExperiencePlaceholder } from '../../../components/CustomPlaceholder/ExperiencePlaceholder';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { Experience } from '../../../components/Profile/Experience';
import { ProfessionalArea } from '../../../components/Profile/ProfessionalArea';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../../services/constants/lists';
import { getUserEducations, getUserProfessions } from '../../../state/experience/actions';
import { getCurrentProfile } from '../../../state/profile/selectors';
import type { RootState } from '../../../state/rootReducer';
import { Accomplishment } from '../Accomplishment';
import { FIRST_PAGE } from './useOwnProfile';

/** The sections of the member's résumé, each with its editor. */
export function OwnResume() {
  const language = useLanguage();
  const userId = useSelector(({ users }: RootState) => users.userId);
  const dispatch = useDispatch();
  const resume = useSelector(({ experience }: RootState) => experience);
  const { professions, educations } = resume;
  // Both are looked up by language below. A text that exists only in the other language leaves its
  // section out, and so does a missing record.
  const { Expertise, Area } = useSelector(getCurrentProfile);
  const editArea = (area: { data?: string; isProfessions: boolean }) => openScene('manageProfessionalArea', area);
  // Fills the place of a list whose loaded flag is not set. FAILED alone offers a retry, which
  // asks for the first page again (skip 0, take 10). Any other status shows the skeleton, also
  // before a request was sent.
  const missing = (status: ListPageStatus, request: typeof getUserProfessions | typeof getUserEducations) =>
    status === LIST_PAGE_STATUS.FAILED ? (
      <ListFooterComponent
        status={status}
        onRefresh={() => dispatch(request({ uId: userId ?? undefined, ...FIRST_PAGE }))}
      />
    ) : (
      <ExperiencePlaceholder animate="fade" />
    );
  return (
    <>
      {resume.loadedExp ? (
        <Experience
          isProfessions
          data={professions}
          language={language}
          onPress={(data) => openScene('manageExp', { data })}
          seeMore={() => openScene('expList', { isProfessions: true })}
        />
      ) : (
        missing(resume.professionsStatus, getUserProfessions)
      )}
      {resume.loadedEdu ? (
        <Experience
          isProfessions={false}
          data={educations}
          language={language}
          onPress={(data) => openScene('manageEdu', { data })}
          seeMore={() => openScene('expList', { isProfessions: false })}
        />
      ) : (
        missing(resume.educationsStatus, getUserEducations)
      )}
      {Boolean(Expertise?.[language]) && (
        <ProfessionalArea isProfessions data={Expertise} language={language} onPress={editArea} />
      )}
      {Boolean(Area?.[language]) && (
        <ProfessionalArea isProfessions={false} data={Area} language={language} onPress={editArea} />
      )}
      {userId && <Accomplishment isSelf hiddenBorder uId={userId} language={language} />}
    </>
  );
}
