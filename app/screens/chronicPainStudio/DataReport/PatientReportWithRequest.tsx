/*
 * Loads the patient statistics once for the whole card and spreads them over three titled
 * sections. While the request runs or after it has failed, a card of fixed height stands in for
 * the sections, with a spinner or a way to try again. Otherwise each section gets its own part of
 * the reply and draws it by itself.
 */
import type { ReactNode } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { DashSecondLine } from '../../../components/Line/DashSecondLine';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { LoadingView } from '../../../components/LoadingView';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { api } from '../../../services/api';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { FontStyles } from '../../../theme/fonts';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { DiseaseRatio } from './DiseaseRatio';
import { DoctorAgePieCharts } from './DoctorAgePieCharts';
import { GenderRatio } from './GenderRatio';

/**
 * Gives the sections the same heading, a dot and a title, above whatever content is passed in.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <View style={styles.head}>
      <View style={styles.mark} />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

/** Who a doctor's patients are: by gender, age and disease. */
export function PatientReportWithRequest() {
  // The dashed line takes its colour as a prop and not through the style sheet's `$` names, so the
  // choice between dark and light is made here.
  const dark = checkIsDark(useTheme());
  // The full width of the card, 343 in a window 375 wide, without taking off the card's own
  // padding. The age chart uses it edge to edge.
  const width = useWindowDimensions().width - 32;
  const { data, loading, error, run } = useApiRequest(api.getPatientStats);
  // Loading is looked at before the error, so the spinner replaces the failure message when both
  // are set. An error hides the sections even if `data` is still held.
  if (loading || error) {
    return (
      <View style={[styles.card, styles.waiting]}>
        {loading ? (
          <LoadingView containerStyle={styles.loading} />
        ) : (
          <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={run} />
        )}
      </View>
    );
  }
  // One element placed twice below; React allows this because an element is just a description.
  const line = (
    <DashSecondLine
      len={50}
      backgroundColor={dark ? ThemeColors.darkFont3 : ThemeColors.borderColor}
      style={styles.line}
    />
  );
  // The parts are read with `?.`, so a reply without content still draws the three headings. The
  // gender section, for one, then shows dashes.
  return (
    <View style={styles.card}>
      <Section title={strings('report.sexRatio')}>
        <GenderRatio ratio={data?.GenderRatio} />
      </Section>
      {line}
      <Section title={strings('report.ageRatio')}>
        <DoctorAgePieCharts data={data?.AgeBuckets} width={width} height={250} style={styles.ages} />
      </Section>
      {line}
      <Section title={strings('report.diseaseRatio')}>
        <DiseaseRatio data={data?.DiseaseBuckets} />
      </Section>
    </View>
  );
}

/**
 * The negative margin of `ages` cancels the card's left padding of 16, so a chart as wide as the
 * card starts at its edge. `overflow` cuts off what would stand out past the rounded corners.
 */
const styles = createStyles({
  card: { padding: 16, borderRadius: 12, backgroundColor: '$backgroundThirdColor', overflow: 'hidden' },
  waiting: { justifyContent: 'center', height: 250 },
  loading: { backgroundColor: 'transparent' },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  mark: { width: 6, height: 6, marginRight: 8, borderRadius: 3, backgroundColor: '$themeColor' },
  title: { ...FontStyles.style.bold, fontSize: 15, lineHeight: 21, color: '$fontColor' },
  line: { height: 1, marginVertical: 27 },
  ages: { marginLeft: -16 },
});
