/*
 * Compares the figures of a day, week or month with the period before and shows them on three
 * cards below a row of tabs. A press marks the tab at once, but the request follows `asked`, which
 * on iOS changes only when the sliding block has arrived. Between the press and the reply the
 * cards show a pending text, because the figures still held belong to the earlier period. Asking
 * for the week by a press also clears the unread mark on its tab.
 */
import { useState } from 'react';
import { Animated, Text, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { TextBadge } from '../../../components/Badge/TextBadge';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { DimmingPressable } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { isIOS } from '../../../platform/screen';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { resetCareSummaryUnread } from '../../../state/chronicPain/actions';
import type { RootState } from '../../../state/rootReducer';
import { useNativeDriver } from '../../../theme/motion';
import { createStyles } from '../../../theme/styleSheet';
import { FigureCard } from './FigureCard';

/**
 * The position in this list is the index used for the tabs, the request and the sliding block.
 * `WEEK` has to follow if the order changes.
 */
const PERIODS = [
  { dbt: 'Day', label: 'report.today', compared: 'report.comparedYesterday' },
  { dbt: 'Week', label: 'report.week', compared: 'report.comparedLastWeek' },
  { dbt: 'Month', label: 'report.month', compared: 'report.comparedLastMonth' },
] as const;
const WEEK = 1;
const SLIDE_TIME = 500;

/** Shown in place of the figures: while they load, and after a failed request. */
const PENDING = '...';
const FAILED = '--';

/** The figures of today, this week or this month, beside those of the period before. */
export function UsageReportWithRequest({ initialIndex = 0 }: { initialIndex?: number }) {
  useTheme();
  // The unread mark lives in the store, so clearing it reaches whatever else reads it.
  const dispatch = useDispatch();
  const careSummaryUnread = useSelector(({ chronicPain }: RootState) => chronicPain.careSummaryUnread);
  const tabWidth = (useWindowDimensions().width - 32) / PERIODS.length;
  // A banner passes the index as a text.
  const first = PERIODS[Number(initialIndex)] ? Number(initialIndex) : 0;
  // The marked tab, which may run ahead of `asked`. The starting index is checked against the
  // list: "1" becomes 1, while 7 or a text that is no number falls back to 0.
  const [selected, setSelected] = useState(first);
  /** A new object for each press, so that a press on the selected tab also sends a request. */
  const [asked, setAsked] = useState({ index: first });
  // True from a press until its slide has finished, the time in which the request has not been
  // sent yet.
  const [isSliding, setSliding] = useState(false);
  // The block's place counted in tabs, not pixels, so it stays right when the window width
  // changes. It starts on the first tab shown and does not slide in.
  const [place] = useState(() => new Animated.Value(first));
  const { data, loading, error } = useApiRequest(
    () => api.getComparisonWithPrev({ dbt: PERIODS[asked.index].dbt }),
    asked,
  );

  // Ends the sliding state and sets off the request in the same step. The unread mark is reset
  // just when it is set, which spares the store needless actions.
  const ask = (index: number) => {
    setSliding(false);
    setAsked({ index });
    if (index === WEEK && careSummaryUnread) dispatch(resetCareSummaryUnread());
  };
  const press = (index: number) => {
    setSelected(index);
    // Without the sliding block there is nothing to wait for. The selected tab carries the block's
    // style itself on these platforms.
    if (!isIOS) {
      ask(index);
      return;
    }
    // Starting a second slide on the same value ends the first with `finished` false. The state
    // therefore stays true until the last slide is through, and quick presses lead to one request.
    setSliding(true);
    // A slide that another press cuts short asks for nothing.
    Animated.timing(place, { toValue: index, duration: SLIDE_TIME, useNativeDriver }).start(
      ({ finished }) => finished && ask(index),
    );
  };

  // Waiting goes before failure, so a new attempt after an error shows "..." and not "--".
  // Undefined lets the cards show the real numbers.
  const unknown = isSliding || loading ? PENDING : error ? FAILED : undefined;
  // Follows the marked tab and not the request, so the wording changes at the moment of the press.
  const compared = strings(PERIODS[selected].compared);
  // A missing or null figure becomes 0. While nothing is known the cards cover these zeros with
  // `unknown`.
  const figure = (title: string, value?: number | null, change?: number | null) => (
    <FigureCard title={title} value={value ?? 0} change={change ?? 0} unknown={unknown} compared={compared} />
  );
  // The block lies behind the tabs because it is rendered before them. Its shift is `place` times
  // the tab width: with tabs of 114.33, index 2 stands at about 228.7.
  return (
    <View>
      <View accessibilityRole="tablist" style={styles.track}>
        {isIOS && (
          <Animated.View
            style={[
              styles.block,
              styles.slidingBlock,
              { width: tabWidth - 4, transform: [{ translateX: Animated.multiply(place, tabWidth) }] },
            ]}
          />
        )}
        {PERIODS.map(({ dbt, label }, index) => {
          const isSelected = index === selected;
          return (
            <DimmingPressable
              key={dbt}
              testID={`report_period_${index}`}
              accessibilityRole="tab"
              aria-selected={isSelected}
              opacity={0.6}
              style={[styles.tab, !isIOS && isSelected && styles.block]}
              onPress={() => press(index)}
            >
              <Text style={[styles.label, isSelected && styles.selectedLabel]}>{strings(label)}</Text>
              <TextBadge visible={index === WEEK && careSummaryUnread} style={styles.tag} />
            </DimmingPressable>
          );
        })}
      </View>
      <View style={styles.figures}>
        {figure(strings('report.registration_count'), data?.NewPatients, data?.NewPatientsChange)}
        {figure(
          strings('patient.patient_consultations'),
          data?.PictureTextConsultations,
          data?.PictureTextConsultationsChange,
        )}
        {figure(strings('patient.telephone_consultation'), data?.PhoneConsultations, data?.PhoneConsultationsChange)}
      </View>
    </View>
  );
}

/**
 * `block` has a margin of 2 all round, which is why the sliding one is made 4 narrower than a tab.
 */
const styles = createStyles({
  track: { flexDirection: 'row', height: 38, borderRadius: 19, backgroundColor: '$bgColorE9EDF5AndDarkThird' },
  block: { margin: 2, borderRadius: 17, backgroundColor: '$whiteAndDark4' },
  slidingBlock: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 14, lineHeight: 20, color: '$grayDarkFont2' },
  selectedLabel: { fontWeight: '500', color: '$themeColor' },
  tag: { top: -2, right: 6 },
  figures: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 },
});
