import { common } from './en/common';
import { tab } from './en/tab';
import { academy } from './en/academy';
import { feeds } from './en/feeds';
import { login } from './en/login';
import { register } from './en/register';
import { userInfo } from './en/userInfo';
import { onboard } from './en/onboard';
import { chat } from './en/chat';
import { survey } from './en/survey';
import { notice } from './en/notice';
import { profile } from './en/profile';
import { contact } from './en/contact';
import { colleagues } from './en/colleagues';
import { me } from './en/me';
import { settings } from './en/settings';
import { control } from './en/control';
import { group } from './en/group';
import { message } from './en/message';
import { upd } from './en/upd';
import { invite } from './en/invite';
import { point } from './en/point';
import { opportunity } from './en/opportunity';
import { residencyBases } from './en/residencyBases';
import { study } from './en/study';
import { meetup } from './en/meetup';
import { medWord } from './en/medWord';
import { circle } from './en/circle';
import { patient } from './en/patient';
import { medicine } from './en/medicine';
import { chronicPain } from './en/chronicPain';
import { prescription } from './en/prescription';
import { report } from './en/report';

export const en = {
  id: 'English',
  common,
  tab,
  academy,
  feeds,
  login,
  register,
  userInfo,
  onboard,
  chat,
  survey,
  notice,
  profile,
  contact,
  colleagues,
  me,
  settings,
  control,
  group,
  message,
  upd,
  invite,
  point,
  opportunity,
  residencyBases,
  study,
  meetup,
  medWord,
  circle,
  patient,
  medicine,
  chronicPain,
  prescription,
  report,
};
