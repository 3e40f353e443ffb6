// Re-exported, a file runs when one of its groups is first used. One object of all groups would run them all at once.
export { chat } from './chat';
export { circle, contact, empty, feed, group, notification, opportunity, tag, visitor } from './feeds';
export { arrow, common, nav, tab } from './frame';
export { academy, learn, meetup, residencyBase, subscribe, uptodate, video } from './learning';
export { login } from './login';
export { invite, kol, my, point, profile } from './member';
export { chronicPain, medicine, patientCare, prescription, rx, survey } from './practice';
export { medicalEnglish, word } from './words';
