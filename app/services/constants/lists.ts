import type { ValueOf } from '../../utils/valueOf';

/** The page size of lists that set none of their own. */
export const DEFAULT_TAKE = 10;
/** The page size of lists with short rows: more than two screens, so that only scrolling asks for the next page. */
export const LONG_TAKE = 20;
/** A list as short as this shows by itself that nothing follows. */
export const ROWS_THAT_NEED_NO_END = 5;

/**
 * A paged list is IDLE while further rows may follow, so that its end asks for them, and FINISH after the last page.
 * FAILED shows its failure footer.
 */
export const LIST_PAGE_STATUS = { IDLE: 'IDLE', LOADING: 'LOADING', FINISH: 'FINISH', FAILED: 'FAILED' } as const;
export type ListPageStatus = ValueOf<typeof LIST_PAGE_STATUS>;

/** The kinds of the shared empty-state view. */
export const EMPTY_TYPE = {
  NoFriendSuggests: 'NoFriendSuggests',
  NoContent: 'NoContent',
  NoInternet: 'NoInternet',
  NoFriends: 'NoFriends',
  NoRecent: 'NoRecent',
  NoModerator: 'NoModerator',
  PageError: 'PageError',
  SubtitleError: 'SubtitleError',
  PDFError: 'PDFError',
  ContentDeleted: 'ContentDeleted',
  NoResults: 'NoResults',
  NoConsultation: 'NoConsultation',
  NoPatient: 'NoPatient',
  NoData: 'NoData',
  NoPatientChat: 'NoPatientChat',
} as const;
export type EmptyType = ValueOf<typeof EMPTY_TYPE>;

export const noContentTitle = '无内容';
export const noContentDesc = '暂无数据';

/** Where an article list comes from, which chooses its request parameters. */
export const ORIGIN_TYPE_NAME = {
  MedicalCase: 'medicalCase',
  Default: 'default',
  AcademyWithTagIds: 'AcademyWithTagIds',
  User: 'User',
  Expert: 'Expert',
} as const;

/** The row put first in multi-select lists. */
export const SELECT_ALL_ITEM = { isSelectAllItem: true, Name: { en: 'Select All', zh: '全选' } } as const;

/** The multi-select mode of the sub-specialty picker. */
export const MUTIPLE_SELECT = { getSubSpecialty: 'getSubSpecialty' } as const;
