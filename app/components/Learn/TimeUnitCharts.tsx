import { useState } from 'react';
import type { Language } from '../../services/constants/locale';
import type { LearningSummary } from '../../state/uptodate/learningRecords';
import { SUMMARY_FIELDS, type SummaryField } from '../../state/uptodate/summaryFields';
import { ActionSheet } from '../ActionSheet/ActionSheet';
import { MyBarChart } from './MyBarChart';
import type { DailyLearningRequest } from './useLearningOf';

interface Props {
  language: Language;
  daily: DailyLearningRequest;
  /** Missing when it could not be loaded. */
  summary?: LearningSummary;
  /** Whose days these are, when they are not the signed-in member's. */
  memberName?: string;
}

const fields = Object.values(SUMMARY_FIELDS);

/** One of the learning figures day by day; the member chooses which. */
export function TimeUnitCharts(props: Props) {
  const [type, setType] = useState<SummaryField>('TotalTime');
  const choose = () =>
    ActionSheet.show({
      itemTitles: fields.map(({ name }) => name[props.language]),
      selectionCallbacks: fields.map(
        ({ key }) =>
          () =>
            setType(key),
      ),
    });
  return <MyBarChart {...props} summaryField={SUMMARY_FIELDS[type]} onPressChangeChart={choose} />;
}
