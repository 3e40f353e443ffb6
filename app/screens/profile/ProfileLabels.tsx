import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { LoadingView } from '../../components/LoadingView';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { ListItemCard } from '../../components/Profile/ListItemCard';
import { useAreaEditor } from '../../components/Profile/useAreaEditor';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { THEME_MODE } from '../../services/constants/theme';
import { strings } from '../../services/translations';
import { getAchievementLabel } from '../../state/lookups/actions';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useReconnected } from '../../utils/useReconnected';

/** The sections that a résumé can have, each of which leads to its editor. */
export default function ProfileLabels() {
  const isDark = useTheme() === THEME_MODE.DARK;
  const language = useLanguage();
  const dispatch = useDispatch();
  const labels = useSelector(({ commonData }: RootState) => commonData.achieveLabels);
  const writeArea = useAreaEditor();
  const load = () => void dispatch(getAchievementLabel());
  useBeforePaint(load);
  useReconnected(load);

  const { profile } = Images;
  const sections = {
    Experience: [profile.experiences, profile.experiences_dark, () => openScene('manageExp')],
    Education: [profile.education, profile.education_dark, () => openScene('manageEdu')],
    Expertise: [profile.expertise, profile.expertise_dark, () => writeArea(true)],
    ResearchArea: [profile.research, profile.research_dark, () => writeArea(false)],
    Publications: [profile.publications, profile.publications_dark, () => openScene('managePub')],
    HonorsAwards: [profile.award, profile.award_dark, () => openScene('manageAwards', {})],
  } as const;
  const known = Object.keys(labels).filter((key): key is keyof typeof sections => key in sections);

  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('profile.addMore')} />
      {Object.keys(labels).length ? (
        <ScrollView contentContainerStyle={styles.sections}>
          {known.map((key) => {
            const [light, dark, open] = sections[key];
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
      ) : (
        <LoadingView />
      )}
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  sections: { paddingBottom: 40 },
  add: { width: 22, height: 22 },
});
