import { VerifyStatusEnums } from '../../app/state/accounts/userEnums';
import { DAY } from '../../app/utils/timeSpans';
import { accounts } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { type Handlers, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { collection } from '../records';
import { nameOfMember } from './members';

const TAKE = 10;

/** A member who joined through somebody's link. The id is that of the invited member. */
interface Invitation {
  id: string;
  from: string;
  at: number;
  /** The practice is verified, for which there are points. */
  isVerified?: boolean;
  isReminded?: boolean;
}
const invitations = collection<Invitation>('invitation');

const invitedBy = (id: string) => invitations.filter(({ from }) => from === id).sort((one, other) => other.at - one.at);

export const inviterOf = (voucher: string) => nameOfMember(voucher.replace(/^invite-/, ''));

export const invitationHandlers: Handlers = {
  getMyInviteUrl(_params, asker) {
    const VoucherId = `invite-${acting(asker).id}`;
    return { VoucherId, Url: `${asker.host}/join/${VoucherId}` };
  },
  shareInvite: (_report, asker) => void acting(asker),
  getMyInviteeNumbers(_params, { account }) {
    const invited = invitedBy(account.id);
    const Verified = invited.filter(({ isVerified }) => isVerified).length;
    return { Waiting: invited.length - Verified, Total: invited.length, Verified };
  },
  getMyInvitees: (paging, { account }) => ({
    Users: pageOf(invitedBy(account.id), paging, TAKE).map(({ id, at, isVerified, isReminded }) => {
      const { profile, about } = accounts.get(id) ?? {};
      return {
        kqvId: id,
        MemberId: id,
        DisplayName: profile?.UserPersonal?.DisplayName,
        AvatarVersion: profile?.AvatarVersion,
        Status: profile?.Status,
        ServiceAuthStatus: isVerified ? VerifyStatusEnums.Verified : VerifyStatusEnums.UnVerified,
        UserType: about?.UserType,
        CreatedDate: at,
        Reminded: isReminded,
      };
    }),
  }),
  remindInviteeVerify({ UserIdToRemind }, asker) {
    const invitation = invitations.get(UserIdToRemind);
    if (invitation?.from !== acting(asker).id) {
      throw new Refusal('You have not invited this member.', '该用户不是由您邀请的。');
    }
    if (invitation.isReminded) throw new Refusal('A reminder has been sent already.', '已经提醒过了。');
    invitations.change(invitation.id, { isReminded: true });
  },
};

type State = 'isVerified' | 'isReminded' | undefined;
const samples: [id: string, days: number, state?: State][] = [
  ['cao-ming', 0.1],
  ['tang-xiaoyu', 1],
  ['xu-jiahe', 2],
  ['he-zhiyuan', 4, 'isReminded'],
  ['wei-dong', 6, 'isVerified'],
  ['maximiliana', 9],
  ['dong-yifan', 12, 'isVerified'],
  ['luo-cheng', 15, 'isReminded'],
  ['shen-ruolan', 20, 'isVerified'],
  ['nina-petrova', 31, 'isVerified'],
  ['emily-sato', 45],
  ['omar-haddad', 60, 'isVerified'],
];

export function addSampleInvitations() {
  for (const [id, days, state] of samples) {
    invitations.put(id, { id, from: 'lin-yue', at: Date.now() - days * DAY, ...(state && { [state]: true }) });
  }
}
