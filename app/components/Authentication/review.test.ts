import { getVerifyReasonText, reviewStatus } from './review';

const listed = { DeclineReason: { DisplayText: { en: 'Blurred', zh: '照片模糊' } }, Note: 'internal' };
const other = { DeclineReason: { DisplayText: { en: 'Other', zh: '其他' } }, Note: 'The seal is missing' };

test.each([
  ['a listed reason in the language of the member', listed, 'zh', '照片模糊'],
  ['its note in place of "other"', other, 'zh', 'The seal is missing'],
  ['nothing without a reason', {}, 'en', ''],
] as const)('a declined review tells %s', (_name, reason, language, text) => {
  expect(getVerifyReasonText(reason, language)).toBe(text);
});

test('a review with a reason counts as declined, whatever the profile still says', () => {
  expect(reviewStatus('PendingVerify', listed)).toBe('Failed');
  expect(reviewStatus('PendingVerify', {})).toBe('PendingVerify');
});
