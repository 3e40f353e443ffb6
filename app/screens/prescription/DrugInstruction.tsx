/*
 * Collects how a drug is to be taken and hands the result to the shared page as a prescription
 * line. All entries live in one object of texts; the action sheet, the list of frequencies and the
 * number fields each merge their own field into it. The line is built anew from that object on
 * each render, so the page has the current entries without a separate step.
 */
import { useState } from 'react';
import { ActionSheet } from '../../components/ActionSheet/ActionSheet';
import { InstructionPage } from '../../components/Prescription/InstructionPage';
import {
  InstructionGroup,
  InstructionInputRow,
  InstructionSelectRow,
} from '../../components/Prescription/InstructionRows';
import { OptionListModal } from '../../components/Prescription/OptionListModal';
import { strings } from '../../services/translations';
import { FREQUENCY_TYPE, METHOD_TYPE } from '../../state/medicine/medicineConstants';
import { COUNT, DOSE, doseUnitOf, frequencyOf, lineOf, methodOf } from '../../state/medicine/medicineLines';
import type { DrugInstructionParams } from '../../state/medicine/sceneParams';

/**
 * The method is chosen from the start, the rest is empty. Numbers are held as typed text, so a
 * field can be empty or half typed.
 */
const start = { Method: 'In', Frequency: '', Dosage: '', Days: '', Total: '' };

/** How a drug of a prescription is to be taken. */
export default function DrugInstruction({ drug, actionHandler }: DrugInstructionParams) {
  const [entered, setEntered] = useState(start);
  const [isChoosing, setChoosing] = useState(false);
  // Merges into the latest state rather than the one of this render, so two changes in a row do
  // not undo each other.
  const change = (fields: Partial<typeof start>) => setEntered((held) => ({ ...held, ...fields }));
  // Follows from the drug and cannot be edited, so it stays out of the state and joins the entries
  // when the line is built.
  const DosageUnit = doseUnitOf(drug);

  // Titles and callbacks are matched by position. Both come from `METHOD_TYPE`, whose values and
  // keys are listed in the same order, so the third title sets the third key.
  const chooseMethod = () =>
    ActionSheet.show({
      itemTitles: Object.values(METHOD_TYPE),
      selectionCallbacks: Object.keys(METHOD_TYPE).map((Method) => () => change({ Method })),
    });
  // Gives the props that tie a number row to its field. Days and total use the rule for counts;
  // the dosage passes its own.
  const number = (field: 'Dosage' | 'Days' | 'Total', rule = COUNT) => ({
    rule,
    value: entered[field],
    onChangeText: (text: string) => change({ [field]: text }),
  });

  return (
    <InstructionPage drug={drug} actionHandler={actionHandler} line={lineOf(drug, { ...entered, DosageUnit })}>
      <InstructionGroup>
        <InstructionSelectRow title={strings('prescription.method')} text={methodOf(entered)} onPress={chooseMethod} />
        <InstructionSelectRow
          title={strings('prescription.frequency')}
          text={frequencyOf(entered)}
          onPress={() => setChoosing(true)}
        />
        <InstructionInputRow
          isLast
          title={strings('prescription.dose')}
          unit={DosageUnit}
          {...number('Dosage', DOSE)}
        />
      </InstructionGroup>
      <InstructionGroup>
        <InstructionInputRow title={strings('prescription.days')} unit="天" {...number('Days')} />
        <InstructionInputRow isLast title={strings('prescription.quantity')} unit="盒" {...number('Total')} />
      </InstructionGroup>
      <OptionListModal
        visible={isChoosing}
        title={strings('prescription.frequency')}
        list={FREQUENCY_TYPE}
        onHide={() => setChoosing(false)}
        onSelect={(Frequency) => {
          setChoosing(false);
          change({ Frequency });
        }}
      />
    </InstructionPage>
  );
}
