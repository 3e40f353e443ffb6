import { strings } from '../../services/translations';
import { getSpecification } from '../../utils/texts';
import { DOSAGE_UNIT_WORDS, TOTAL_UNIT_WORDS } from './adviceWords';
import { FREQUENCY_TYPE, METHOD_TYPE } from './medicineConstants';
import type { Drug, MedicineLine } from './prescriptionRecords';

/** From what a doctor enters to the line that is prescribed, and from the line to what people read. */

interface NumberField {
  /** The most digits before the point and after it. */
  digits: number;
  decimals: number;
  least: number;
}
/** From 0.125 g to 1000 mg. */
export const DOSE_FIELD: NumberField = { digits: 4, decimals: 3, least: 0 };
/** Days and boxes. */
export const COUNT_FIELD: NumberField = { digits: 3, decimals: 0, least: 1 };

/** What a number field holds once `text` stands in it; `held` is what it held before. */
export function typedNumber(text: string, held: string, { digits, decimals, least }: NumberField) {
  const number = (decimals ? /^(0|[1-9]\d*)(?:\.(\d*))?$/ : /^(0|[1-9]\d*)$/).exec(text);
  if (number) {
    const [, whole, fraction = ''] = number;
    if (whole.length > digits || fraction.length > decimals) return held;
    return Number(text) < least ? String(least) : text;
  }
  if (decimals && text === '.') return '0.';
  return /^0[1-9]$/.test(text) ? text[1] : '';
}

/** The unit in which a dose of the drug is asked for, shown and prescribed. */
export const doseUnitOf = ({ DosageUnit }: Drug) => DosageUnit || DOSAGE_UNIT_WORDS.Tablet;

/** How a drug is to be taken, as the form holds it. */
export type Instructions = Pick<MedicineLine, 'Method' | 'Frequency' | 'TakeTime' | 'DosageUnit' | 'TotalUnit'> &
  Record<'Dosage' | 'Days' | 'Total', string>;

/** A dose of nothing is none. */
export const isComplete = ({ Method, Frequency, Dosage, Days, Total }: Instructions) =>
  Boolean(Method && Frequency && Number(Dosage) > 0 && Days && Total);

export function lineOf(drug: Drug, { TakeTime, Dosage, ...instructions }: Partial<Instructions>): MedicineLine {
  const { kqvId, MedicineName } = drug;
  return {
    DrugId: kqvId,
    MedicineName,
    Specification: getSpecification(drug),
    ...instructions,
    // "5." is 5.
    Dosage: Dosage?.replace(/\.$/, ''),
    ...(TakeTime && { TakeTime }),
  };
}

/** Has a form of its own: its use is fixed. */
export const isStimulator = ({ MedicineName }: Drug) => Boolean(MedicineName?.zh?.includes('低频电刺激仪'));
export const STIMULATOR_USE = { Method: '外用', Frequency: '按需' };
export const stimulatorLine = (drug: Drug, Total: string, TotalUnit: string) => ({
  ...lineOf(drug, { ...STIMULATOR_USE, Total, TotalUnit }),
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
export const takeTimeOf = ({ TakeTime = '' }: MedicineLine) =>
  Object.hasOwn(TAKE_TIMES, TakeTime) ? TAKE_TIMES[TakeTime]() : TakeTime;

export const useOf = (line: MedicineLine) =>
  `${methodOf(line)}：${frequencyOf(line)}, 一次${line.Dosage ?? ''}${line.DosageUnit ?? ''}`;
export const quantityOf = ({ Total = '', TotalUnit }: MedicineLine) =>
  `x${Total} ${TotalUnit || strings('prescription.total_unit')}`;

/** The line of a medication advice, which the pharmacy reads as it stands. */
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
