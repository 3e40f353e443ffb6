import { getMsg } from './messagePreview';

jest.mock('../services/translations', () => ({ strings: (key: string) => key }));

test.each([
  [{ text: 'Hello' }, 'Hello'],
  [{ image: 'a.jpg', text: 'Hello' }, '[common.picture]'],
  [{ MessageType: 'Default' }, ''],
  [{ MessageType: 'SurveyRequest', SurveyTitle: { zh: '疼痛问卷', en: 'Pain survey' } }, '疼痛问卷'],
  [{ MessageType: 'SurveyRequest', SurveyTitle: { en: 'Pain survey' } }, '[chat.forms]'],
  [{ MessageType: 'SurveyResult', text: 'Done' }, 'Done'],
  [{ MessageType: 'PrescriptionPassVerify' }, '[prescription.electroPrescription]'],
  [{ MessageType: 'Course', text: 'Heart' }, '[common.link] Heart'],
  [{ MessageType: 'Course', image: 'a.jpg', text: 'Heart' }, '[common.link]'],
])('the preview of %j', (message, preview) => {
  expect(getMsg(message)).toBe(preview);
});
