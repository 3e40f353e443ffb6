import type { FoundMember } from '../../app/state/connection/memberSummary';
import { Refusal } from '../handlers';
import { departments, type Department, positions, type Position } from '../people/departments';

interface StagedPerson extends FoundMember {
  /** What an official list calls the work of the person. */
  classification?: string;
}

const china = { Country: { en: 'China', zh: '中国' }, City: { en: 'Hangzhou', zh: '杭州' } };
const america = {
  Country: { en: 'USA', zh: '美国' },
  State: { en: 'Vermont', zh: '佛蒙特州' },
  City: { en: 'Burlington', zh: '伯灵顿' },
};

const staged = (
  Id: string,
  en: string,
  zh: string,
  position: Position,
  department: Department,
  hospital: [en: string, zh: string],
  more: Partial<StagedPerson> = china,
): StagedPerson => ({
  Id,
  UserId: Id,
  Type: 'Staged',
  DisplayName: { en, zh },
  UserType: 'Physician',
  Position: positions[position],
  Department: { Name: departments[department] },
  Affiliation: { Name: { en: hospital[0], zh: hospital[1] } },
  ...more,
});

/** Known from publications and programmes, but not members yet: they can be invited. */
export const stagedPeople: StagedPerson[] = [
  staged('staged-mei-xiaolin', 'Mei Xiaolin', '梅晓琳', 'attending', 'pain', ['Three Bridges Hospital', '三桥医院']),
  staged('staged-kong-yichen', 'Kong Yichen', '孔亦辰', 'resident', 'anesthesia', [
    'Three Bridges Hospital',
    '三桥医院',
  ]),
  staged('staged-zhang-muyun', 'Zhang Muyun', '张暮云', 'associate', 'neurology', ['West Garden Hospital', '西园医院']),
  staged(
    'staged-oliver-grant',
    'Oliver Grant',
    '奥利弗·格兰特',
    'attending',
    'pain',
    ['Fern Valley Clinic', '蕨谷诊所'],
    { ...america, classification: 'Interventional Pain Medicine Physician' },
  ),
  staged(
    'staged-ines-duarte',
    'Ines Duarte',
    '伊内丝·杜阿尔特',
    'chief',
    'rehabilitation',
    ['Fern Valley Clinic', '蕨谷诊所'],
    america,
  ),
];

export function theStagedPerson(id: string) {
  const person = stagedPeople.find(({ Id }) => Id === id);
  if (!person) throw new Refusal('This person is not known any more.', '该用户信息已不存在。');
  return person;
}
