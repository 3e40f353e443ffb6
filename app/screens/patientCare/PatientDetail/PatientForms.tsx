/*
 * Lists a patient's surveys as cards that open the survey when pressed. Paging, reloading and the
 * empty and failed states come from `PatientPages`; the code here supplies the request, the key
 * and the card.
 */
import { Text } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { api } from '../../../services/api';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { CareSurvey } from '../../../state/chronicPain/surveyRecords';
import { formatTime } from '../../../utils/datePatterns';
import type { CollapseScene } from '../../../components/CollapseScrollTabView/collapseScene';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { PatientPages } from './PatientPages';
import { recordStyles as styles } from './recordStyles';

/** Whether the study's database has the answers. */
const EDC_RESULTS: Record<string, string | undefined> = { '0': '失败', '1': '成功' };

/**
 * Kept outside the component, so the list gets the same function at each render.
 */
const keyOf = ({ kqvId }: CareSurvey) => kqvId;

function PatientFormCard({ item }: { item: CareSurvey }) {
  useTheme();
  const language = useLanguage();
  const title = inEitherLanguage(item.Template?.Title, language);
  // The result may be empty, hence the `Boolean` below: a bare empty string would otherwise be
  // rendered outside a `Text`.
  const result = inEitherLanguage(item.Result, language);
  // A missing status is looked up as '' and finds nothing, like any status other than the two
  // listed, and the line is left out. Status '1' gives 推送EDC成功.
  const edcResult = EDC_RESULTS[item.EdcRequestStatus ?? ''];
  return (
    <PressableOpacity
      testID={`patient_form_${item.kqvId}`}
      style={styles.card}
      onPress={() => openScene('surveyDetail', { title, sId: item.kqvId })}
    >
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {Boolean(result) && (
        <Text numberOfLines={1} style={styles.text}>
          {result}
        </Text>
      )}
      {edcResult && <Text style={styles.text}>{`推送EDC${edcResult}`}</Text>}
      {Boolean(item.SubmitDate) && <Text style={styles.time}>{formatTime(item.SubmitDate, 'yyyy-MM-dd hh:mm')}</Text>}
    </PressableOpacity>
  );
}

/** The surveys that a patient was sent, with their results. */
export const PatientForms = (props: { patientId: string } & Partial<CollapseScene>) => (
  <PatientPages
    {...props}
    read={async (query) => {
      // Only renames the fields to what `PatientPages` expects, which also fills in for a missing
      // list or total.
      const page = await api.getSuveysByPatientId(query);
      return { rows: page.Surveys, total: page.Total };
    }}
    keyOf={keyOf}
    renderRow={(item) => <PatientFormCard item={item} />}
  />
);
