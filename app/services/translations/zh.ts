import { common } from './zh/common';
import { tab } from './zh/tab';
import { academy } from './zh/academy';
import { feeds } from './zh/feeds';
import { login } from './zh/login';
import { register } from './zh/register';
import { userInfo } from './zh/userInfo';
import { onboard } from './zh/onboard';
import { chat } from './zh/chat';
import { survey } from './zh/survey';
import { notice } from './zh/notice';
import { profile } from './zh/profile';
import { contact } from './zh/contact';
import { colleagues } from './zh/colleagues';
import { me } from './zh/me';
import { settings } from './zh/settings';
import { control } from './zh/control';
import { group } from './zh/group';
import { message } from './zh/message';
import { upd } from './zh/upd';
import { invite } from './zh/invite';
import { point } from './zh/point';
import { opportunity } from './zh/opportunity';
import { residencyBases } from './zh/residencyBases';
import { study } from './zh/study';
import { meetup } from './zh/meetup';
import { medWord } from './zh/medWord';
import { circle } from './zh/circle';
import { patient } from './zh/patient';
import { medicine } from './zh/medicine';
import { chronicPain } from './zh/chronicPain';
import { prescription } from './zh/prescription';
import { report } from './zh/report';

export const zh = {
  id: '中文',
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
