/*
 * Keeps a fixed table of diseases with their English and Chinese names, turns it into tags once
 * when the module loads, and finds a tag by its code. The tag ids carry a prefix, so that 'M54.5'
 * becomes 'icd-M54.5', and the lookup puts the same prefix before the code it is given. A row with
 * an empty English name gets a tag with the Chinese name alone, so readers of `TagName` cannot
 * count on `en`.
 */
import type { DiseaseTag } from '../../app/state/patientCare/patientRecords';

/** By their codes in the tenth international classification. */
const names: Record<string, [en: string, zh: string]> = {
  'B02.9': ['Herpes zoster', '带状疱疹'],
  'C79.5': ['Bone metastases', '骨转移瘤'],
  'E11.9': ['Type 2 diabetes', '2型糖尿病'],
  'F32.9': ['Depressive episode', '抑郁发作'],
  'F45.4': ['Persistent somatoform pain disorder', '持续性躯体形式疼痛障碍'],
  'G43.0': ['Migraine without aura', '无先兆偏头痛'],
  'G43.1': ['Migraine with aura', '有先兆偏头痛'],
  'G44.0': ['Cluster headache', '丛集性头痛'],
  'G44.2': ['Tension-type headache', '紧张型头痛'],
  'G44.3': ['Chronic post-traumatic headache', '慢性创伤后头痛'],
  'G44.4': ['Medication-overuse headache', '药物过度使用性头痛'],
  'G47.0': ['Insomnia', '失眠'],
  'G50.0': ['Trigeminal neuralgia', '三叉神经痛'],
  'G53.0': ['Postherpetic neuralgia', '带状疱疹后神经痛'],
  'G54.6': ['Phantom limb pain', '幻肢痛'],
  'G56.0': ['Carpal tunnel syndrome', '腕管综合征'],
  'G63.2': ['Diabetic polyneuropathy', '糖尿病周围神经病变'],
  'G90.5': ['Complex regional pain syndrome type I', '复杂性区域疼痛综合征I型'],
  I10: ['Essential hypertension', '原发性高血压'],
  'K07.6': ['Temporomandibular joint disorder', '颞下颌关节紊乱'],
  'M06.9': ['Rheumatoid arthritis', '类风湿关节炎'],
  'M10.9': ['Gout', '痛风'],
  'M16.9': ['Osteoarthritis of the hip', '髋骨关节炎'],
  'M17.9': ['Osteoarthritis of the knee', '膝骨关节炎'],
  M45: ['Ankylosing spondylitis', '强直性脊柱炎'],
  'M47.8': ['Spondylosis', '脊椎关节强硬'],
  'M48.0': ['Spinal stenosis', '椎管狭窄'],
  'M50.2': ['Cervical disc displacement', '颈椎间盘突出'],
  'M51.2': ['Lumbar disc displacement', '腰椎间盘突出症'],
  'M53.1': ['Cervicobrachial syndrome', '颈臂综合征'],
  'M54.2': ['Neck pain', '颈痛'],
  'M54.3': ['Sciatica', '坐骨神经痛'],
  'M54.5': ['Low back pain', '腰痛'],
  'M72.2': ['Plantar fasciitis', '足底筋膜炎'],
  'M75.0': ['Frozen shoulder', '肩周炎'],
  'M75.1': ['Rotator cuff syndrome', '肩袖综合征'],
  'M77.1': ['Tennis elbow', '网球肘'],
  'M79.1': ['', '肌筋膜疼痛'],
  'M79.7': ['Fibromyalgia', '纤维肌痛'],
  'M80.9': ['Osteoporosis with pathological fracture', '骨质疏松伴病理性骨折'],
  'M81.9': ['Osteoporosis', '骨质疏松症'],
  'M96.1': [
    'Persistent radicular pain after repeated surgery of the lumbar spine (postlaminectomy syndrome)',
    '腰椎多次手术后持续性神经根性疼痛（椎板切除术后综合征）',
  ],
  'N80.9': ['Endometriosis', '子宫内膜异位症'],
  'N94.6': ['Dysmenorrhoea', '痛经'],
  'R52.1': ['Chronic intractable pain', '慢性顽固性疼痛'],
};

/** The diseases that doctors diagnose and group their patients by. */
export const sampleDiseases: DiseaseTag[] = Object.entries(names).map(([code, [en, zh]]) => ({
  TagId: `icd-${code}`,
  TagName: en ? { en, zh } : { zh },
}));

/**
 * Takes the bare code, without the prefix, and compares it as a whole: 'G43.1' is found, but 'G43'
 * is not, as the table has only its subdivisions. The result is the very object in
 * `sampleDiseases`, so a change to it would show wherever that tag is used.
 */
export function disease(code: string) {
  const found = sampleDiseases.find(({ TagId }) => TagId === `icd-${code}`);
  // An unknown code stops the caller at once, instead of leaving an undefined tag among a
  // patient's diseases.
  if (!found) throw new Error(`There is no disease ${code}`);
  return found;
}
