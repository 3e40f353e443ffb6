/*
 * Lists the patients of one plan template, each with a progress ring around the avatar, a start
 * date and a status. CommonList does the requesting, given the api function, the template's id and
 * the field of the answer that holds the rows. Pressing a row opens that patient's details with
 * the button there hidden.
 */
import { useCallback } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { api } from '../../../services/api';
import type { Language } from '../../../services/constants/locale';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { FollowUpPlanPatient } from '../../../state/patientCare/followUpPlan';
import { FOLLOW_UP_PLAN_STATUS, FOLLOW_UP_STATUS, GENDER_TYPE } from '../../../state/patientCare/patientCareConstants';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { getAgeByTime } from '../../../utils/ages';
import { formatTime } from '../../../utils/datePatterns';
import { ProgressRing } from '../../../components/Charts/ProgressRing';
import { CommonList } from '../../../components/List/CommonList';
import { PatientAvatar } from '../../../components/Patients/PatientAvatar';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';

/**
 * The ring's outer size and the avatar within it. The styles centre the avatar from the two: (44 -
 * 36) / 2 puts it 4 from the top and left, so changing either size keeps it in the middle.
 */
const SIZE = 44;
const AVATAR = 36;
const { Pending, InProgress } = FOLLOW_UP_STATUS;

/**
 * One row of the list. It takes the language as a prop, so it changes language only when the list
 * renders it again.
 */
function PlanPatient({
  patient,
  language,
  isFirst,
}: {
  patient: FollowUpPlanPatient;
  language: Language;
  isFirst: boolean;
}) {
  useTheme();
  // A patient without PlanCompletion gets an empty ring.
  const { PatientId, Name, Gender, Birthdate, PlanStatus, PlanCreatedDate, PlanCompletion = 0 } = patient;
  // Pending and in progress share the highlighted colour; any other status keeps the grey one.
  const isRunning = PlanStatus === Pending || PlanStatus === InProgress;
  // Leaves out a missing gender or age, so no stray space remains. The extra test for 0 keeps an
  // age of 0, which a plain test for truth would drop for an infant.
  const about = [Gender && GENDER_TYPE[Gender], getAgeByTime(Birthdate)].filter((one) => one || one === 0).join(' ');
  return (
    <PressableOpacity
      testID={`plan_patient_${PatientId}`}
      style={[styles.row, isFirst && styles.firstRow]}
      onPress={() => openScene('patientDetail', { pId: PatientId, hideButton: true })}
    >
      <View>
        <ProgressRing done={PlanCompletion} size={SIZE} thickness={2} track={ThemeColors.c2Weak} />
        <View style={styles.avatar}>
          <PatientAvatar gender={Gender} size={AVATAR} />
        </View>
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {inEitherLanguage(Name, language)}
          <Text style={styles.about}>
            {'    '}
            {about}
          </Text>
        </Text>
        <Text numberOfLines={1} style={styles.since}>
          开始时间： {formatTime(PlanCreatedDate, 'yyyy-MM-dd')}
        </Text>
      </View>
      <Text style={[styles.status, isRunning && styles.running]}>
        {PlanStatus && FOLLOW_UP_PLAN_STATUS[PlanStatus]}
      </Text>
    </PressableOpacity>
  );
}

/**
 * Rows are told apart by patient, so a patient may appear only once in the list.
 */
const keyOf = ({ PatientId }: FollowUpPlanPatient) => PatientId;

/** Who is or was on a plan, and how far each has come. */
export function FollowUpPlanPatientList({ tId, language }: { tId: string; language: Language }) {
  // Stays the same function until the language changes, which spares the rows from rendering each
  // time the parent does.
  const renderItem = useCallback(
    ({ item, index }: { item: FollowUpPlanPatient; index: number }) => (
      <PlanPatient patient={item} language={language} isFirst={index === 0} />
    ),
    [language],
  );
  // The tId in the parameters decides whose patients are requested.
  return (
    <CommonList<FollowUpPlanPatient>
      requestFunc={api.getPatientsByTemplateId}
      requestParams={{ tId }}
      dataKey="Patients"
      keyExtractor={keyOf}
      renderItem={renderItem}
      style={styles.list}
    />
  );
}

/**
 * Rows carry only a top margin of 8; the first one gets 16 instead, which sets the list off from
 * the tabs. The ring and avatar share one box, where the avatar is laid over the ring by absolute
 * position.
 */
const styles = createStyles({
  list: { flex: 1, backgroundColor: '$backgroundColor' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 8,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 10,
    backgroundColor: '$backgroundThirdColor',
  },
  firstRow: { marginTop: 16 },
  avatar: { position: 'absolute', top: (SIZE - AVATAR) / 2, left: (SIZE - AVATAR) / 2 },
  texts: { flex: 1, marginHorizontal: 12 },
  name: { fontSize: 16, lineHeight: 22, color: '$fontColor' },
  about: { fontSize: 13, color: '$grayDarkFont2' },
  since: { marginTop: 2, fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  status: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  running: { color: '$btnTheme' },
});
