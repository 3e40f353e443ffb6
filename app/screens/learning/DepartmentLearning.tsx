/*
 * Shows how a department learns: its overall usage and average day on top, its members ranked
 * below, all in one scrolled list. The page owns the two requests for the upper part and passes
 * their views as children into the list's header, while CommonList loads the members. A pull to
 * refresh has to reach both, so the page hands the list an onRefresh that runs its own requests
 * again. Throughout, gId decides which variant of an endpoint is asked.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { LearnDailyDetail, useAverageDay } from '../../components/Learn/LearnDailyDetail';
import { LearningUserCard } from '../../components/Learn/LearningUserCard';
import { LearnModuleTitle } from '../../components/Learn/LearnModuleTitle';
import { UsageDetail } from '../../components/Learn/UsageDetail';
import { CommonList } from '../../components/List/CommonList';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNewDay } from '../../hoc/withNewDay';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { TIME_UNIT } from '../../services/constants/calendar';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { LookupEntry } from '../../state/lookups/actions';
import type { Learner } from '../../state/uptodate/learningRecords';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

const PAGE_SIZE = 20;

/**
 * What the page hands to its list. The language comes from the page, so the list needs no hook for
 * it.
 */
interface MembersProps {
  dId?: string;
  gId?: string;
  language: Language;
  /**
   * Has to renew what the children show, since the list knows nothing of their requests.
   */
  onRefresh: () => void;
  onPressMissingEntry: () => void;
  /** What stands above the members, and is scrolled with them. */
  children: ReactNode;
}

/** The members of a department by how long they have learned this month. */
function DepartmentMemberLearning({ dId, gId, language, children, onRefresh, onPressMissingEntry }: MembersProps) {
  // Both endpoints take the same parameters; without gId the plain one is asked and gId is passed
  // on as undefined. The header scrolls with the rows, and as it is separate from the empty view,
  // the department's figures can be shown even when no member has learned. The department is left
  // out of the cards, as it is the same for all of them and already in the title.
  return (
    <CommonList<Learner>
      requestFunc={gId ? api.getLearnStandingsByTimeUnitByGroupId : api.getLearnStandingsByTimeUnit}
      requestParams={{ tu: TIME_UNIT.Month, dId, gId, pageSize: PAGE_SIZE }}
      onRefresh={onRefresh}
      keyExtractor={({ kqvId }) => kqvId}
      ListHeaderComponent={
        <View style={styles.header}>
          {children}
          <LearnModuleTitle title={strings('study.members')} desc={strings('study.monthData')}>
            <PressableOpacity testID="missing_in_action" style={styles.missing} onPress={onPressMissingEntry}>
              <Text style={styles.missingText}>{strings('study.missing_action')}</Text>
              <Picture source={Images.arrow.module_header_right_arrow} style={styles.arrow} />
            </PressableOpacity>
          </LearnModuleTitle>
        </View>
      }
      ListEmptyComponent={
        <View style={styles.empty}>
          <Picture source={Images.learn.deptNotLearning} style={styles.emptyPicture} />
          <Text style={styles.missingText}>{strings('study.no_learn_member')}</Text>
        </View>
      }
      renderItem={({ item, index }) => (
        <LearningUserCard
          data={item}
          language={language}
          index={index}
          showDepartment={false}
          onPress={(member) => openScene('userLearningDetail', { data: member, gId })}
        />
      )}
    />
  );
}

interface Props {
  data: LookupEntry;
  /**
   * Set when the department is seen within a group; it is also passed on to the pages opened from
   * here, so that they ask for the same group.
   */
  gId?: string;
}

/** How a department learns, as a whole and member by member. */
function DepartmentLearning({ data, gId }: Props) {
  // Called for its effect alone: the page renders again when the theme changes.
  useTheme();
  const language = useLanguage();
  const dId = data.kqvId;
  // The request takes the overview by group when there is a gId, otherwise the department's own.
  // The whole request object is kept, not just its data, because UsageDetail shows it and
  // onRefresh runs it again.
  const usage = useApiRequest(() => (gId ? api.getDeptOverviewByGroupId({ gId, dId }) : api.getDeptOverview({ dId })));
  // Makes the same choice as usage, so that both parts of the header speak of the same members.
  const average = useAverageDay(() => (gId ? api.getDeptAvgDailyGroupId({ gId, dId }) : api.getDeptAvgDaily({ dId })));
  // On refresh a request that is still loading is left alone, so it is not sent twice: if usage is
  // loading and average is not, just average runs. The promise of run is deliberately not awaited,
  // so the two do not wait for each other.
  return (
    <View style={styles.page}>
      <CommonNavBar title={inEitherLanguage(data.Name, language)} />
      <DepartmentMemberLearning
        dId={dId}
        gId={gId}
        language={language}
        onRefresh={() => [usage, average].forEach((request) => !request.loading && void request.run())}
        onPressMissingEntry={() => openScene('learningSlacker', { dId, gId })}
      >
        <UsageDetail request={usage} />
        <LearnDailyDetail request={average} gId={gId} dId={dId} />
      </DepartmentMemberLearning>
    </View>
  );
}

/**
 * The wrapped component is what the navigation gets; the bare one stays private to this module.
 */
export default withNewDay(DepartmentLearning);

/**
 * The style missingText serves both the link to the absent members and the line under the empty
 * picture, so a change to it shows in both places.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  header: { paddingHorizontal: 20 },
  missing: { flexDirection: 'row', alignItems: 'center', height: 44, paddingLeft: 12 },
  missingText: { fontSize: 14, lineHeight: 20, color: '$grayDarkFont2' },
  arrow: { width: 16, height: 16, marginLeft: 4 },
  empty: { alignItems: 'center', paddingVertical: 32 },
  emptyPicture: { width: 140, height: 140, marginBottom: 12 },
});
