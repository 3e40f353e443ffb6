/*
 * Ranks an institution's members by learning, either for today alone or for a chosen period. The
 * today flag picks the title, the request and the closing text, and hides the period tabs. Without
 * it, the selected tab sets the time unit sent with the request, and gId decides which period call
 * is used. The list does the loading and hands each learner to a card, whose press opens that
 * member's page.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { OpportunityListTab } from '../../../components/Control/OpportunityListTab';
import { ProfilePlaceholder } from '../../../components/CustomPlaceholder/ProfilePlaceholder';
import { CommonList } from '../../../components/List/CommonList';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { withNewDay } from '../../../hoc/withNewDay';
import { openScene } from '../../../navigations/navigation';
import { api } from '../../../services/api';
import { TIME_UNIT } from '../../../services/constants/calendar';
import { strings } from '../../../services/translations';
import type { RootState } from '../../../state/rootReducer';
import type { Learner } from '../../../state/uptodate/learningRecords';
import { createStyles } from '../../../theme/styleSheet';
import { TodayStandingCard } from './TodayStandingCard';
import { TodayStandingEmpty } from './TodayStandingEmpty';

interface Props {
  /** Today's ranking alone, among those who have reached the goal. */
  today?: boolean;
  /** The institution; without it, that of the signed-in member. */
  gId?: string;
}

/**
 * The order of TIME_UNIT must match the four tab labels below, since one index serves both: index
 * 2 shows the month label and sends the third value.
 */
const UNITS = Object.values(TIME_UNIT);
/**
 * Needs nothing from a render, so it stands outside the component and stays the same function for
 * each card.
 */
const openMember = (learner: Learner) => openScene('friendDetail', { id: learner.MemberId, user: learner });

/** The members of an institution by how long they have learned. */
function TodayStanding({ today, gId }: Props) {
  useTheme();
  const language = useLanguage();
  // Permissions may be absent, which counts as not allowed. Such a member stays on index 0, the
  // first unit, because no tabs are drawn to change it.
  const mayChoose = useSelector(({ users }: RootState) => Boolean(users.permissions?.LearnCenter));
  const [selectedIndex, setSelectedIndex] = useState(0);
  // Used when today is not set. With today the request is getLearnStandings even if a gId is
  // given; the gId then travels in the parameters.
  const ofPeriod = gId ? api.getLearnStandingsByTimeUnitByGroupId : api.getLearnStandingsByTimeUnit;
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings(today ? 'study.today_standing' : 'study.standings')} />
      {mayChoose && !today && (
        <OpportunityListTab
          values={[strings('study.today'), strings('common.week'), strings('common.month'), strings('common.year')]}
          selectedIndex={selectedIndex}
          onTabPress={setSelectedIndex}
          tabsContainerStyle={styles.tabs}
        />
      )}
      <CommonList<Learner>
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        requestFunc={today ? api.getLearnStandings : ofPeriod}
        requestParams={{ tu: UNITS[selectedIndex], gId }}
        keyExtractor={({ kqvId }) => kqvId}
        ListEmptyComponent={<TodayStandingEmpty />}
        finishText={today ? strings('study.standing_desc') : undefined}
        renderItem={({ item, index }) => (
          <TodayStandingCard data={item} language={language} index={index} onPress={openMember} />
        )}
      />
    </View>
  );
}

export default withNewDay(TodayStanding);

/**
 * The tab bar's own bottom margin is overridden here, so the list follows directly.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  tabs: { marginBottom: 0 },
});
