/*
 * Searches for a drug and opens the instruction page that fits the pick, one for stimulators and
 * one for other drugs, passing `actionHandler` along so that the later page can report the result.
 */
import { useCallback } from 'react';
import { DrugSearch } from '../../components/Prescription/DrugSearch';
import { openScene } from '../../navigations/navigation';
import { isStimulator } from '../../state/medicine/medicineLines';
import type { Drug } from '../../state/medicine/prescriptionRecords';
import type { SearchDrugParams } from '../../state/medicine/sceneParams';

export default function SearchDrug({ actionHandler, tags }: SearchDrugParams) {
  const pick = useCallback(
    (drug: Drug) =>
      openScene(isStimulator(drug) ? 'nerivioInstruction' : 'drugInstructionAdvice', { drug, actionHandler }),
    [actionHandler],
  );
  return <DrugSearch tags={tags} onPick={pick} />;
}
