/*
 * Lists the résumé sections that can be added, as cards that each open an editor. The server's
 * labels decide which sections appear and in what order, while a fixed table here gives each its
 * icons and its action. The page waits for two things in turn: first the labels, through the
 * stored page request, then the profile, through WhenProfileLoaded.
 */
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { useStoredPage } from '../../components/LoadedPage/useStoreRequest';
import { Picture } from '../../components/Picture/Picture';
import { ListItemCard } from '../../components/Profile/ListItemCard';
import { useAreaEditor } from '../../components/Profile/useAreaEditor';
import { WhenProfileLoaded } from '../../components/Profile/WhenProfileLoaded';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { THEME_MODE } from '../../services/constants/theme';
import { strings } from '../../services/translations';
import { getAchievementLabel } from '../../state/lookups/actions';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

/** The sections that a résumé can have, each of which leads to its editor. */
export default function ProfileLabels() {
  const isDark = useTheme() === THEME_MODE.DARK;
  const language = useLanguage();
  const labels = useSelector(({ commonData }: RootState) => commonData.achieveLabels);
  // The store holds an empty object before the labels arrive. It is passed as null, since an
  // object without keys would otherwise count as a loaded page with no sections.
  const request = useStoredPage(Object.keys(labels).length ? labels : null, getAchievementLabel);
  const writeArea = useAreaEditor();

  const { profile } = Images;
  // Each entry is the light icon, the dark icon and the action, in the order in which the cards
  // unpack them. `as const` keeps these as tuples, so each position has its own type. The flag of
  // writeArea tells the two areas apart: true for expertise, false for research.
  const dataMap = {
    Experience: [profile.experiences, profile.experiences_dark, () => openScene('manageExp')],
    Education: [profile.education, profile.education_dark, () => openScene('manageEdu')],
    Expertise: [profile.expertise, profile.expertise_dark, () => writeArea(true)],
    ResearchArea: [profile.research, profile.research_dark, () => writeArea(false)],
    Publications: [profile.publications, profile.publications_dark, () => openScene('managePub')],
    HonorsAwards: [profile.award, profile.award_dark, () => openScene('manageAwards', {})],
  } as const;
  // Drops labels that have no entry above, which would break the unpacking below. Labels for
  // Education and Patents, for example, give one card, Education. The type guard lets the rest
  // index dataMap.
  const known = Object.keys(labels).filter((key): key is keyof typeof dataMap => key in dataMap);

  return (
    <LoadedPage
      title={strings('profile.addMore')}
      request={request}
      renderPage={() => (
        <WhenProfileLoaded>
          <ScrollView contentContainerStyle={styles.sections}>
            {known.map((key) => {
              const [light, dark, open] = dataMap[key];
              return (
                <ListItemCard
                  key={key}
                  testID={`add_${key}`}
                  displayText={labels[key][language]}
                  iconSource={isDark ? dark : light}
                  rightChild={<Picture source={profile.profile_icon_add} style={styles.add} />}
                  onPressItem={open}
                />
              );
            })}
          </ScrollView>
        </WhenProfileLoaded>
      )}
    />
  );
}

const styles = createStyles({
  sections: { paddingBottom: 40 },
  add: { width: 22, height: 22 },
});
