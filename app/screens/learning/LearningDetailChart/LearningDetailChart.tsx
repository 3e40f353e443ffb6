/*
 * Shows a year of learning as a series of charts, one for each entry of SUMMARY_FIELDS and in that
 * order. A single request supplies them all: LoadedPage deals with its progress and calls
 * renderPage with the data, and every chart picks its own figure out of the same records by type.
 */
import { ScrollView, View } from 'react-native';
import { LoadedPage } from '../../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { MarkedTitle } from '../../../components/ModuleHeader/MarkedTitle';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { SUMMARY_FIELDS } from '../../../state/uptodate/summaryFields';
import { createStyles } from '../../../theme/styleSheet';
import { LearningCharts } from './LearningCharts';

interface Props {
  /** Without it, the whole institution. */
  dId?: string;
  /**
   * Switches to the endpoint for groups, which gets dId as well.
   */
  gId?: string;
}

/** What an institution or a department has learned in the last twelve months. */
export default function LearningDetailChart({ dId, gId }: Props) {
  // Called so that the page renders again with a new theme.
  useTheme();
  const language = useLanguage();
  // Records without an _id are dropped here because lastYear reads the year and month from it and
  // would throw. An answer that is empty afterwards is fine: the charts then show twelve months of
  // 0.
  const request = useApiRequest(async () => {
    const reply = await (gId ? api.GetOneYearChartByGroupId({ dId, gId }) : api.getOneYearChart({ dId }));
    return reply.filter((month) => month._id);
  });
  return (
    <LoadedPage
      title={strings('study.learning_situation')}
      request={request}
      renderPage={(data) => (
        <ScrollView>
          {Object.values(SUMMARY_FIELDS).map(({ key, name, color }) => (
            <View key={key} style={styles.section}>
              <View style={styles.title}>
                <MarkedTitle title={name[language]} colour={color} />
              </View>
              <LearningCharts data={data} type={key} language={language} />
            </View>
          ))}
        </ScrollView>
      )}
    />
  );
}

const styles = createStyles({
  section: { marginBottom: '$grid', paddingBottom: 12, backgroundColor: '$backgroundThirdColor' },
  title: { paddingHorizontal: 16 },
});
