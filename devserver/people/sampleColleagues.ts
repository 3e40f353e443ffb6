/*
 * Sets up one customer hospital and the accounts of its staff. The table lists people by
 * department; addSampleColleagues first stores the institution, then flattens the table into one
 * sequence, creates a person per row and finally adds the role in the group and the place in the
 * department. The order of the rows matters, since the position in that sequence decides the place
 * number that a person is created with.
 */
import { ColleaguesType } from '../../app/state/colleagues/colleague';
import { accounts, hashPassword } from '../accounts/accounts';
import { addSamplePerson, SAMPLE_ACCOUNT } from '../accounts/sampleAccounts';
import { institutions } from '../groups/institutions';
import { type Department, fieldEntries, type Position } from './departments';

/** A hospital that is a customer: its people see one another as colleagues, by department. */
const CUSTOMER = 'yunting';
/** The phone number of the first colleague ends in 101, those of the others follow. */
const FIRST_PLACE = 100;

/**
 * The field in the last element is an index into fieldEntries of the row's department. Without a
 * role the person becomes a Regular member of the group.
 */
type Row = [
  en: string,
  zh: string,
  gender: 'Female' | 'Male',
  position: Position,
  more?: { role?: ColleaguesType; field?: number; isHead?: boolean },
];

const admin = { role: ColleaguesType.Admin };
const guest = { role: ColleaguesType.ExternalPhysician };
/**
 * Both parts are needed: the role counts within the group, while isHead marks the department
 * entry.
 */
const head = { role: ColleaguesType.DepartmentHead, isHead: true };
/**
 * Sets no role, so even the head of a field stays a Regular member of the group.
 */
const within = (field: number, isHead = false) => ({ field, isHead });

/**
 * The keys also become the department list of the institution, in this order. A row put in the
 * middle shifts the place numbers of the rows after it.
 */
const staff: Partial<Record<Department, Row[]>> = {
  office: [
    ['Yu Shan', '于珊', 'Female', 'manager', admin],
    ['Mao Yu', '毛宇', 'Male', 'manager'],
  ],
  pain: [
    ['Ji Ran', '季然', 'Female', 'chief', head],
    ['Yan Mo', '严默', 'Male', 'associate', within(0, true)],
    ['Shi Qing', '石青', 'Female', 'attending', within(0)],
    ['Kang Ning', '康宁', 'Male', 'attending', within(1)],
    ['Tao Ran', '陶然', 'Female', 'resident', within(1)],
    ['Wan Li', '万里', 'Male', 'associate', within(2)],
    ['Duan Hong', '段虹', 'Female', 'attending', within(3)],
    ['Lei Ming', '雷鸣', 'Male', 'resident', within(4)],
    ['Gong Xi', '龚曦', 'Female', 'nurse'],
  ],
  cardiology: [
    ['Hao Yuan', '郝远', 'Male', 'chief', head],
    ['Bo Wen', '柏文', 'Male', 'associate', within(0)],
    ['Mu Qing', '穆晴', 'Female', 'attending', within(0)],
    ['Zhuang Yan', '庄严', 'Male', 'attending', within(1)],
    ['Xi Yue', '奚悦', 'Female', 'resident', within(1)],
    ['Lu Yao', '路遥', 'Male', 'professor', guest],
  ],
  anesthesia: [
    ['Ning Jing', '宁静', 'Female', 'chief', head],
    ['Che Xing', '车星', 'Male', 'attending', within(0)],
    ['Qu Zhi', '曲志', 'Male', 'attending', within(0)],
    ['Ling Bo', '凌波', 'Female', 'attending', within(1)],
    ['Huo Ran', '霍然', 'Male', 'resident'],
  ],
  emergency: [
    ['Ji Xing', '吉星', 'Male', 'associate', head],
    ['An Xin', '安心', 'Female', 'attending'],
    ['Shang Jin', '尚进', 'Male', 'attending'],
    ['Mei Ting', '梅婷', 'Female', 'resident'],
    ['Xiang Yang', '向阳', 'Male', 'resident'],
    ['Wen Nuan', '温暖', 'Female', 'nurse'],
  ],
  geriatrics: [
    ['Chang Le', '常乐', 'Male', 'chief'],
    ['Bai He', '白荷', 'Female', 'attending'],
    ['Shu Chang', '舒畅', 'Female', 'attending'],
    ['Cheng Xin', '程昕', 'Male', 'professor', guest],
  ],
  pharmacy: [
    ['Gan Tang', '甘棠', 'Female', 'pharmacist'],
    ['Fang Ji', '方济', 'Male', 'pharmacist'],
    ['Su Ye', '苏叶', 'Female', 'pharmacist'],
  ],
};

export function addSampleColleagues() {
  const Name = { en: 'Yunting Hospital', zh: '云汀医院' };
  const place = { Country: { en: 'China', zh: '中国' }, City: { en: 'Shanghai', zh: '上海' } };
  // The summary also supplies the logo in the accounts below, so the institution and its people
  // show the same one.
  const summary = { Id: CUSTOMER, Name, LogoFilename: `${CUSTOMER}-waves.png`, LogoVersion: '1', ...place };
  institutions.put(CUSTOMER, {
    summary,
    BusinessType: 'Hospital',
    Description: { en: 'A hospital on a small island, with a ferry of its own.', zh: '小岛上的医院，有自己的渡船。' },
    moderators: ['yu-shan'],
    facts: { Classification: 'Customer' },
    // Nobody works in the last one yet.
    departments: [...(Object.keys(staff) as Department[]), 'sleep'],
  });

  // Hashed once and shared by the rows, as they have the same password.
  const passwordHash = hashPassword(SAMPLE_ACCOUNT.password);
  // The flat list lets the index run on across departments: the two office rows get places 100 and
  // 101, and the first pain row gets 102.
  const rows = (Object.entries(staff) as [Department, Row[]][]).flatMap(([department, people]) =>
    people.map((row) => ({ department, row })),
  );
  rows.forEach(({ department, row: [en, zh, gender, position, more = {}] }, index) => {
    // 'Yu Shan' becomes 'yu-shan', the id that the moderators above refer to. Only the first space
    // is replaced, so names here have two words, and two people with the same English name would
    // get the same id.
    const id = en.toLowerCase().replace(' ', '-');
    const { profile, about } = addSamplePerson(
      [id, en, zh, gender, position, department, CUSTOMER],
      FIRST_PLACE + index,
      passwordHash,
    );
    // The comparison with undefined matters because 0 is a valid index: within(0) means the first
    // field of the department.
    const field = more.field === undefined ? undefined : fieldEntries(department)[more.field];
    // A person heads either the field or the whole department. within(0, true) gives
    // DepartmentHead false on Department and true on SubDepartment, while head, without a field,
    // gives true on Department and no SubDepartment.
    const isHead = Boolean(more.isHead);
    // The spreads keep what addSamplePerson filled in. DisableAffiliationEdit is false for
    // external physicians alone, and true also for rows without a role.
    accounts.change(id, {
      profile: {
        ...profile,
        UserContext: {
          ...profile.UserContext,
          CurrentGroupClassification: 'Customer',
          CurrentGroupId: CUSTOMER,
          CurrentGroupName: Name.en,
          CurrentGroupLogoFilename: summary.LogoFilename,
          CurrentGroupLogoVersion: summary.LogoVersion,
          MemberRoleInGroup: more.role ?? ColleaguesType.Regular,
          DisableAffiliationEdit: more.role !== ColleaguesType.ExternalPhysician,
        },
      },
      about: {
        ...about,
        Department: { ...about?.Department, DepartmentHead: isHead && !field },
        ...(field && { SubDepartment: { ...field, DepartmentHead: isHead } }),
      },
    });
  });
}
