import { formatPhoneNumber, nationalNumber } from './phoneNumbers';

test('phone numbers are shown in groups', () => {
  const shown = ['13800138000', '13800138', '1380013', '138', '', '+14155550100'].map(formatPhoneNumber);
  expect(shown).toEqual(['138 0013 8000', '138 0013 8', '138 0013', '138', '', '+14155550100']);
});

test.each([
  ['+86 138-0013-8000', '13800138000'],
  ['(0086) 13800138000', '13800138000'],
  ['\u202d１３８00138000\u202c', '13800138000'],
  ['+1 415 555 0100', '+14155550100'],
  ['+86 10 8888 0000', '+861088880000'],
  ['138001380001', '138001380001'],
])('%s pasted as a phone number becomes no other one', (pasted, phone) => expect(nationalNumber(pasted)).toBe(phone));
