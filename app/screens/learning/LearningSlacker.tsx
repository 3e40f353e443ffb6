/*
 * Lists the members of a department who have not learned this month. CommonList loads and draws
 * them as the same cards that the department's page uses, and a tap opens the member's learning
 * detail. If nobody is missing, a picture takes the place of the rows.
 */
import { View } from 'react-native';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { LearningUserCard } from '../../components/Learn/LearningUserCard';
import { CommonList } from '../../components/List/CommonList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { TIME_UNIT } from '../../services/constants/calendar';
import { strings } from '../../services/translations';
import type { Learner } from '../../state/uptodate/learningRecords';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  dId?: string;
  /**
   * Chooses the endpoint for groups and goes along to the member's page, so that the detail stays
   * within the same group.
   */
  gId?: string;
}

/** Who of a department has not learned this month. */
export default function LearningSlacker({ dId, gId }: Props) {
  // Called to render again on a change of theme; the language is used, and handed to the cards.
  useTheme();
  const language = useLanguage();
  // Both endpoints get the same parameters, with the month as unit of time. Their rows are read
  // from Members in the answer. Eight placeholder profiles stand in as the list's skeleton.
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('study.missing_action')} />
      <CommonList<Learner>
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        requestFunc={gId ? api.getSlackersByTimeUnitByGroupId : api.getSlackersByTimeUnit}
        requestParams={{ dId, gId, tu: TIME_UNIT.Month }}
        dataKey="Members"
        keyExtractor={({ kqvId }) => kqvId}
        ListEmptyComponent={<Picture source={Images.learn.deptNotLearning} style={styles.empty} />}
        renderItem={({ item, index }) => (
          <LearningUserCard
            data={item}
            language={language}
            index={index}
            showDepartment={false}
            onPress={(data) => openScene('userLearningDetail', { data, gId })}
          />
        )}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  empty: { alignSelf: 'center', width: 160, height: 160, marginTop: 125 },
});
