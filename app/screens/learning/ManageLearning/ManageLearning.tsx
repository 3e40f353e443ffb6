/*
 * Puts an institution's usage, its daily average, an entry to the standings and its departments on
 * one scrolling page. Three requests run independently, so each part can load or fail by itself.
 * The department list arrives whole, but its cards are mounted in steps, because each mounted card
 * sends requests of its own. Scroll, layout and content size events feed one shared measurement,
 * from which the page decides whether to mount the next step.
 */
import { useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, View } from 'react-native';
import { LearnDailyDetail, useAverageDay } from '../../../components/Learn/LearnDailyDetail';
import { LearnModuleTitle } from '../../../components/Learn/LearnModuleTitle';
import { UsageDetail } from '../../../components/Learn/UsageDetail';
import { Refresh } from '../../../components/List/Refresh';
import { LoadedPart } from '../../../components/LoadedPage/LoadedPart';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { withNewDay } from '../../../hoc/withNewDay';
import { openScene } from '../../../navigations/navigation';
import { api } from '../../../services/api';
import { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { DepartmentLearnList } from './DepartmentLearnList';

/** Each card asks the server, so further ones wait until the member comes near them. */
const STEP = 6;
/**
 * Distance from the end, in layout units, at which the next step is mounted.
 */
const NEAR = 100;

interface Props {
  /** The institution; without it, that of the signed-in member. */
  gId?: string;
}

/** How the members of an institution learn, for those who look after it. */
function ManageLearning({ gId }: Props) {
  useTheme();
  const language = useLanguage();
  // With a gId the calls go to the ByGroupId variants; without one, an empty parameter object is
  // sent. The same choice is made for the three requests.
  const usage = useApiRequest(() => (gId ? api.getGroupOverviewByGroupId({ gId }) : api.getGroupOverview({})));
  const average = useAverageDay(() => (gId ? api.getGroupAvgDailyByGroupId({ gId }) : api.getGroupAvgDaily({})));
  const departments = useApiRequest(async () => {
    const reply = await (gId ? api.getDepartmentsByGroupId({ gId }) : api.getDepartments({}));
    // An entry without an id could not be asked about, and the grid also uses the id as its React
    // key.
    return reply.filter((one) => one.kqvId);
  });
  const [shown, setShown] = useState(STEP);

  // Also when the cards that are there do not fill the screen, and there is nothing to scroll.
  const scroll = useRef({ offset: 0, window: 0, content: 0 });
  // Each event brings just the measurements it knows; Object.assign merges them into the ref and
  // returns the whole. A ref is enough, because a new measurement alone needs no render.
  const showMore = (place: Partial<typeof scroll.current>) => {
    const { offset, window, content } = Object.assign(scroll.current, place);
    // Before the first layout the window is 0, and 0 + 0 + 100 >= 0 would count as near; the first
    // test prevents that. Later, offset 300 and window 700 are near the end of a content of 1100.
    const isNear = window > 0 && offset + window + NEAR >= content;
    // With 8 departments, 6 becomes 12, the slice ends at 8 and no further step follows. New cards
    // change the content height, which calls this again until the screen is filled or the list is
    // used up.
    if (isNear && shown < (departments.data?.length ?? 0)) setShown(shown + STEP);
  };
  const onScroll = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
    showMore({ offset: contentOffset.y, window: layoutMeasurement.height, content: contentSize.height });

  // The number of mounted cards is kept, so a refresh does not shorten the list.
  const refresh = () => [usage, average, departments].forEach(({ run }) => void run());
  // The spinner shows for a reload over existing data, not for the first load. The departments do
  // not count towards it.
  const isRefreshing = (usage.loading && Boolean(usage.data)) || (average.loading && Boolean(average.data));
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('study.manageLearning')} />
      <ScrollView
        contentContainerStyle={styles.content}
        scrollEventThrottle={400}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
        onLayout={({ nativeEvent }) => showMore({ window: nativeEvent.layout.height })}
        onContentSizeChange={(_, content) => showMore({ content })}
        refreshControl={<Refresh refreshing={isRefreshing} onRefresh={refresh} />}
      >
        <UsageDetail request={usage} />
        <LearnDailyDetail request={average} gId={gId} />
        <PressableOpacity
          testID="learning_standings"
          accessibilityLabel={strings('study.standings')}
          style={styles.standings}
          onPress={() => openScene('todayStanding', { gId })}
        >
          <Picture
            source={language === Language.ZH ? Images.learn.learningEntryZh : Images.learn.learningEntryEn}
            contentFit="cover"
            style={styles.standingsPicture}
          />
        </PressableOpacity>
        <LearnModuleTitle title={strings('study.department_title')} desc={strings('study.learning_desc')} />
        <LoadedPart
          request={departments}
          renderPart={(list) => <DepartmentLearnList dataList={list.slice(0, shown)} language={language} gId={gId} />}
        />
      </ScrollView>
    </View>
  );
}

export default withNewDay(ManageLearning);

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingHorizontal: 20, paddingBottom: 40 },
  standings: { marginTop: 20 },
  standingsPicture: { width: '100%', aspectRatio: 375 / 80, borderRadius: 8 },
});
