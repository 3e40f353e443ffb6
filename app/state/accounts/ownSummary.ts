import type { MemberSummary } from '../connection/memberSummary';
import type { RootState } from '../rootReducer';

/** The signed-in member as others see it, for what shows before the server has answered. */
export const getOwnSummary = ({ users }: RootState): MemberSummary => ({
  UserId: users.userId ?? '',
  MemberId: users.memberId ?? '',
  DisplayName: users.displayName ?? { en: users.fullName ?? '', zh: users.fullName ?? '' },
  UserStatus: users.status ?? undefined,
  AvatarVersion: users.AvatarVersion ?? undefined,
});
