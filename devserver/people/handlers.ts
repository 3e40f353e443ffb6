import type { Account } from '../accounts/accounts';
import { writtenBy } from '../feeds/activities';
import type { Handlers } from '../handlers';
import { departmentEntries, fieldEntries, specialtyEntries } from './departments';
import { featuredKindHandlers } from './featured';
import { followsOf } from './follows';
import { theMember } from './members';
import { completenessOf, profileFor } from './profiles';
import { followeesOf, followersOf, friendsOf } from './relations';
import { resumeHandlers } from './resumeHandlers';
import { textHandlers } from './textHandlers';

function connectionsOf(id: string, reader: Account) {
  const { institutions, tags } = followsOf(id);
  return {
    FriendNum: friendsOf(id).length,
    FollowerNum: followersOf(id).length,
    FolloweeNum: followeesOf(id).length + institutions.length + tags.length,
    FeedItemNum: writtenBy(id, reader).length,
  };
}

export const peopleHandlers: Handlers = {
  ...resumeHandlers,
  ...featuredKindHandlers,
  ...textHandlers,
  getProfile: ({ mId }, { account }) => profileFor(account, theMember(mId || account.id)),
  getProfileAndCompleteness({ mId }, { account }) {
    const member = theMember(mId || account.id);
    return { ...profileFor(account, member), Percent: completenessOf(member) };
  },
  getUserInfoCompleteness: (_params, { account }) => completenessOf(account),
  getSummary: ({ mId }, { account }) => connectionsOf(theMember(mId || account.id).id, account),

  getDepartments: departmentEntries,
  getSubDepartments: ({ dId }) => fieldEntries(dId),
  getSpecialties: specialtyEntries,
  getSubSpecialties: ({ sId }) => fieldEntries(sId),
};
