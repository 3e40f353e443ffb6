import type { Account } from '../accounts/accounts';
import { writtenBy } from '../feeds/activities';
import type { Handlers } from '../handlers';
import { departmentEntries, fieldEntries, specialtyEntries } from './departments';
import { featuredKindHandlers } from './featured';
import { followsOf } from './follows';
import { theMember } from './members';
import { completenessOf, profileFor } from './profiles';
import { areApart, followeesOf, followersOf, friendsOf } from './relations';
import { resumeHandlers } from './resumeHandlers';
import { textHandlers } from './textHandlers';

/** These numbers count only the entries that their lists show to the same reader. */
function connectionsOf(id: string, reader: Account) {
  const { institutions, tags } = followsOf(id);
  const count = (members: readonly string[]) => members.filter((other) => !areApart(reader.id, other)).length;
  return {
    FriendNum: count(friendsOf(id)),
    FollowerNum: count(followersOf(id)),
    FolloweeNum: count(followeesOf(id)) + institutions.length + tags.length,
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
