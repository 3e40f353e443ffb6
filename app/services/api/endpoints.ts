import { academy } from './endpoints/academy';
import { accounts } from './endpoints/accounts';
import { chat } from './endpoints/chat';
import { connections } from './endpoints/connections';
import { consultations } from './endpoints/consultations';
import { feeds } from './endpoints/feeds';
import { groups } from './endpoints/groups';
import { learning } from './endpoints/learning';
import { medicalEnglish } from './endpoints/medicalEnglish';
import { medicines } from './endpoints/medicines';
import { notifications } from './endpoints/notifications';
import { opportunities } from './endpoints/opportunities';
import { patients } from './endpoints/patients';
import { points } from './endpoints/points';
import { profile } from './endpoints/profile';
import { search } from './endpoints/search';
import { storage } from './endpoints/storage';

/** Every operation of the server, by name. */
export const endpoints = {
  ...accounts,
  ...profile,
  ...feeds,
  ...search,
  ...chat,
  ...connections,
  ...notifications,
  ...academy,
  ...learning,
  ...medicalEnglish,
  ...groups,
  ...opportunities,
  ...patients,
  ...consultations,
  ...medicines,
  ...points,
  ...storage,
};
