import { useSelector } from 'react-redux';
import { ExperiencePlaceholder } from '../../../components/CustomPlaceholder/ExperiencePlaceholder';
import { Experience } from '../../../components/Profile/Experience';
import { ProfessionalArea } from '../../../components/Profile/ProfessionalArea';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { getCurrentProfile } from '../../../state/profile/selectors';
import type { RootState } from '../../../state/rootReducer';
import { Accomplishment } from '../Accomplishment';

/** The member's way, as far as it is told, each part with its editor. */
export function OwnResume() {
  const language = useLanguage();
  const userId = useSelector(({ users }: RootState) => users.userId);
  const { professions, educations, loadedExp, loadedEdu } = useSelector(({ experience }: RootState) => experience);
  const { Expertise, Area } = useSelector(getCurrentProfile);
  const editArea = (area: { data?: string; isProfessions: boolean }) => openScene('manageProfessionalArea', area);
  return (
    <>
      {loadedExp ? (
        <Experience
          isProfessions
          data={professions}
          language={language}
          onPress={(data) => openScene('manageExp', { data })}
          seeMore={() => openScene('expList', { isProfessions: true })}
        />
      ) : (
        <ExperiencePlaceholder animate="fade" />
      )}
      {loadedEdu ? (
        <Experience
          isProfessions={false}
          data={educations}
          language={language}
          onPress={(data) => openScene('manageEdu', { data })}
          seeMore={() => openScene('expList', { isProfessions: false })}
        />
      ) : (
        <ExperiencePlaceholder animate="fade" />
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
