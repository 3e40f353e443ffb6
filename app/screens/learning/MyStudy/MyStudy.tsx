/*
 * Shows the signed-in member's own learning: today's figures, an entry to the standings, charts by
 * time unit and a cloud of search terms. One hook supplies the three requests and tells whether
 * the page is still opening; until then a loading view takes the place of the content. A bar about
 * today's goal floats above the scrolling part once today's data is there, and stays until the
 * member closes it. The navigation bar is outside this switch, so it is there from the start.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CLOUD_TERMS, MyLabelCloud } from '../../../components/Learn/MyLabelCloud';
import { TimeUnitCharts } from '../../../components/Learn/TimeUnitCharts';
import { TodayLearning } from '../../../components/Learn/TodayLearning';
import { useLearningOf } from '../../../components/Learn/useLearningOf';
import { LoadingView } from '../../../components/LoadingView';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { withNewDay } from '../../../hoc/withNewDay';
import { jumpToScene, openScene } from '../../../navigations/navigation';
import { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { BAR_HEIGHT, ToastBar } from './ToastBar';

/**
 * Chinese gets its own picture and any other language the English one, each in a light and a dark
 * variant.
 */
function standingsPicture(language: Language, isDark: boolean) {
  const { standingEntry, standingEntryDark, standingEntryEn, standingEntryEnDark } = Images.learn;
  if (language === Language.ZH) return isDark ? standingEntryDark : standingEntry;
  return isDark ? standingEntryEnDark : standingEntryEn;
}

/** What the signed-in member has learned today and on the last days. */
function MyStudy() {
  const isDark = checkIsDark(useTheme());
  const language = useLanguage();
  const { today, daily, searches, isOpening } = useLearningOf({});
  // Kept in this component's state alone, so a fresh mount of the page shows the bar again.
  const [isBarClosed, setBarClosed] = useState(false);
  // While the searches are loading or have failed they count as 0, so the cloud cannot be pressed
  // and carries no label.
  const hasCloud = (searches.data?.length ?? 0) >= CLOUD_TERMS;

  // A function that is called, not a component. As a component declared in here it would be a new
  // type at each render, and React would remount the scroll view and lose its position.
  const content = () => (
    <>
      {today.data && !isBarClosed && (
        <ToastBar
          hitTarget={Boolean(today.data.summary.HitTarget)}
          onPressClose={() => setBarClosed(true)}
          onPressStudy={() => jumpToScene('uptodate')}
        />
      )}
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.today}>
          <TodayLearning today={today} language={language} />
        </View>
        <PressableOpacity
          testID="study_standings"
          accessibilityLabel={strings('study.today_standing')}
          style={styles.standings}
          onPress={() => openScene('todayStanding', { today: true })}
        >
          <Picture source={standingsPicture(language, isDark)} contentFit="cover" style={styles.standingsPicture} />
        </PressableOpacity>
        <TimeUnitCharts language={language} daily={daily} summary={today.data?.summary} />
        <PressableOpacity
          testID="study_searches"
          disabled={!hasCloud}
          accessibilityLabel={hasCloud ? strings('study.search_record') : undefined}
          onPress={() => openScene('searchStatistics')}
        >
          <MyLabelCloud request={searches} />
        </PressableOpacity>
      </ScrollView>
    </>
  );
  return (
    <View style={styles.page}>
      <CommonNavBar
        title={strings('control.my_study')}
        imageSourceRight={Images.learn.help}
        rightLabel={strings('study.study_desc')}
        onPressRight={() => openScene('learnDesc')}
      />
      {isOpening ? <LoadingView /> : content()}
    </View>
  );
}

export default withNewDay(MyStudy);

/**
 * The room for the bar, 52 + 20 = 72, is part of the fixed padding, so closing the bar does not
 * move what lies below.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  // Keeps clear of the bar that lies above it at first.
  today: { minHeight: 400, paddingTop: BAR_HEIGHT + 20, paddingBottom: 20, backgroundColor: '$backgroundThirdColor' },
  standings: { marginTop: '$grid' },
  standingsPicture: { width: '100%', aspectRatio: 375 / 88 },
});
