/*
 * Connects the sample people with friendships, requests and one block, mostly seen from 'lin-yue'.
 * The accounts of samplePeople must exist beforehand, as ids without an account get no
 * friendships.
 */
import { DAY } from '../../app/utils/timeSpans';
import { accounts, hashPassword } from '../accounts/accounts';
import { addSamplePerson, SAMPLE_ACCOUNT } from '../accounts/sampleAccounts';
import { chances } from '../pictures/brush';
import { type Person, samplePeople } from './samplePeople';
import { addBlock, askToBeFriends, befriend } from './relations';

/** Who wants to be friends with the first member, whom that member has asked, and who is not wanted any more. */
const WAITING = ['tang-xiaoyu', 'xu-jiahe', 'he-zhiyuan', 'michael-tran', 'emily-sato', 'omar-haddad'];
const ASKED = ['wei-dong', 'nina-petrova'];
const BLOCKED = 'victor-hale';
/**
 * Kept out of the friendships and given no request, so 'lin-yue' has people to ask.
 */
const STRANGERS = ['cao-ming', 'aaron-feld', 'samuel-brooks', 'hannah-reyes', 'james-whitlock', 'grace-lin'];

/** For whom hardly any line is long enough. */
const longNamed: Person = [
  'maximiliana',
  'Maximiliana Theodora Wolfeschlegelstein-Featherstonehaugh',
  '马克西米利安娜·西奥多拉·沃尔夫施莱格尔施泰因-费瑟斯通豪',
  'Female',
  'professor',
  'rehabilitation',
  'alder-point',
];
const longInstitution = {
  en: 'The Combined Teaching Hospitals of the Upper and the Lower River Valley and Their Surrounding Islands',
  zh: '上游与下游河谷及其周边诸岛联合教学医院暨康复医学与疼痛研究中心',
};

export function addSampleFriends() {
  // The length of the list is the first index after its last person.
  const { about } = addSamplePerson(longNamed, samplePeople.length, hashPassword(SAMPLE_ACCOUNT.password));
  accounts.change(longNamed[0], { about: { ...about, Affiliation: { Name: longInstitution } } });
  befriend('lin-yue', longNamed[0]);

  const ids = samplePeople.map(([id]) => id).filter((id) => accounts.get(id));
  const now = Date.now();
  const apart = new Set([...WAITING, ...ASKED, ...STRANGERS, BLOCKED]);
  for (const [place, id] of ids.entries()) {
    const chance = chances(`${id} friends`);
    // Looking only at later ids visits a pair once.
    for (const other of ids.slice(place + 1)) {
      // This works because 'lin-yue' comes first in samplePeople: no earlier person can befriend
      // that member by chance.
      const areFriends = id === 'lin-yue' ? !apart.has(other) : chance() < 0.2;
      if (areFriends) befriend(id, other, now - Math.round(chance() * 700) * DAY);
    }
  }
  // The first asked one day ago and the sixth six days ago, so the list shows them in this order.
  WAITING.forEach((id, place) => askToBeFriends(id, 'lin-yue', now - (place + 1) * DAY));
  for (const id of ASKED) askToBeFriends('lin-yue', id, now - 3 * DAY);
  addBlock('lin-yue', BLOCKED);
}
