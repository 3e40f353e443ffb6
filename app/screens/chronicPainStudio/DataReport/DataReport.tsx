/*
 * Lays out the report as one scrolling column under a navigation bar: usage first, then recent
 * figures and a banner, and the patient figures at the end. The page holds no figures itself and
 * passes on a single value, the first period of the usage card. The cards share no state through
 * it.
 */
import { ScrollView, View } from 'react-native';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { withNewDay } from '../../../hoc/withNewDay';
import { MustFit } from '../../../platform/mustFit';
import { getSafeAreaInset } from '../../../platform/screen';
import { strings } from '../../../services/translations';
import { createStyles } from '../../../theme/styleSheet';
import { PatientReportWithRequest } from './PatientReportWithRequest';
import { RecentReportWithRequest } from './RecentReportWithRequest';
import { MarkedTitle } from '../../../components/ModuleHeader/MarkedTitle';
import { ReportBannerWithRequest } from './ReportBannerWithRequest';
import { UsageReportWithRequest } from './UsageReportWithRequest';

interface Props {
  /** The period that is shown first: today, this week or this month. */
  initialIndex?: number;
}

/** The figures of a doctor's studio. Each card asks for its own. */
function DataReport({ initialIndex }: Props) {
  useTheme();
  useLanguage();
  // The bottom space is worked out at render and not in `styles`, since the safe area depends on
  // the device: an inset of 34 gives 54. It lets the last card scroll clear of the screen's lower
  // edge.
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('report.data')} />
      <MustFit value>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom: 20 + getSafeAreaInset().bottom }]}
        >
          <MarkedTitle title={strings('report.usage')} />
          <UsageReportWithRequest initialIndex={initialIndex} />
          <RecentReportWithRequest />
          <ReportBannerWithRequest />
          <MarkedTitle title={strings('report.patient')} />
          <PatientReportWithRequest />
        </ScrollView>
      </MustFit>
    </View>
  );
}

export default withNewDay(DataReport);

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingHorizontal: 16 },
});
