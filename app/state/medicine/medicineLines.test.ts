import { lineOf } from './medicineLines';

const entered = { Method: 'In', Frequency: 'DayThree', Dosage: '1', Days: '1', Total: '1' };

test.each([
  { Dosage: '' },
  { Dosage: '0.0' },
  { Dosage: '1/2' },
  { Days: '' },
  { Days: '1.5' },
  { Total: '' },
  { Total: '0' },
  { Method: '' },
  { Frequency: '' },
])('nothing can be prescribed with %j', (fault) => {
  const drug = { kqvId: 'paracetamol' };
  expect(lineOf(drug, entered)).toMatchObject({ DrugId: 'paracetamol', ...entered });
  expect(lineOf(drug, { ...entered, ...fault })).toBeUndefined();
});
