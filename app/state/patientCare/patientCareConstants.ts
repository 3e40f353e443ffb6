/*
 * Holds the fixed labels, pictures and colours by which genders, follow-up plans, prescriptions
 * and coupons are shown, and passes on the enums of `careEnums` so that both can be imported from
 * here. The four prescription tables share one set of keys: a new status needs an entry in each,
 * since a lookup without one gives `undefined`.
 */
import { Images } from '../../theme/images';
import { FOLLOW_UP_STATUS, PRESCRIPTION_STATUS } from './careEnums';

export * from './careEnums';

export const GENDER_TYPE = { Male: '男', Female: '女' } as const;
/**
 * The keys are those of `GENDER_TYPE`, so one gender value serves for label, avatar and icon.
 */
export const GENDER_AVATAR_MAP = {
  Male: Images.patientCare.default_patient_male,
  Female: Images.patientCare.default_patient_female,
} as const;
export const GENDER_ICON_MAP = {
  Male: Images.patientCare.icon_male,
  Female: Images.patientCare.icon_female,
} as const;

/**
 * Four statuses share two labels: a stopped plan reads the same as a completed one, so the status
 * cannot be told back from the text.
 */
export const FOLLOW_UP_PLAN_STATUS = {
  [FOLLOW_UP_STATUS.Pending]: '随访中',
  [FOLLOW_UP_STATUS.InProgress]: '随访中',
  [FOLLOW_UP_STATUS.Complete]: '已完成',
  [FOLLOW_UP_STATUS.Stopped]: '已完成',
} as const;

export const PRESCRIPTION_STATUS_TEXT = {
  [PRESCRIPTION_STATUS.PendingVerify]: '待支付',
  [PRESCRIPTION_STATUS.Verified]: '已支付',
  [PRESCRIPTION_STATUS.FailedVerify]: '审核失败',
  [PRESCRIPTION_STATUS.PaymentWaiting]: '等待支付',
  [PRESCRIPTION_STATUS.PaymentSuccess]: '支付成功',
  [PRESCRIPTION_STATUS.OrderInvalid]: '支付失效',
  [PRESCRIPTION_STATUS.OrderCancel]: '取消',
  [PRESCRIPTION_STATUS.Completed]: '完成',
} as const;

export const PRESCRIPTION_STATUS_LONG_TEXT = {
  [PRESCRIPTION_STATUS.PendingVerify]: '处方审核中，请稍候…',
  [PRESCRIPTION_STATUS.Verified]: '已审核',
  [PRESCRIPTION_STATUS.FailedVerify]: '您的电子处方药师审核未通过',
  [PRESCRIPTION_STATUS.PaymentWaiting]: '等待支付中，请稍候…',
  [PRESCRIPTION_STATUS.PaymentSuccess]: '支付成功',
  [PRESCRIPTION_STATUS.OrderInvalid]: '支付已失效',
  [PRESCRIPTION_STATUS.OrderCancel]: '订单已取消',
  [PRESCRIPTION_STATUS.Completed]: '订单已完成',
} as const;

/**
 * Three pictures cover all eight statuses; a cancelled order, for example, gets the same one as a
 * failed verification.
 */
const { pending, consultation_completed: done, pain_triggers: warning } = Images.patientCare;
export const PRESCRIPTION_STATUS_ICON = {
  [PRESCRIPTION_STATUS.PendingVerify]: pending,
  [PRESCRIPTION_STATUS.Verified]: done,
  [PRESCRIPTION_STATUS.FailedVerify]: warning,
  [PRESCRIPTION_STATUS.PaymentWaiting]: pending,
  [PRESCRIPTION_STATUS.PaymentSuccess]: done,
  [PRESCRIPTION_STATUS.OrderInvalid]: warning,
  [PRESCRIPTION_STATUS.OrderCancel]: warning,
  [PRESCRIPTION_STATUS.Completed]: done,
} as const;

/** A card's picture and the two colours of its ground. */
const settled = { picture: Images.rx.rx_dtcs, colors: ['#D2F6F2', '#FFFFFF'] } as const;
/**
 * This ground also serves prescriptions that failed, lapsed or were cancelled. The other one goes
 * to just the three statuses that have the `done` icon.
 */
const open = { picture: Images.rx.rx_dths, colors: ['#EAEDF8', '#F9FAFE'] } as const;
export const PRESCRIPTION_STATUS_THEME = {
  [PRESCRIPTION_STATUS.PendingVerify]: open,
  [PRESCRIPTION_STATUS.Verified]: settled,
  [PRESCRIPTION_STATUS.FailedVerify]: open,
  [PRESCRIPTION_STATUS.PaymentWaiting]: open,
  [PRESCRIPTION_STATUS.PaymentSuccess]: settled,
  [PRESCRIPTION_STATUS.OrderInvalid]: open,
  [PRESCRIPTION_STATUS.OrderCancel]: open,
  [PRESCRIPTION_STATUS.Completed]: settled,
} as const;

/**
 * The keys are two groups of coupons, so a finer status has to be reduced to one of them before
 * the lookup.
 */
export const COUPON_STATUS_THEME = {
  Active: { picture: Images.chat.message_coupon, colors: ['#D8FFEE', '#F2FFF9'] },
  /** Used up or expired. */
  Disabled: { picture: Images.chat.message_coupon_expire, colors: ['#E8E8E8', '#FEFEFE'] },
} as const;

/** Where patients are being picked from, as the key of that scene. */
export const SELECT_PATIENT_SOURCE = {
  SurveyDetail: 'surveyDetail',
  SurveyTemplateList: 'surveyTemplateList',
} as const;
