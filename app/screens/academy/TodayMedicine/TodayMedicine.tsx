/*
 * Shows one month of historical medical events under a bar of month tabs. The chosen month drives
 * the request, the selected tab and the key of the list, so a new month mounts a new list. On the
 * first month the list opens at the row that `closestRow` finds for the starting day; once a tab
 * has been changed, lists open at the top. A pull to refresh runs the same request again.
 */
import dayjs from 'dayjs';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { CustomFlatList } from '../../../components/List/CustomFlatList';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { LoadingView } from '../../../components/LoadingView';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { ScrollableTabBarView } from '../../../components/ScrollableTabView/ScrollableTabBarView';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { api } from '../../../services/api';
import { CALENDAR } from '../../../services/constants/calendar';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import type { MedicalEvent } from '../../../state/events/medicalEvent';
import { createStyles, styleVariable } from '../../../theme/styleSheet';
import { MedicalTodayItem, ROW_HEIGHT } from './MedicalTodayItem';
import { closestRow } from './monthOfEvents';

const openEvent = (EventId: string) => openScene('eventsDetail', { EventId, isFromMedicalToday: true });
const keyOf = ({ EventId }: MedicalEvent) => EventId;
/**
 * Rows share one fixed height, so the list can jump to its initial row without measuring those
 * above: row 3 starts at three times `ROW_HEIGHT`.
 */
const placeOf = (_: unknown, index: number) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index });

/** The events in the history of medicine, month by month. */
export default function TodayMedicine({ date }: { date?: string | number }) {
  useTheme();
  const language = useLanguage();
  // Held from the first render, so a later change of `date` is ignored. Without a date, dayjs
  // gives the current day.
  const [first] = useState(() => dayjs(date));
  // dayjs counts months from 0, while the request and the tabs here count from 1: June is 5 there
  // and 6 here.
  const [month, setMonth] = useState(first.month() + 1);
  const [hasChanged, setChanged] = useState(false);
  const { data, loading, error, run } = useApiRequest(
    () => api.getMedicalEvents({ mon: month }),
    `${month} ${language}`,
  );
  const events = data?.Events ?? [];

  const changeTab = ({ i }: { i: number }) => {
    // Tabs run backwards through the year: tab 0 is month 12 and tab 11 is month 1. The `index`
    // given to the bar is the same sum reversed, so both must change together.
    setMonth(12 - i);
    setChanged(true);
  };
  const renderRow = useCallback(
    ({ item, index }: { item: MedicalEvent; index: number }) => (
      <MedicalTodayItem data={item} index={index} month={month} language={language} onPress={openEvent} />
    ),
    [month, language],
  );
  // The loading view appears only while there is no data, which keeps the list in place during a
  // refresh.
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('academy.medical_calendar')} showShadowStyle={false} />
      <ScrollableTabBarView
        data={CALENDAR}
        language={language}
        showAll={false}
        index={12 - month}
        changeTab={changeTab}
        scrollWithoutAnimation
        tabBarStyle={styles.tabs}
        activeTextColor={styleVariable('$fontColor')}
        activeTabTextStyle={styles.activeTab}
      />
      {loading && !data ? (
        <LoadingView />
      ) : (
        <CustomFlatList
          key={month}
          refreshing={loading}
          data={events}
          status={error ? LIST_PAGE_STATUS.FAILED : LIST_PAGE_STATUS.FINISH}
          hideFooter
          keyExtractor={keyOf}
          renderItem={renderRow}
          getItemLayout={placeOf}
          initialScrollIndex={hasChanged || !events.length ? undefined : closestRow(events, first.date())}
          contentContainerStyle={styles.rows}
          onRefresh={() => void run()}
        />
      )}
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  tabs: { height: 44 },
  activeTab: { fontSize: 16, fontWeight: 'bold' },
  rows: { paddingVertical: 12 },
});
