/*
 * Holds the written outcomes of the sample consultations, keyed by consultation id.
 * `addConsultation` looks each one up by that id and spreads it into the record, so a key that
 * matches no consultation has no effect.
 */
import type { Conclusion } from '../../app/state/patientCare/consultationRecord';

/**
 * The keys are the only medicine ids that `conclusion` accepts; an entry has to exist here before
 * an outcome can name it.
 */
const medicines = {
  pregabalin: { en: 'Pregabalin capsules', zh: '普瑞巴林胶囊' },
  'lidocaine-patch': { en: 'Lidocaine patch', zh: '利多卡因凝胶贴膏' },
  'diclofenac-gel': { en: 'Diclofenac diethylamine gel', zh: '双氯芬酸二乙胺乳胶剂' },
  duloxetine: { en: 'Duloxetine enteric capsules', zh: '度洛西汀肠溶胶囊' },
  carbamazepine: { en: 'Carbamazepine tablets', zh: '卡马西平片' },
};

/**
 * Medicines keep the order in which they are passed. With none, as for `text-elbow`,
 * `MedicineArray` is an empty list rather than undefined.
 */
const conclusion = (
  Diagnosis: string,
  DoctorAdvice: string,
  ...medicineIds: (keyof typeof medicines)[]
): Conclusion => ({
  Diagnosis,
  DoctorAdvice,
  MedicineArray: medicineIds.map((id) => ({ MedicineId: id, MedicineName: medicines[id] })),
});

/** What Lin Yue has written at the end of each completed consultation. It minds what the patients are allergic to. */
export const sampleConclusions: Record<string, Conclusion> = {
  'text-zhou-second': conclusion(
    '带状疱疹后神经痛',
    '请不要自行突然停药。先改为每晚睡前一次，起身时放慢动作，小心跌倒。您的肌酐偏高，请带上最近的肾功能报告来门诊，再定剂量。',
    'pregabalin',
    'lidocaine-patch',
  ),
  'text-shoulder': conclusion(
    '肩周炎',
    '每天做三组钟摆和爬墙练习，以轻微牵拉感为度；侧睡时在患侧手臂下垫一个枕头。一个月没有好转，请来门诊。',
    'diclofenac-gel',
  ),
  'text-foot': conclusion(
    '纤维肌痛',
    '检查正常，疼痛也是真实的。先从每天快走十分钟开始，每周加几分钟，并固定起床时间。您用布洛芬曾诱发哮喘，请不要自行服用止痛退热药。',
    'duloxetine',
  ),
  'text-trigeminal': conclusion(
    '三叉神经痛',
    '请先来院做头颅磁共振，并抽血查血常规、肝功能和HLA-B*15:02基因，结果出来后再开始服药。服药期间一旦出现皮疹，请立即停药就诊。',
    'carbamazepine',
  ),
  'text-elbow': conclusion('网球肘', '两周内先不打球，提重物时掌心朝上；疼痛减轻后开始前臂离心练习。暂时不需要用药。'),
  'phone-done': conclusion(
    'Temporomandibular joint disorder',
    'Soft food for two weeks, warm compresses twice a day, and no chewing gum. Please ask your dentist for a night splint.',
  ),
};
