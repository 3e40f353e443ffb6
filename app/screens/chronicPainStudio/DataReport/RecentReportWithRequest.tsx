/*
 * Charts one of three daily figures over the last 7 or 30 days, with tabs to choose the figure and
 * a sheet to choose the range. A new range sends a request, whereas a new figure merely picks
 * another series from the reply already held. The last good reply is kept apart from the request's
 * own state, together with the range it was asked for. The heading and the chart both read that
 * pair, so they agree after a failure as well.
 */
import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { LoadingView } from '../../../components/LoadingView';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { api } from '../../../services/api';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import type { CareDaySummary } from '../../../state/chronicPain/careReport';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { formatDateBucket, getDisplayDate } from '../../../utils/dates';
import { FigureTabs } from './FigureTabs';
import { RecentDayCharts } from './RecentDayCharts';
import { MarkedTitle } from '../../../components/ModuleHeader/MarkedTitle';

/**
 * The order here is the order in the sheet, and the first entry is the range asked for at the
 * start.
 */
const RANGES = [7, 30] as const;
type Range = (typeof RANGES)[number];

/**
 * The position in this list is the tab index held in `figure`. The `field` names must match the
 * keys of the record given to the chart, which looks its series up by them.
 */
const FIGURES = [
  { field: 'NewPatients', label: 'report.registration_count' },
  { field: 'PictureTextConsultations', label: 'patient.pictureTextConsultation' },
  { field: 'PhoneConsultations', label: 'patient.phoneConsultation' },
] as const;

const HEIGHT = 230;
const rangeText = (days: Range) => strings('study.last_days', { days });

/** One figure of the studio day by day. */
export function RecentReportWithRequest() {
  useTheme();
  const width = useWindowDimensions().width - 32;
  const [figure, setFigure] = useState(0);
  // An object and not a bare number, so choosing the same range again still makes a new value for
  // the request to depend on.
  const [asked, setAsked] = useState<{ days: Range }>({ days: RANGES[0] });
  const { data, loading, run } = useApiRequest(async () => {
    // Read once before the wait, so the reply is labelled with the range it was requested for even
    // if another is chosen meanwhile.
    const { days } = asked;
    const reply = await api.getSummariesByDays({ d: days });
    // Entries that are null or have no text as their date are dropped, since both axis texts are
    // made from that date.
    return { days, summaries: reply.filter((day) => typeof day?.DateBucket === 'string') };
  }, asked);
  // After a failed request the earlier days stay, shown with their own range.
  const [held, setHeld] = useState<{ days: Range; summaries: CareDaySummary[] }>();
  // Setting state while rendering makes React render again at once, before the children show the
  // older days. The comparison is what ends this: without it every render would set the state
  // again.
  if (data && data !== held) setHeld(data);

  // Titles and callbacks are built from the same list, so their positions match.
  const choose = () =>
    ActionSheet.show({
      itemTitles: RANGES.map(rangeText),
      selectionCallbacks: RANGES.map((days) => () => setAsked({ days })),
    });

  const chart = () => {
    // Comes first, so a chart of the earlier range is not left standing under the heading of the
    // new one.
    if (loading) return <LoadingView containerStyle={styles.loading} />;
    // Reached when the request has ended and no reply has ever been held. With an earlier reply
    // the chart is drawn instead of this message.
    if (!held) return <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={run} />;
    const { summaries } = held;
    const { field, label } = FIGURES[figure];
    // A missing figure counts as 0 instead of being skipped, which keeps each series as long as
    // the list of dates.
    const valuesOf = (name: typeof field) => summaries.map((day) => day[name] ?? 0);
    return (
      <RecentDayCharts
        width={width}
        height={HEIGHT}
        xAxis={summaries.map(({ DateBucket }) => getDisplayDate(DateBucket))}
        dateBuckets={summaries.map(formatDateBucket)}
        data={{
          NewPatients: valuesOf('NewPatients'),
          PictureTextConsultations: valuesOf('PictureTextConsultations'),
          PhoneConsultations: valuesOf('PhoneConsultations'),
        }}
        type={field}
        title={strings(label)}
      />
    );
  };
  // The heading names the range asked for while loading and the range held afterwards. If 7 days
  // are held and a request for 30 fails, it reads 30 during the request and then 7 again, like the
  // chart.
  return (
    <>
      <MarkedTitle title={strings('report.recent')}>
        <PressableOpacity testID="report_range" style={styles.range} onPress={choose}>
          <Text style={styles.rangeText}>{rangeText(loading || !held ? asked.days : held.days)}</Text>
          <Picture source={Images.chronicPain.filter_time} style={styles.icon} />
        </PressableOpacity>
      </MarkedTitle>
      <View style={styles.card}>
        <FigureTabs
          labels={FIGURES.map(({ label }) => strings(label))}
          active={figure}
          width={width}
          onPress={setFigure}
        />
        <View style={styles.chart}>{chart()}</View>
      </View>
    </>
  );
}

/**
 * `chart` has a fixed height of 230 + 16 = 246, so the card does not jump between spinner, failure
 * message and chart.
 */
const styles = createStyles({
  range: { flexDirection: 'row', alignItems: 'center', height: 44, paddingLeft: 12 },
  rangeText: { marginRight: 6, fontSize: 14, lineHeight: 20, color: '$grayDarkFont2' },
  icon: { width: 16, height: 16 },
  card: { borderRadius: 12, backgroundColor: '$backgroundThirdColor', overflow: 'hidden' },
  chart: { justifyContent: 'center', height: HEIGHT + 16 },
  loading: { backgroundColor: 'transparent' },
});
