/*
 * Shows the pain logs of one patient for a chosen month and pain position, grouped by day under a
 * header of statistics. Patient, month and position make up a key, and a new key is what starts
 * the loading of logs and factors; the controls therefore just change the state, except when the
 * same selection is chosen again, which calls load directly. The rows pile up page by page and are
 * grouped into days at each render. The status of the pages decides what stands in for the list
 * while there are no days.
 */
import { useState } from 'react';
import { FlatList, Text, View } from 'react-native';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { analytics } from '../../../services/analytics';
import { api } from '../../../services/api';
import { EMPTY_TYPE, LIST_PAGE_STATUS } from '../../../services/constants/lists';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { PainLogRecord } from '../../../state/patientCare/painLog';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { formatData } from '../../../utils/dates';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { type CollapseScene, headerAbove } from '../../../components/CollapseScrollTabView/collapseScene';
import { HPageViewHoc } from '../../../components/CollapseScrollTabView/HPageViewHoc';
import { PlaceholderBlock, Placeholder } from '../../../components/CustomPlaceholder/Placeholder';
import { Picker } from '../../../components/DatePicker/Picker';
import { CommonImageEmpty } from '../../../components/Empty/CommonImageEmpty';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { Refresh } from '../../../components/List/Refresh';
import { useListEnd } from '../../../components/List/useListEnd';
import { rowsOf, usePages } from '../../../components/List/usePages';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { PainLogDay } from './PainLogDay';
import { PatientDatumDetails } from './PatientDatumDetails';
import { PatientNumberStatistics } from './PatientNumberStatistics';

const PAIN_POSITION_TABS = [
  { en: 'All', zh: '全部' },
  { en: 'Head', zh: '头痛' },
  { en: 'Body', zh: '其他痛' },
] as const;
/**
 * Taken from the table, as is the Position type, so the initial choice is one of the tabs, and a
 * tab added there gets its chip and its place in the type without further changes.
 */
const ALL = PAIN_POSITION_TABS[0].en;
type Position = (typeof PAIN_POSITION_TABS)[number]['en'];

const END_THRESHOLD = 0.01;

const thisMonth = () => new Date().toISOString().slice(0, 7);

/**
 * Months are kept as '2026-05', which reads 2026年05月 in Chinese and 2026/05 otherwise. Only the
 * first hyphen is replaced, which is enough for a text without a day.
 */
const monthText = (month: string, language: Language) =>
  language === 'zh' ? `${month.replace('-', '年')}月` : month.replace('-', '/');

/**
 * Wrapped once, outside the component: doing so during a render would make a new component type
 * each time, and React would then mount the whole list again.
 */
const LogList = HPageViewHoc(FlatList<[string, { Logs: PainLogRecord[] }]>);

/** A patient's pain diary, a month at a time. */
export function PainLog({ patientId, ...scene }: { patientId: string } & Partial<CollapseScene>) {
  const isDark = checkIsDark(useTheme());
  const language = useLanguage();
  // Month and position share one state, so they change in a single update, as when picking a month
  // also goes back to all positions.
  const [{ month, position }, choose] = useState<{ month: string; position: Position }>(() => ({
    month: thisMonth(),
    position: ALL,
  }));
  const [isPickerOpen, setPickerOpen] = useState(false);
  const { rows = [], status, refreshing, pages } = usePages<PainLogRecord>();
  // The key leaves out the position because the request does not send it, so the counts stay valid
  // when another tab is chosen.
  const counts = useApiRequest(
    () => api.getPainLogMonthCountByPId({ pId: patientId, monthBucket: month }),
    `${patientId} ${month}`,
  );
  // Holds everything the logs depend on, for example 'li-min 2026-05 Head', and differs as soon as
  // one of the three does. A new filter for the logs has to be added here too, or changing it
  // would load nothing.
  const shown = `${patientId} ${month} ${position}`;
  // Requested together with the logs: a later response would push the logs down.
  const factors = useApiRequest(
    () => api.GetPainLogFactorSummaryByPId({ pId: patientId, monthBucket: month, position }),
    shown,
  );

  // The function given to pages.start keeps the patient, month and position of this render, so
  // each page it reads belongs to the same selection. The page number goes unused because the API
  // counts by rows to skip. A reply without a total counts as 0.
  const load = () =>
    pages.start(async (_page, skip) => {
      const reply = await api.getPainLogs({ patientId, monthBucket: month, position, skip });
      return { rows: rowsOf<PainLogRecord>(reply, 'PainLogs'), total: reply.Total ?? 0 };
    });
  // Pulling down leaves both keys as they are, so the three requests have to be started by hand.
  // The counts and factors are not awaited, and the logs load alongside them.
  const reload = () => {
    void counts.run();
    void factors.run();
    load();
  };
  // Runs load for the first selection and for each new one. The controls set the state, the next
  // render builds another key, and load then sees the new values; calling it right after choose
  // would still send the old ones.
  useBeforePaint(load, shown);
  const endProps = useListEnd({}, { rows, status, threshold: END_THRESHOLD, more: pages.more });

  const choosePosition = (chosen: Position) => {
    analytics.onWrapperAttrEvent('tap_painLog_position', chosen);
    // Pressing the chosen tab again would leave the key unchanged and load nothing, so it loads
    // directly. Another tab needs just the change of state, and loading here as well would ask
    // twice.
    if (chosen === position) load();
    else choose({ month, position: chosen });
  };

  // All rows loaded so far are grouped anew, so a day whose logs are spread over two pages becomes
  // one item. The list therefore counts days, not logs.
  const days = Object.entries(formatData(rows));
  // Part of the list in every state, so the month and the position can still be changed when there
  // are no logs or loading failed. The factors wait until there are days, even if their answer
  // comes first.
  const header = (
    <View style={styles.header}>
      <PressableOpacity testID="pain_log_month" style={styles.month} onPress={() => setPickerOpen(true)}>
        <Text style={styles.monthText}>{monthText(month, language)}</Text>
        <Picture source={Images.patientCare.bottom_icon} style={styles.arrow} />
      </PressableOpacity>
      <PatientNumberStatistics counts={counts.data} />
      <View style={styles.titleRow}>
        <Text accessibilityRole="header" style={styles.title}>
          {strings('patient.data_details')}
        </Text>
        {PAIN_POSITION_TABS.map((tab) => {
          const isChosen = tab.en === position;
          return (
            <PressableOpacity
              key={tab.en}
              testID={`pain_position_${tab.en}`}
              aria-selected={isChosen}
              hitSlop={8}
              style={[styles.chip, isChosen && styles.chosenChip]}
              onPress={() => choosePosition(tab.en)}
            >
              <Text style={[styles.chipText, isChosen && styles.chosenText]}>{tab[language]}</Text>
            </PressableOpacity>
          );
        })}
      </View>
      {days.length > 0 && (
        <>
          {factors.data && <PatientDatumDetails factors={factors.data} />}
          <View style={styles.titleRow}>
            <Picture source={Images.patientCare.icon_logDetails} style={styles.listIcon} />
            <Text accessibilityRole="header" style={styles.title}>
              {strings('patient.pain_log_list_title')}
            </Text>
          </View>
        </>
      )}
    </View>
  );

  // Used while there are no days. A failure offers another try through pages.more, and the picture
  // for no data appears only once the pages have finished. Any other status counts as still
  // loading and gets the placeholder, so a patient is not shown as having no logs before that is
  // known.
  const withoutLogs = () => {
    if (status === LIST_PAGE_STATUS.FAILED) return <ListFooterComponent status={status} onRefresh={pages.more} />;
    if (status === LIST_PAGE_STATUS.FINISH)
      return (
        <CommonImageEmpty
          type={EMPTY_TYPE.NoData}
          image={isDark ? Images.patientCare.dark_empty_report : Images.patientCare.empty_report}
          containerStyle={styles.empty}
        />
      );
    return <Placeholder animate="fade" shapes={<PlaceholderBlock height={180} />} style={styles.skeleton} />;
  };

  return (
    <>
      <LogList
        {...scene}
        {...endProps}
        testID="pain_logs"
        style={styles.list}
        showsVerticalScrollIndicator={false}
        data={days}
        keyExtractor={([day]) => day}
        renderItem={({ item: [day, { Logs }], index }) => (
          <PainLogDay day={day} logs={Logs} isFirst={index === 0} isLast={index === days.length - 1} />
        )}
        refreshControl={<Refresh refreshing={refreshing} progressViewOffset={headerAbove(scene)} onRefresh={reload} />}
        ListHeaderComponent={header}
        ListEmptyComponent={withoutLogs()}
        ListFooterComponent={
          days.length > 0 ? <ListFooterComponent status={status} dataList={days} onRefresh={pages.more} /> : null
        }
      />
      {isPickerOpen && (
        <Picker
          visible
          date={month}
          showPresent={false}
          language={language}
          onCancel={() => setPickerOpen(false)}
          onRequestClose={() => setPickerOpen(false)}
          onConfig={(chosen) => {
            setPickerOpen(false);
            // A picked month comes with all positions. With 2026-05 and Head on the screen,
            // picking 2026-05 again changes the position and loads through the new key; with All
            // already chosen nothing would change, so load is called here.
            if (chosen === month && position === ALL) load();
            else choose({ month: chosen, position: ALL });
          }}
        />
      )}
    </>
  );
}

const styles = createStyles({
  list: { flex: 1, backgroundColor: '$backgroundColor' },
  header: { paddingBottom: 12 },
  month: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 56,
    paddingHorizontal: 16,
  },
  monthText: { ...FontStyles.style.bold, fontSize: 22, lineHeight: 28, color: '$fontColor' },
  arrow: { width: 18, height: 18 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, paddingHorizontal: 16 },
  title: { ...FontStyles.style.bold, flex: 1, fontSize: 17, lineHeight: 24, color: '$fontColor' },
  chip: {
    minWidth: 52,
    height: 28,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: '$backgroundThirdColor',
  },
  chosenChip: { backgroundColor: '$btnTheme' },
  chipText: { fontSize: 13, lineHeight: 18, color: '$fontColor2' },
  chosenText: { color: ThemeColors.white },
  listIcon: { width: 20, height: 20 },
  empty: { flex: 0, height: 300, marginHorizontal: 16, borderRadius: 8 },
  skeleton: { paddingHorizontal: 16 },
});
