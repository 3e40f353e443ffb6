/*
 * Shows the grid of entries from the store as pages to swipe through, with a mark for each page
 * when there are several. The entries are filtered, cut into pages and handed to HomeGrid together
 * with the member's data and two handlers. Scrolling sets the active page, which only the marks
 * depend on. One handler notes a pressed tag in the store, the other looks up today's medical
 * event before it opens a scene.
 */
import { memo, useCallback, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../../context/ThemeManager';
import { useScene } from '../../../navigations/useScene';
import { unlessCovered } from '../../../platform/unlessCovered';
import { analytics } from '../../../services/analytics';
import { api } from '../../../services/api';
import type { Language } from '../../../services/constants/locale';
import { isInReview } from '../../../services/device';
import { addHistoryType } from '../../../state/feeds/actions';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { formatTime } from '../../../utils/datePatterns';
import { useOpening } from '../../../components/Control/useOpening';
import { Placeholder, PlaceholderLine, PlaceholderRound } from '../../../components/CustomPlaceholder/Placeholder';
import { showError } from '../../../utils/rootToast';
import { GRID_COLUMNS, HomeGrid } from './HomeGrid';

/**
 * Two rows of four, so 8 entries.
 */
const PAGE = 2 * GRID_COLUMNS;

/** Opens the medical event of the day, or the calendar of events when the day has none. */
function useMedicalToday() {
  /** The event found last: a failed check goes on with it. */
  const eventId = useRef<string>(undefined);
  // The hook's own scene is used for opening here, in place of the global openScene.
  const scene = useScene();
  // The work has two steps: the lookup runs first, and the function it returns does the opening.
  return useOpening(async () => {
    try {
      // An answer without an event clears the one found before, so the calendar opens. A request
      // that throws leaves the earlier id in place.
      eventId.current = (await api.getMedicineDetailByDate({ date: formatTime(Date.now(), 'yyyy-MM-d') }))?.EventId;
    } catch (error) {
      // The error is shown but not thrown on, so a scene opens after a failure too.
      showError(error);
    }
    // Read after the try block, so that success and failure both end here with the id that now
    // holds.
    const { current: EventId } = eventId;
    return () => (EventId ? scene.open('eventsDetail', { EventId }) : scene.open('medicalToday'));
  });
}

/** The entries to the parts of the application, in pages to swipe along. */
export const HomeGridView = memo(function HomeGridView({ language }: { language: Language }) {
  useTheme();
  const { width } = useWindowDimensions();
  const dispatch = useDispatch();
  const grid = useSelector(({ feeds }: RootState) => feeds.homeGrid);
  const isLoading = useSelector(({ feeds }: RootState) => feeds.loadingHomeGrid);
  const inReview = useSelector(({ users }: RootState) => isInReview(users.appInReview));
  const profile = useSelector((state: RootState) => state.profile.currentProfile);
  const username = useSelector(({ users }: RootState) => users.username);
  const [activePage, setActivePage] = useState(0);
  const openMedicalToday = useMedicalToday();
  const noteTag = useCallback((tagId: string) => dispatch(addHistoryType(tagId)), [dispatch]);

  // This return must stay below all hooks, since their order has to be the same at each render.
  // The placeholder shows only while the first entries load; later loads keep the grid.
  if (!grid.length) return isLoading ? <HomeGridPlaceholder language={language} /> : null;
  // Filtering comes before the cutting, so a dropped entry leaves no gap in a page.
  const entries = inReview ? grid.filter(({ RouteType }) => RouteType !== 'selectMedicine') : grid;
  // With 11 entries there are ceil(11 / 8) = 2 pages, of 8 and 3. No page is ever empty, which is
  // why the first entry can serve as its key.
  const pages = Array.from({ length: Math.ceil(entries.length / PAGE) }, (_, page) =>
    entries.slice(page * PAGE, (page + 1) * PAGE),
  );

  const follow = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The page changes halfway: in a window 390 wide an offset of 190 still gives 0, and 200 gives
    // 1.
    const page = Math.round(contentOffset.x / width);
    // Scroll events come many times in a swipe; without this check each would set state and could
    // be counted.
    if (page === activePage) return;
    setActivePage(page);
    // A return to the first page is not counted.
    if (page) analytics.onEvent('num_scroll_style_box');
  };

  return (
    <View style={styles.grid}>
      <ScrollView
        horizontal
        pagingEnabled
        scrollEnabled={grid.length > PAGE}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={unlessCovered(follow)}
      >
        {pages.map((page) => (
          <View key={page[0].kqvId} style={{ width }}>
            <HomeGrid
              data={page}
              language={language}
              profile={profile}
              username={username}
              onPressTagGrid={noteTag}
              onPressMedicalToday={openMedicalToday}
            />
          </View>
        ))}
      </ScrollView>
      {pages.length > 1 && (
        <View style={styles.marks}>
          {pages.map(([first], page) => (
            <View key={first.kqvId} style={[styles.mark, page === activePage && styles.currentMark]} />
          ))}
        </View>
      )}
    </View>
  );
});

/**
 * Draws as many shapes as a full page holds. Each is a quarter of the width, so they wrap into two
 * rows like the real entries.
 */
function HomeGridPlaceholder({ language }: { language: Language }) {
  useTheme();
  return (
    <Placeholder
      animate="fade"
      shapes={
        <View style={styles.shapes}>
          {Array.from({ length: PAGE }, (_, index) => (
            <View key={index} style={styles.shape}>
              <PlaceholderRound size={52} />
              <PlaceholderLine width={56} style={styles.shapeTitle} />
              {/* English titles take two lines. */}
              {language === 'en' && <PlaceholderLine width={40} style={styles.shapeSecondLine} />}
            </View>
          ))}
        </View>
      }
    />
  );
}

/**
 * The style of the current mark is applied after the common one and replaces its width of 6 with
 * 14.
 */
const styles = createStyles({
  grid: { paddingBottom: 8 },
  marks: { flexDirection: 'row', justifyContent: 'center', height: 4, marginTop: 8 },
  mark: { width: 6, marginHorizontal: 2, borderRadius: 2, backgroundColor: '$progressBack' },
  currentMark: { width: 14, backgroundColor: '$themeColor' },
  shapes: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 14, paddingBottom: 20 },
  shape: { width: `${100 / GRID_COLUMNS}%`, alignItems: 'center', paddingTop: 12 },
  shapeTitle: { marginTop: 6, marginBottom: 2 },
  shapeSecondLine: { marginTop: 2, marginBottom: 2 },
});
