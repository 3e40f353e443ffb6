import { KOL_TYPE } from '../services/constants/members';

interface MemberLabel {
  Type?: string;
  IconFileName?: string;
}

/** Only the first label counts. */
export function isKolUser(labels?: readonly MemberLabel[] | null) {
  const first = labels?.[0];
  return first?.Type === KOL_TYPE.KOL
    ? { isKOL: true, IconFileName: first.IconFileName }
    : { isKOL: false, IconFileName: '' };
}

interface Participant {
  uid?: string;
  avatar?: string;
}

/** The other side of a chat between two. */
export const getUser = <P extends Participant>(participants: readonly P[] | null | undefined, id: string | undefined) =>
  participants?.find(({ uid }) => uid !== id);

/** The member as a participant of the chat, under the id by which the chat knows authors. */
export const getLocalUser = <P extends Participant>({
  participants,
  user,
}: {
  participants?: readonly P[] | null;
  user: { userId: string };
}): Partial<P> & { _id: string } =>
  ({
    ...participants?.find(({ uid, avatar }) => (uid || avatar) === user.userId),
    _id: user.userId,
  }) as Partial<P> & { _id: string };
