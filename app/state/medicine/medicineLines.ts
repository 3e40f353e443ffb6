import { strings } from '../../services/translations';
import { getSpecification } from '../../utils/texts';
import { type NumberRule, readTyped } from '../../utils/typedNumber';
import { DOSAGE_UNIT_WORDS, TOTAL_UNIT_WORDS } from './adviceWords';
import { FREQUENCY_TYPE, METHOD_TYPE } from './medicineConstants';
import type { Drug, MedicineLine } from './prescriptionRecords';

/** From what a doctor enters to the line that is prescribed, and from the line to what people read. */

/** From 0.0625 mg to 50000 IU. */
export const DOSE: NumberRule = { decimals: 4, least: 0.0001, most: 999_999 };
/** Days and boxes. */
export const COUNT: NumberRule = { least: 1, most: 999 };

/** The unit in which a dose of the drug is asked for, shown and prescribed. */
export const doseUnitOf = ({ DosageUnit }: Drug) => DosageUnit || DOSAGE_UNIT_WORDS.Tablet;

/** How a drug is to be taken, as the form holds it: the numbers are what was typed. */
type Instructions = Pick<MedicineLine, 'Method' | 'Frequency' | 'TakeTime' | 'DosageUnit' | 'TotalUnit'> &
  Record<'Dosage' | 'Days' | 'Total', string>;

const drugOf = (drug: Drug) => ({
  DrugId: drug.kqvId,
  MedicineName: drug.MedicineName,
  Specification: getSpecification(drug),
});

/** The line that is prescribed, once all is filled in. */
export function lineOf(drug: Drug, { TakeTime, ...instructions }: Instructions): MedicineLine | undefined {
  const { Method, Frequency } = instructions;
  const Dosage = readTyped(instructions.Dosage, DOSE);
  const Days = readTyped(instructions.Days, COUNT);
  const Total = readTyped(instructions.Total, COUNT);
  if (!Method || !Frequency || !Dosage || !Days || !Total) return undefined;
  return {
    ...drugOf(drug),
    ...instructions,
    Dosage: String(Dosage),
    Days: String(Days),
    Total: String(Total),
    ...(TakeTime && { TakeTime }),
  };
}

/** Has a form of its own: its use is fixed. */
export const isStimulator = ({ MedicineName }: Drug) => Boolean(MedicineName?.zh?.includes('低频电刺激仪'));
export const STIMULATOR_USE = { Method: '外用', Frequency: '按需' };
export const stimulatorLine = (drug: Drug, Total: string, TotalUnit: string) => ({
  ...drugOf(drug),
  ...STIMULATOR_USE,
  Total,
  TotalUnit,
  Dosage: drug.Dosage,
  DosageUnit: drug.DosageUnit,
});

const TAKE_TIMES: Record<string, () => string> = {
  BeforeMeal: () => strings('prescription.timing_before_meal'),
  AfterMeal: () => strings('prescription.timing_after_meal'),
  DuringMeal: () => strings('prescription.timing_during_meal'),
  EmptyStomach: () => strings('prescription.timing_empty_stomach'),
  BeforeSleep: () => strings('prescription.timing_before_sleep'),
};

/** Prescriptions hold keys, medication advice the words themselves. What is no key stays as it is. */
const wordOf = (words: Record<string, string>, value = '') => (Object.hasOwn(words, value) ? words[value] : value);
export const methodOf = ({ Method }: Pick<MedicineLine, 'Method'>) => wordOf(METHOD_TYPE, Method);
export const frequencyOf = ({ Frequency }: Pick<MedicineLine, 'Frequency'>) => wordOf(FREQUENCY_TYPE, Frequency);
const takeTimeOf = ({ TakeTime = '' }: MedicineLine) =>
  Object.hasOwn(TAKE_TIMES, TakeTime) ? TAKE_TIMES[TakeTime]() : TakeTime;

export const useOf = ({ Method = '', Frequency = '', Dosage = '', DosageUnit = '' }: MedicineLine) =>
  `${Method}：${Frequency}, 一次${Dosage}${DosageUnit}`;
export const quantityOf = ({ Total = '', TotalUnit }: MedicineLine) =>
  `x${Total} ${TotalUnit || strings('prescription.total_unit')}`;

/** The line as patients and the pharmacy read it. */
export function inWords(line: MedicineLine): MedicineLine {
  const words = {
    Method: methodOf(line),
    Frequency: frequencyOf(line),
    TakeTime: takeTimeOf(line),
    DosageUnit: wordOf(DOSAGE_UNIT_WORDS, line.DosageUnit),
    TotalUnit: wordOf(TOTAL_UNIT_WORDS, line.TotalUnit),
  };
  return { ...line, ...Object.fromEntries(Object.entries(words).filter(([, word]) => word)) };
}
