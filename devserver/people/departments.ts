import type { NameByLanguage } from '../../app/services/translations/byLanguage';

/** The departments and positions that sample members have. */
export const departments = {
  pain: { en: 'Pain Medicine', zh: '疼痛科' },
  anesthesia: { en: 'Anesthesiology', zh: '麻醉科' },
  orthopedics: { en: 'Orthopedics', zh: '骨科' },
  neurology: { en: 'Neurology', zh: '神经内科' },
  cardiology: { en: 'Cardiology', zh: '心血管内科' },
  oncology: { en: 'Oncology', zh: '肿瘤科' },
  rehabilitation: { en: 'Rehabilitation Medicine', zh: '康复医学科' },
  pediatrics: { en: 'Pediatrics', zh: '儿科' },
  geriatrics: { en: 'Geriatrics', zh: '老年医学科' },
  emergency: { en: 'Emergency Medicine', zh: '急诊科' },
  general: { en: 'General Practice', zh: '全科医学科' },
  pharmacy: { en: 'Pharmacy', zh: '药学部' },
  radiology: { en: 'Radiology', zh: '放射科' },
  sleep: { en: 'Sleep Medicine', zh: '睡眠医学科' },
  rheumatology: { en: 'Rheumatology', zh: '风湿免疫科' },
  endocrinology: { en: 'Endocrinology', zh: '内分泌科' },
  intensive: { en: 'Intensive Care', zh: '重症医学科' },
  office: { en: 'Medical Administration Office', zh: '医务处' },
} as const;
export type Department = keyof typeof departments;

type Fields = Record<string, readonly [en: string, zh: string]>;
/** The fields of work within a department; most departments name none. */
const fieldsOf: Partial<Record<Department, Fields>> = {
  pain: {
    headache: ['Headache', '头痛'],
    spine: ['Spine and Joint Pain', '脊柱与关节痛'],
    neuralgia: ['Nerve Pain', '神经病理性疼痛'],
    cancer: ['Cancer Pain', '癌痛'],
    interventions: ['Interventional Pain Medicine', '疼痛介入治疗'],
    palliative: ['Palliative Care', '安宁疗护'],
  },
  anesthesia: { regional: ['Regional Anesthesia', '区域麻醉'], day: ['Day Surgery', '日间手术'] },
  cardiology: { rhythm: ['Arrhythmia', '心律失常'], failure: ['Heart Failure', '心力衰竭'] },
  neurology: { stroke: ['Stroke', '脑卒中'], movement: ['Movement Disorders', '运动障碍'] },
  orthopedics: { spine: ['Spine Surgery', '脊柱外科'], sports: ['Sports Medicine', '运动医学'] },
};

const entry = (kqvId: string, Name: NameByLanguage) => ({ kqvId, Name });
export const departmentEntry = (id: Department) => entry(id, departments[id]);

/** The departments as reference lists give them; the clinical ones are the specialties as well. */
export const departmentEntries = () => (Object.keys(departments) as Department[]).map(departmentEntry);
export const specialtyEntries = () => departmentEntries().filter(({ kqvId }) => kqvId !== 'office');
export const fieldEntries = (department: string) =>
  Object.entries(fieldsOf[department as Department] ?? {}).map(([id, [en, zh]]) =>
    entry(`${department}-${id}`, { en, zh }),
  );

export const positions = {
  student: { en: 'Medical student', zh: '医学生' },
  resident: { en: 'Resident', zh: '住院医师' },
  attending: { en: 'Attending physician', zh: '主治医师' },
  associate: { en: 'Associate chief physician', zh: '副主任医师' },
  chief: { en: 'Chief physician', zh: '主任医师' },
  professor: { en: 'Professor', zh: '教授' },
  pharmacist: { en: 'Clinical pharmacist', zh: '临床药师' },
  nurse: { en: 'Head nurse', zh: '护士长' },
  scientist: { en: 'Research scientist', zh: '研究员' },
  manager: { en: 'Deputy director', zh: '副处长' },
  recruiter: { en: 'Physician recruiter', zh: '医师招聘顾问' },
} as const;
export type Position = keyof typeof positions;
