import { FREQUENCY_TYPE } from './medicineConstants';

/** The words of a medication advice. Patients and pharmacy read them in Chinese, whatever the doctor's language is. */
export const ADVICE_METHOD_WORDS = [
  '口服',
  '含服',
  '嚼服',
  '泡服',
  '外用',
  '肌肉注射',
  '皮下注射',
  '皮内注射',
  '静脉注射',
  '静脉滴注',
  '肌内注射',
  '肛门塞入',
  '阴道塞入',
  '喷雾吸入',
];

const ON_DEMAND: string[] = [FREQUENCY_TYPE.Require, FREQUENCY_TYPE.Emergency, FREQUENCY_TYPE.Now];
export const ADVICE_FREQUENCY_WORDS = Object.values(FREQUENCY_TYPE).filter((word) => !ON_DEMAND.includes(word));

export const ADVICE_TAKE_TIME_WORDS = ['饭前', '饭后', '餐中', '空腹', '睡前', '需要时', '早晚'];

export const DOSAGE_UNIT_WORDS = { Tablet: '片', Capsule: '粒', Spray: '喷' } as const;
export const TOTAL_UNIT_WORDS = { Box: '盒', Bottle: '瓶', Bag: '袋', Package: '包' } as const;
