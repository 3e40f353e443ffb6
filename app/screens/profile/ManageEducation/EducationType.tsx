/*
 * Asks which kind of education is to be added and hands the pressed kind to its caller. The kinds
 * come from the store, with a request for when there are none yet. Texts follow the language, and
 * icons follow both the kind and the theme.
 */
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { LoadedPage } from '../../../components/LoadedPage/LoadedPage';
import { useStoredPage } from '../../../components/LoadedPage/useStoreRequest';
import { choiceText } from '../../../components/Profile/choiceText';
import { ListItemCard } from '../../../components/Profile/ListItemCard';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { strings } from '../../../services/translations';
import { EducationTypeEnum } from '../../../state/accounts/userEnums';
import { getEduType, type NamedOption } from '../../../state/lookups/actions';
import type { Choice } from '../../../state/lookups/sceneParams';
import type { RootState } from '../../../state/rootReducer';
import { Images } from '../../../theme/images';

const { profile } = Images;
/**
 * Keyed by the same names that the loaded kinds carry in Name. The kinds come from a request, so a
 * name may have no entry here; the lookup then gives undefined and the row is drawn without an
 * icon from this table.
 */
const icons: Record<string, { light: typeof profile.education; dark: typeof profile.education }> = {
  [EducationTypeEnum.Internship]: { light: profile.expertise, dark: profile.expertise_dark },
  [EducationTypeEnum.Residency]: { light: profile.experiences, dark: profile.experiences_dark },
  [EducationTypeEnum.ChiefResidency]: { light: profile.award, dark: profile.award_dark },
  [EducationTypeEnum.Fellowship]: { light: profile.research, dark: profile.research_dark },
  [EducationTypeEnum.School]: { light: profile.education, dark: profile.education_dark },
};

/** Whether it was a school or a stage of the training. */
export function EducationType({ onPressItem }: { onPressItem: (kind: NamedOption) => void }) {
  // Serves directly as the key into an icon pair, so the two words must match the keys light and
  // dark above.
  const mode = checkIsDark(useTheme()) ? 'dark' : 'light';
  const language = useLanguage();
  const kinds = useSelector(({ commonData }: RootState) => commonData.educationType);

  // An empty list is passed on as null, so that it counts as not loaded rather than as a page
  // without rows. The useStoredPage call stands inside the props but is still a hook, so it has to
  // run on each render and cannot move behind a condition.
  return (
    <LoadedPage
      title={strings('profile.edu_exp')}
      imageSource={Images.nav.close}
      leftLabel={strings('common.close')}
      request={useStoredPage(kinds.length ? kinds : null, getEduType)}
      renderPage={(loaded) => (
        <ScrollView>
          {loaded.map((kind) => (
            <ListItemCard
              key={kind.Name}
              testID={`education_${kind.Name}`}
              displayText={choiceText(kind as unknown as Choice, language)}
              iconSource={icons[kind.Name]?.[mode]}
              onPressItem={() => onPressItem(kind)}
            />
          ))}
        </ScrollView>
      )}
    />
  );
}
