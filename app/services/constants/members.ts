import type { ValueOf } from '../../utils/valueOf';

/** The kind of the member's current group. */
export const APP_GROUP_CLASSIFICATION = { Customer: 'Customer', Public: 'Public' } as const;

export const GENDER = { MALE: 'Male', FEMALE: 'Female' } as const;
export type Gender = ValueOf<typeof GENDER>;

export const GENDER_TEXT = {
  Male: { zh: '男', en: 'Male' },
  Female: { zh: '女', en: 'Female' },
} as const;

/** The kind of a member's label. */
export const KOL_TYPE = { Default: 'Default', KOL: 'Expert' } as const;
