/*
 * Collects how a drug is to be taken and hands the result to `InstructionPage` as a line. All
 * answers sit in one `entered` object of strings, and `open` names the one picker that is showing.
 * Pressing a row sets `open`; the matching picker writes its choice through `change`, and the next
 * render builds the line anew with `lineOf`. Days are typed in directly and need no picker.
 */
import { useState } from 'react';
import { InstructionPage } from '../../components/Prescription/InstructionPage';
import {
  InstructionGroup,
  InstructionInputRow,
  InstructionSelectRow,
} from '../../components/Prescription/InstructionRows';
import { NumberUnitPicker } from '../../components/Prescription/NumberUnitPicker';
import { OptionListModal } from '../../components/Prescription/OptionListModal';
import { strings } from '../../services/translations';
import {
  ADVICE_FREQUENCY_WORDS,
  ADVICE_METHOD_WORDS,
  ADVICE_TAKE_TIME_WORDS,
  DOSAGE_UNIT_WORDS,
  TOTAL_UNIT_WORDS,
} from '../../state/medicine/adviceWords';
import { COUNT, lineOf } from '../../state/medicine/medicineLines';
import type { DrugInstructionParams } from '../../state/medicine/sceneParams';

/**
 * The method starts with the first word of its list; the other answers start empty. The keys also
 * define `Field`, so a new answer has to be added here first.
 */
const start = {
  Method: ADVICE_METHOD_WORDS[0],
  Frequency: '',
  TakeTime: '',
  Dosage: '',
  DosageUnit: '',
  Days: '',
  Total: '',
  TotalUnit: '',
};
type Field = keyof typeof start;

/**
 * Shows nothing until both halves are chosen: `2` and `粒` give `2 粒`, but `2` alone gives an empty
 * text.
 */
const numberAndUnit = (number: string, unit: string) => (number && unit ? `${number} ${unit}` : '');

/** How the drug of a medication advice is to be taken, in the words that the pharmacy reads. */
export default function DrugInstruction({ drug, actionHandler }: DrugInstructionParams) {
  const [entered, setEntered] = useState(start);
  // One value for all pickers means that two can never be open together. The wheels go by their
  // number field: `Dosage` opens the dose and `Total` the quantity.
  const [open, setOpen] = useState<Field>();
  // Works on the latest state and not on that of the render. A wheel can report number and unit
  // one right after the other, and the second change would otherwise undo the first.
  const change = (field: Field, value: string) => setEntered((held) => ({ ...held, [field]: value }));
  const hide = () => setOpen(undefined);

  // Returns the row and its picker apart, because the rows belong inside a group while the pickers
  // are placed after the groups.
  const words = (field: Field, title: string, list: readonly string[]) => ({
    row: <InstructionSelectRow title={title} text={entered[field]} onPress={() => setOpen(field)} />,
    picker: (
      <OptionListModal
        visible={open === field}
        title={title}
        list={list}
        onHide={hide}
        onSelect={(word) => {
          hide();
          change(field, word);
        }}
      />
    ),
  });
  // Number and unit are two fields of `entered`, so changing one leaves the other: a dose of `2 粒`
  // with only the unit turned to `喷` becomes `2 喷`.
  const wheel = (number: Field, unit: Field, title: string, units: Record<string, string>) => (
    <NumberUnitPicker
      visible={open === number}
      title={title}
      units={Object.values(units)}
      selectedNumber={entered[number]}
      selectedUnit={entered[unit]}
      onHide={hide}
      onSelectNumber={(value) => change(number, value)}
      onSelectUnit={(value) => change(unit, value)}
    />
  );
  const method = words('Method', strings('prescription.method'), ADVICE_METHOD_WORDS);
  const frequency = words('Frequency', strings('prescription.frequency'), ADVICE_FREQUENCY_WORDS);
  const takeTime = words('TakeTime', strings('prescription.timing'), ADVICE_TAKE_TIME_WORDS);

  return (
    <InstructionPage drug={drug} actionHandler={actionHandler} line={lineOf(drug, entered)}>
      <InstructionGroup>
        {method.row}
        {frequency.row}
        {takeTime.row}
        <InstructionSelectRow
          isLast
          title={strings('prescription.dose')}
          text={numberAndUnit(entered.Dosage, entered.DosageUnit)}
          onPress={() => setOpen('Dosage')}
        />
      </InstructionGroup>
      <InstructionGroup>
        <InstructionInputRow
          title={strings('prescription.days')}
          unit="天"
          rule={COUNT}
          value={entered.Days}
          onChangeText={(text) => change('Days', text)}
        />
        <InstructionSelectRow
          isLast
          title={strings('prescription.quantity')}
          text={numberAndUnit(entered.Total, entered.TotalUnit)}
          onPress={() => setOpen('Total')}
        />
      </InstructionGroup>
      {method.picker}
      {frequency.picker}
      {takeTime.picker}
      {wheel('Dosage', 'DosageUnit', strings('prescription.select_dosage'), DOSAGE_UNIT_WORDS)}
      {wheel('Total', 'TotalUnit', strings('prescription.select_quantity'), TOTAL_UNIT_WORDS)}
    </InstructionPage>
  );
}
