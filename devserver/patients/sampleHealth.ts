/*
 * Holds the health details of some sample patients, keyed by patient id. `addPatients` in
 * `samplePatients` calls the function and spreads the entry for an id over the basic record, so a
 * key has to equal the id in the patient table, and a field given here wins over one set there. A
 * patient without an entry simply gets no such fields. The disease tags are looked up on each
 * call, not when the module loads.
 */
import type { DiseaseTag, PatientDetailRecord } from '../../app/state/patientCare/patientRecords';
import { diseaseTag } from '../tags/diseases';

/**
 * `PresentHistory` takes tags just as `Diagnosis` does, so a part of the body gets the shape of a
 * disease tag, with an id of its own such as 'site-knee'.
 */
const site = (TagId: string, en: string, zh: string): DiseaseTag => ({ TagId, TagName: { en, zh } });
const head = site('site-head', 'Head', '头部');
const neck = site('site-neck', 'Neck', '颈部');
const shoulder = site('site-shoulder', 'Shoulder', '肩部');
const back = site('site-back', 'Lower back', '腰部');
const chest = site('site-chest', 'Chest', '胸部');
const knee = site('site-knee', 'Knee', '膝部');

/**
 * Sets the flags of all five histories without any text. In the entries below a flag is true only
 * where its text is absent; a history with neither flag nor text was left unanswered. An entry
 * that spreads this object and then tells its current history has to set `CurrentHistoryEnabled`
 * back to false after the spread, since the later value wins.
 */
const declaredNone: Partial<PatientDetailRecord> = {
  CurrentHistoryEnabled: true,
  AllergiesEnabled: true,
  SurgicalHistoryEnabled: true,
  PastHistoryEnabled: true,
  FamilyHistoryEnabled: true,
};

/** What patients have told of their health, in their own words. Of all others nothing is known. */
export const sampleHealth = (): Record<string, Partial<PatientDetailRecord>> => ({
  'wang-xiuying': {
    Height: 158,
    Weight: 63.5,
    PresentHistory: [knee],
    Diagnosis: [diseaseTag('M17.9'), diseaseTag('M81.9')],
    DiagnosisText: '右膝重于左膝',
    CurrentHistory: '双膝疼痛六年，上下楼梯时加重，休息后缓解。',
    Allergies: '青霉素（皮疹）',
    SurgicalHistory: '2009年胆囊切除术',
    PastHistory: '骨质疏松，口服碳酸钙和维生素D。',
    FamilyHistory: '母亲患骨质疏松',
    ClinicHours: '2026-09-03',
    JoinGroupNo: 'A-1027',
    HasSurvey: true,
  },
  'li-min': {
    Height: 163,
    Weight: 52,
    PresentHistory: [head],
    Diagnosis: [diseaseTag('G43')],
    CurrentHistory: '每月四到五次单侧搏动性头痛，伴恶心、畏光，持续约一天。',
    AllergiesEnabled: true,
    SurgicalHistoryEnabled: true,
    PastHistoryEnabled: true,
    FamilyHistory: '母亲和姐姐有偏头痛',
    HasSurvey: true,
  },
  'zhou-guoqiang': {
    Height: 170,
    Weight: 66,
    PresentHistory: [chest],
    Diagnosis: [diseaseTag('B02.2'), diseaseTag('I10')],
    CurrentHistory: '右胸带状疱疹愈合后仍有烧灼样疼痛三个月，衣物触碰即痛。',
    Allergies: '磺胺类药物、卡马西平',
    SurgicalHistory: '2015年白内障手术',
    PastHistory: '高血压二十年，口服氨氯地平；肌酐偏高。',
    FamilyHistoryEnabled: true,
    HasSurvey: true,
  },
  'ma-lihua': {
    Height: 160,
    Weight: 58,
    PresentHistory: [neck, shoulder, back],
    Diagnosis: [diseaseTag('M79.7'), diseaseTag('F51.0')],
    CurrentHistory: '全身多处酸痛四年，睡眠差，晨起疲乏。',
    Allergies: '布洛芬（哮喘发作）',
    PastHistory: '支气管哮喘',
    SurgicalHistoryEnabled: true,
    HasSurvey: true,
  },
  'zhu-jianguo': {
    Height: 172,
    Weight: 57,
    PresentHistory: [back],
    Diagnosis: [diseaseTag('G89.3')],
    DiagnosisText: '肺癌骨转移',
    CurrentHistory: '腰部持续疼痛，夜间加重，口服吗啡缓释片。',
    AllergiesEnabled: true,
    SurgicalHistory: '2024年右肺上叶切除术',
    PastHistory: '吸烟三十年，已戒。',
    FamilyHistoryEnabled: true,
  },
  'hu-xinyi': {
    Height: 134,
    Weight: 28,
    PresentHistory: [head],
    CurrentHistory: '头痛前眼前有闪光，约二十分钟（母亲代填）。',
    AllergiesEnabled: true,
    FamilyHistory: '母亲有偏头痛',
  },
  'emma-whitfield': {
    Height: 168,
    Weight: 61,
    PresentHistory: [head, neck],
    CurrentHistory: 'Zigzag lines for half an hour, then a headache on the left for most of the day.',
    Allergies: 'Latex',
    PastHistoryEnabled: true,
    HasSurvey: true,
  },
  'sun-hao': {
    ...declaredNone,
    Height: 178,
    Weight: 81,
    PresentHistory: [back],
    Diagnosis: [diseaseTag('M51.2')],
    CurrentHistoryEnabled: false,
    CurrentHistory: '腰痛伴左腿麻木两个月，久坐后加重。',
  },
  'gao-fei': declaredNone,
  'qian-yue': {
    Height: 165,
    Weight: 55,
    PresentHistory: [head],
    CurrentHistory: '经期前后头痛。',
    Allergies: '头孢类抗生素',
    HasSurvey: true,
  },
});
