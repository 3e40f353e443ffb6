import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { LoadingView } from '../../../components/LoadingView';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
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
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useReconnected } from '../../../utils/useReconnected';

const { profile } = Images;
const icons: Record<string, { light: typeof profile.education; dark: typeof profile.education }> = {
  [EducationTypeEnum.Internship]: { light: profile.expertise, dark: profile.expertise_dark },
  [EducationTypeEnum.Residency]: { light: profile.experiences, dark: profile.experiences_dark },
  [EducationTypeEnum.ChiefResidency]: { light: profile.award, dark: profile.award_dark },
  [EducationTypeEnum.Fellowship]: { light: profile.research, dark: profile.research_dark },
  [EducationTypeEnum.School]: { light: profile.education, dark: profile.education_dark },
};

/** Whether it was a school or a stage of the training. */
export function EducationType({ onPressItem }: { onPressItem: (kind: NamedOption) => void }) {
  const mode = checkIsDark(useTheme()) ? 'dark' : 'light';
  const language = useLanguage();
  const dispatch = useDispatch();
  const kinds = useSelector(({ commonData }: RootState) => commonData.educationType);
  const load = () => void dispatch(getEduType());
  useBeforePaint(load);
  useReconnected(load);

  return (
    <View style={styles.page}>
      <CommonNavBar
        title={strings('profile.edu_exp')}
        imageSource={Images.nav.close}
        leftLabel={strings('common.close')}
      />
      {kinds.length ? (
        <ScrollView>
          {kinds.map((kind) => (
            <ListItemCard
              key={kind.Name}
              testID={`education_${kind.Name}`}
              displayText={choiceText(kind as unknown as Choice, language)}
              iconSource={icons[kind.Name]?.[mode]}
              onPressItem={() => onPressItem(kind)}
            />
          ))}
        </ScrollView>
      ) : (
        <LoadingView />
      )}
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
