import type { ValueOf } from '../../utils/valueOf';

/** The page size of an institution's posts and members. */
export const DefaultTake = 20;

/** How many rows a block shows that leads on to the whole list. */
export const SHOW_ITEM_COUNT = 3;

/** How many faces or pictures such a block shows. */
export const SHOW_IMAGE_COUNT = 5;

/** The most moderators that an institution can have. */
export const ModeratorLength = 5;

/** The scenes of an institution, and of the member's own. */
export const GroupType = { GroupDetail: 'groupDetail', GroupListPage: 'groupListPage' } as const;

/** How an institution is looked at: in a window above another page, or on its own page. */
export const ModelType = { AlertModal: 'AlertModal', Detail: 'Detail' } as const;

/** What the tabs about an institution show, in their order. */
export const GroupTabDataMap = ['groupIntro', 'groupActivities', 'groupOpportunity'] as const;

/** What an institution is. */
export const GROUP_DETAIL_TYPE = {
  Association: 'Association',
  OpenCustomer: 'OpenCustomer',
  Hospital: 'Hospital',
  Education: 'Education',
} as const;

/** The spellings are the server's. */
export const GroupBusinessType = {
  Association: 'Association',
  Hospital: 'Hospital',
  Education: 'Education',
  Recuiter: 'Recuiter',
  Pharmary: 'Pharmary',
  DeviceProvider: 'DeviceProvider',
  Logistics: 'Logistics',
  GlobalAdmin: 'GlobalAdmin',
  Public: 'Public',
} as const;

/** Whether a member of an association is a friend. */
export const ConnectionStatusEnums = { Pending: 'Pending', Active: 'Active' } as const;

export const ApplicationMemberStatus = { Approved: 'Approved', Denied: 'Denied', Pending: 'Pending' } as const;
export type ApplicationMemberStatusName = ValueOf<typeof ApplicationMemberStatus>;

export const SCENERY_TYPE = { Video: 'Video', Picture: 'Picture' } as const;
