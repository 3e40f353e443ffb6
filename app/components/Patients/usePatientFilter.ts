import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { analytics } from '../../services/analytics';
import type { PatientCountQuery, PatientFilter } from '../../services/api/endpoints/patients';
import { LONG_TAKE } from '../../services/constants/lists';
import { countMyPatientsByTags, countMyPatientsByTypes, getMyPatients } from '../../state/patientCare/actions';
import { DISEASE_TYPE_MAP, PATIENT_FILTER_TYPE, PATIENT_TYPE_MAP } from '../../state/patientCare/careEnums';
import type { ListedPatients } from '../../state/patientCare/sceneParams';
import { type FilterKind, type PatientGroup, TOTAL, UNTAGGED } from './patientGroups';

/** The type and the disease group that are chosen; without one, all. */
interface Chosen {
  patientType?: PatientGroup;
  disease?: PatientGroup;
}

export interface FilteredPatients extends ListedPatients {
  /** Who of the patients is counted; by default all are. */
  counted?: PatientCountQuery;
}

const groupQuery = ({ id }: PatientGroup): PatientFilter => (id === UNTAGGED ? { unTagged: true } : { tId: id });

/**
 * Narrows the doctor's patients by type and disease group. After the first choice the other panel is counted again, and
 * offers only what lies inside that choice. Once both are made, the next choice starts afresh.
 */
export function usePatientFilter({ getPatientRequest, extraPayload, counted }: FilteredPatients) {
  const dispatch = useDispatch();
  const [selectedType, setSelectedType] = useState<FilterKind>();
  const [chosen, setChosen] = useState<Chosen>({});

  const ask = ({ patientType, disease }: Chosen, skip?: 0) => {
    const filter = { ...(patientType && { patientType: patientType.id }), ...(disease && groupQuery(disease)) };
    dispatch(getMyPatients({ skip, take: LONG_TAKE, ...extraPayload, ...filter }, getPatientRequest));
  };

  const countTags = (type?: PatientGroup) =>
    void dispatch(countMyPatientsByTags({ ...counted, ...(type && { patientType: type.id }) }));
  const countTypes = (group?: PatientGroup) =>
    void dispatch(countMyPatientsByTypes({ ...counted, filterInPlanPts: true, ...(group && groupQuery(group)) }));

  const chooseType = (patientType: PatientGroup | undefined, startsAfresh: boolean): Chosen => {
    analytics.onWrapperAttrEvent('tap_patient_type', patientType?.id ?? PATIENT_TYPE_MAP.Total.zh);
    const disease = startsAfresh ? undefined : chosen.disease;
    if (!patientType || !disease) countTags(patientType);
    return { patientType, disease };
  };
  const chooseDisease = (disease: PatientGroup | undefined, startsAfresh: boolean): Chosen => {
    if (startsAfresh) {
      analytics.onWrapperAttrEvent('tap_patient_disease', disease?.name?.zh ?? DISEASE_TYPE_MAP.Total.zh);
    }
    const patientType = startsAfresh ? undefined : chosen.patientType;
    if (!patientType || !disease) countTypes(disease);
    return { patientType, disease };
  };

  return {
    ...chosen,
    /** The panel that is open. */
    selectedType,
    fetchData: () => ask(chosen, 0),
    fetchMore: () => ask(chosen),
    /**
     * To be called once all patients have been counted again. If only one choice is made, this counts the patients
     * inside it for the other panel.
     */
    countInside() {
      const { patientType, disease } = chosen;
      if (patientType && !disease) countTags(patientType);
      if (disease && !patientType) countTypes(disease);
    },
    /** Opens a panel, or closes it when it is open. */
    setType(kind: FilterKind) {
      analytics.onWrapperAttrEvent('tap_patient_filter', kind);
      setSelectedType(kind === selectedType ? undefined : kind);
    },
    onClose: () => setSelectedType(undefined),
    onSelectItem(group: PatientGroup) {
      const startsAfresh = Boolean(chosen.patientType) === Boolean(chosen.disease);
      const choose = selectedType === PATIENT_FILTER_TYPE.PatientType ? chooseType : chooseDisease;
      const next = choose(group.id === TOTAL ? undefined : group, startsAfresh);
      setChosen(next);
      setSelectedType(undefined);
      ask(next, 0);
    },
  };
}
