/*
 * Searches for disease tags and hands the tapped one to the `actionHandler` that the opening scene
 * supplied. The handler's answer decides what follows: for a prescription the scene closes
 * whatever comes back, for other callers a result of `false` leaves the list open and anything
 * else shows a toast and returns to the patient. Tags that are already in `tags` appear greyed and
 * can't be pressed.
 */
import { useCallback } from 'react';
import { SearchList } from '../../components/Search/SearchList';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { DiseaseTag } from '../../state/patientCare/patientRecords';
import type { AddDiseaseListParams } from '../../state/patientCare/sceneParams';
import { common } from '../../theme/images/frame';
import { styleVariable } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { useSending } from '../../utils/useSending';
import { DiseaseRow } from './DiseaseRow';

/**
 * A shared constant, because a new `[]` on each render would change a dependency of `renderItem`
 * every time.
 */
const NONE: DiseaseTag[] = [];
const resultsOf = { type: 'Icd' };
const codedResultsOf = { type: 'Icd', enableDiagnosisCode: true };

/** Looks for a disease and adds it to those of a patient, or to the diagnoses of a prescription. */
export default function AddDiseaseList({
  tags = NONE,
  actionHandler,
  fromPrescription = false,
  enableDiagnosisCode = false,
  placeholderText = strings('patient.search_disease'),
}: AddDiseaseListParams) {
  const language = useLanguage();
  const scene = useScene();
  const [add] = useSending(async (disease: DiseaseTag) => {
    // One visit adds one disease.
    if (!scene.isShown()) return;
    // Only a literal `false` counts as a failure, so a handler that resolves to nothing is taken
    // to have saved.
    const isSaved = (await actionHandler(disease)) !== false;
    if (fromPrescription) return scene.close();
    if (!isSaved) return;
    showRootToast(strings('patient.save_success'));
    scene.returnTo('patientDetail');
  });

  const renderItem = useCallback(
    ({ item }: { item: DiseaseTag }) => {
      // Compared by `TagId` and not by object, so a search result matches an equal tag that came
      // from elsewhere.
      const isAdded = tags.some(({ TagId }) => TagId === item.TagId);
      return (
        <DiseaseRow
          testID={`add_${item.TagId}`}
          name={inEitherLanguage(item.TagName, language)}
          action={strings('common.add')}
          icon={common.add_more}
          iconColor={isAdded ? styleVariable('$disabledFontDarkFont4') : undefined}
          disabled={isAdded}
          onPress={() => void add(item)}
        />
      );
    },
    [add, language, tags],
  );

  return (
    <SearchList
      requestApi={api.search}
      params={enableDiagnosisCode ? codedResultsOf : resultsOf}
      resultKey="Tags"
      placeholderText={placeholderText}
      renderItem={renderItem}
    />
  );
}
