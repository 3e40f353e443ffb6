/*
 * Lets the doctor choose one group of patients, by type or by disease, and sends something to all
 * of its members after a confirmation. The counts are loaded into the store first, and the groups
 * of both sections are derived from them on each render. A press stores only the kind and id of a
 * group; the count and the audience of the request are worked out from these. After delivery the
 * scene closes, or, for a `TemplateId`, the template list and its user count are brought up to
 * date before going back to `from`.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ListFooterComponent } from '../../components/List/ListFooterComponent';
import { LoadingView } from '../../components/LoadingView';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { BottomSelectButton } from '../../components/Patients/BottomSelectButton';
import { countedFor } from '../../components/Patients/countedFor';
import { type FilterKind, patientGroups, TOTAL, UNTAGGED } from '../../components/Patients/patientGroups';
import { useDelivery } from '../../components/Patients/useDelivery';
import { SelectCardWrapped } from './SelectCardWrapped';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { useTheme } from '../../context/ThemeManager';
import type { SceneKey } from '../../navigations/sceneTable';
import { useReturn } from '../../navigations/useReturn';
import { useScene } from '../../navigations/useScene';
import type { AllPatients } from '../../services/api/endpoints/patients';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import {
  countMyPatientsByTags,
  countMyPatientsByTypes,
  getTemplates,
  syncFupTemplateUserCount,
} from '../../state/patientCare/actions';
import { PATIENT_FILTER_TYPE } from '../../state/patientCare/careEnums';
import type { MultipleSelectPatientParams } from '../../state/patientCare/sceneParams';
import { ask, quietly } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useReconnected } from '../../utils/useReconnected';
import { useSending } from '../../utils/useSending';

const { PatientType, Disease } = PATIENT_FILTER_TYPE;
const { LOADING, FINISH, FAILED } = LIST_PAGE_STATUS;

/**
 * Both fields together name a group, since each of the two sections has its own list of ids. One
 * value for the whole screen means that a choice in one section clears the choice in the other.
 */
interface Chosen {
  kind: FilterKind;
  id: string;
}

/**
 * Turns the choice into the filter of the request. The total is tested first because it means no
 * filter, whichever section it was chosen in. A type "3" gives `{ PatientType: '3' }`, a disease
 * group "7" gives `{ TagId: '7' }`, and patients without a group are asked for through a field of
 * their own.
 */
function audience({ kind, id }: Chosen): AllPatients {
  if (id === TOTAL) return {};
  if (kind === PatientType) return { PatientType: id };
  return id === UNTAGGED ? { DiseaseUnTaged: UNTAGGED } : { TagId: id };
}

/** Sends to all patients, to those of one type, or to those of one disease group. */
export default function MultipleSelectPatient({
  from,
  dialogMessage,
  btnText,
  requestApi,
  showRootToastText = strings('register.resend_success'),
  FeedItemId,
  SurveyTemplateId,
  CourseId,
  TemplateId,
}: MultipleSelectPatientParams) {
  useTheme();
  const dispatch = useDispatch();
  const scene = useScene();
  const types = useSelector(({ patientCare }: RootState) => patientCare.countByTypesList);
  const tags = useSelector(({ patientCare }: RootState) => patientCare.countByTagsList);
  const [status, setStatus] = useState<ListPageStatus>(LOADING);
  const [chosen, setChosen] = useState<Chosen>();

  // The numbers in the store belong to other screens. Here the doctor has to see how many patients will receive it.
  const load = async () => {
    // Back to loading on each run, which takes the groups off the screen and sets the number on
    // the button to 0 until the new counts are there.
    setStatus(LOADING);
    const query = countedFor(from, TemplateId);
    // Both counts are asked for at the same time with the same query. The page needs both: if one
    // ends in anything but 'done', the whole page shows the failure with its retry.
    const outcomes = await Promise.all([
      ask(dispatch, countMyPatientsByTypes(query)),
      ask(dispatch, countMyPatientsByTags(query)),
    ]);
    setStatus(outcomes.every((outcome) => outcome === 'done') ? FINISH : FAILED);
  };
  useBeforePaint(() => void load());
  useReturn(() => void load());
  // Only a failed load is repeated here; a list that is already shown stays as it is.
  useReconnected(() => {
    if (status === FAILED) void load();
  });

  // Built anew on each render from the two lists in the store, so the groups follow the latest
  // counts.
  const sections = [
    { kind: PatientType, title: strings('patient.select_by_type') },
    { kind: Disease, title: strings('patient.select_by_diseases') },
  ].map((section) => ({ ...section, groups: patientGroups(section.kind, types, tags) }));
  // Looked up by kind and id instead of being stored with the choice, so a reload also renews the
  // number for a group that stays chosen. It is 0 when nothing is chosen or the group is no longer
  // listed.
  const count =
    sections.find(({ kind }) => kind === chosen?.kind)?.groups.find(({ id }) => id === chosen?.id)?.count ?? 0;

  const deliver = useDelivery({ FeedItemId, SurveyTemplateId, CourseId, TemplateId }, requestApi);
  const [send] = useSending(async (patients: AllPatients) => {
    // A falsy result of `deliver` ends the sending here: no success message, and the doctor stays
    // on the page with the choice kept.
    if (!(await deliver(patients))) return;
    showRootToast(showRootToastText);
    if (!TemplateId) return scene.close();
    dispatch(quietly(getTemplates({ skip: 0 })));
    // `count` is the value from the render in which the doctor confirmed, the same one that
    // `dialogMessage` was given.
    dispatch(syncFupTemplateUserCount({ tId: TemplateId, count }));
    scene.returnTo(from as SceneKey);
  });
  // Without a choice a press does nothing. Otherwise sending waits for the right button of the
  // dialog, and the audience is taken from the choice for which the dialog was opened.
  const confirm = () => {
    if (!chosen) return;
    ShowConfirmDialog.show({ message: dialogMessage?.(count), onRightPress: () => void send(audience(chosen)) });
  };

  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('patient.multiple_choice')} />
      {status === LOADING && <LoadingView />}
      {status === FAILED && (
        <View style={styles.fill}>
          <ListFooterComponent status={FAILED} onRefresh={() => void load()} />
        </View>
      )}
      {status === FINISH && (
        <ScrollView accessibilityRole="radiogroup" style={styles.fill}>
          {sections.map(({ kind, title, groups }) => (
            <SelectCardWrapped
              key={kind}
              title={title}
              groups={groups}
              chosenId={kind === chosen?.kind ? chosen.id : undefined}
              onChoose={(id) => setChosen({ kind, id })}
            />
          ))}
        </ScrollView>
      )}
      <BottomSelectButton number={status === FINISH ? count : 0} btnText={btnText} onSend={confirm} />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  fill: { flex: 1 },
});
