import type { ImageRequireSource } from 'react-native';
import { chat } from './images/chat';
import { circle, contact, empty, feed, group, login, notification, opportunity, tag, visitor } from './images/feeds';
import { arrow, common, nav, tab } from './images/frame';
import type { TintedIcon } from './images/icon';
import { academy, learn, meetup, residencyBase, subscribe, uptodate, video } from './images/learning';
import { invite, kol, my, point, profile } from './images/member';
import { chronicPain, medicine, patientCare, prescription, rx, survey } from './images/practice';
import { medicalEnglish, word } from './images/words';

export type { TintedIcon };
export type Picture = ImageRequireSource | TintedIcon;

/**
 * The application's own pictures by group and key. Some keys have variants for the caller to choose from: `…_light` and
 * `…_dark`, a plain name beside `…_dark` or `dark_…`, and languages as `zh` and `en`.
 */
export const Images = {
  tab,
  login,
  empty,
  feed,
  nav,
  opportunity,
  contact,
  chat,
  academy,
  tag,
  video,
  learn,
  residencyBase,
  common,
  arrow,
  group,
  uptodate,
  meetup,
  visitor,
  my,
  profile,
  word,
  kol,
  notification,
  point,
  invite,
  subscribe,
  circle,
  medicalEnglish,
  patientCare,
  medicine,
  chronicPain,
  prescription,
  survey,
  rx,
} as const;
