/** The sections of a medicine's page, in their order, with what stands above them. */
export const MEDICINE_INSTRUCTIONS_MAP = {
  Pharmacokinetics: '【药动学】',
  DosageHtmlContent: '【常规用法用量】',
  IndicationsHtmlContent: '【适应症】',
  ContraindicationsHtmlContent: '【禁忌症与注意事项】',
  Warning: '【黑框警示】',
  AdverseReactions: '【不良反应】',
  Frontiers: '【科学前沿】',
  Reference: '参考文献',
} as const;

/** The sections that are HTML; all others are plain text. */
export const MEDICINE_HTML_FIELD = {
  DosageHtmlContent: 'DosageHtmlContent',
  IndicationsHtmlContent: 'IndicationsHtmlContent',
  ContraindicationsHtmlContent: 'ContraindicationsHtmlContent',
} as const;
export const MEDICINE_REFERENCE = 'Reference';

export const MAX_SELECT_MEDICINE_NUM = 10;
export const LIMIT_CATEGORY_NUM = 100;
/** How many medicines of a category make a page. */
export const defaultTake = 20;

/** The scene that medicines are chosen for. */
export const DOCTOR_ADVICE_ROUTE_TYPE = 'doctorAdvice';
export const MEDICINE_SEARCH_PAGE = 'medicineSearch';

/** How a drug is taken, by the key that a prescription holds. The pickers offer both tables in this order. */
export const METHOD_TYPE = { In: '口服', Out: '外用' } as const;
export const FREQUENCY_TYPE = {
  DayFour: '每日4次',
  DayThree: '每日3次',
  DayTwo: '每日2次',
  DayOne: '每日1次',
  HourEight: '每8小时1次',
  HourSix: '每6小时1次',
  HourFour: '每4小时1次',
  HourTwo: '每2小时1次',
  Require: '必要时',
  Emergency: '紧急时',
  Now: '立即',
  WeekTwo: '每周2次',
  WeekOne: '每周1次',
  OtherDay: '隔日一次',
} as const;
