/*
 * Shows the fixed use of a stimulation device and lets only the quantity be chosen. The method and
 * frequency come from `STIMULATOR_USE`, the session time and number of uses from the drug itself.
 * The picker sets number and unit, from which `stimulatorLine` builds the line for
 * `InstructionPage`.
 */
import { useState } from 'react';
import { InstructionPage } from '../../components/Prescription/InstructionPage';
import { InstructionGroup, InstructionSelectRow } from '../../components/Prescription/InstructionRows';
import { NumberUnitPicker } from '../../components/Prescription/NumberUnitPicker';
import { TOTAL_UNIT_WORDS } from '../../state/medicine/adviceWords';
import { STIMULATOR_USE, stimulatorLine } from '../../state/medicine/medicineLines';
import type { DrugInstructionParams } from '../../state/medicine/sceneParams';

/** The stimulation device of a medication advice: its use is fixed, only the quantity is chosen. */
export default function NerivioInstruction({ drug, actionHandler }: DrugInstructionParams) {
  const [number, setNumber] = useState('');
  // The unit starts as the box, so choosing a number is enough to make a line.
  const [unit, setUnit] = useState<string>(TOTAL_UNIT_WORDS.Box);
  const [isChoosing, setChoosing] = useState(false);
  // The defaults keep a missing value from being printed as the word `undefined` in the rows
  // below.
  const { Dosage = '', DosageUnit = '', Amount = '', AmountUnit = '' } = drug;
  // The page gets a copy of the drug without its `PackNumber`, while the line is built from the
  // whole drug. Until a number is chosen there is no line.
  return (
    <InstructionPage
      title="服药说明"
      drug={{ ...drug, PackNumber: undefined }}
      actionHandler={actionHandler}
      line={number ? stimulatorLine(drug, number, unit) : undefined}
    >
      <InstructionGroup>
        <InstructionSelectRow title="器械用法" text={STIMULATOR_USE.Method} />
        <InstructionSelectRow title="使用频率" text={STIMULATOR_USE.Frequency} />
        <InstructionSelectRow title="单次时间" text={`${Dosage}${DosageUnit}`} />
        <InstructionSelectRow title="可用次数" text={`${Amount}${AmountUnit}`} />
        <InstructionSelectRow
          isLast
          title="数量"
          text={number && `${number} ${unit}`}
          onPress={() => setChoosing(true)}
        />
      </InstructionGroup>
      <NumberUnitPicker
        visible={isChoosing}
        title="选择数量"
        units={Object.values(TOTAL_UNIT_WORDS)}
        selectedNumber={number}
        selectedUnit={unit}
        onHide={() => setChoosing(false)}
        onSelectNumber={setNumber}
        onSelectUnit={setUnit}
      />
    </InstructionPage>
  );
}
