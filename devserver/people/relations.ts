import { randomUUID } from 'node:crypto';
import type { Relationship } from '../../app/state/connection/memberSummary';
import type { ConnectionStatus } from '../../app/state/connection/connectionEnums';
import { accounts } from '../accounts/accounts';
import { Refusal } from '../handlers';
import { collection } from '../records';
import { followsOf } from './follows';

interface Friendship {
  members: [string, string];
  since: number;
}
interface FriendRequest {
  id: string;
  from: string;
  to: string;
  at: number;
  /** The one who was asked does not want to see it any more. */
  isIgnored?: boolean;
  /** The one who was asked has opened the list since. */
  isViewed?: boolean;
}
interface Blocks {
  members: string[];
}

const friendships = collection<Friendship>('friendship');
const requests = collection<FriendRequest>('friend-request');
const blocks = collection<Blocks>('block');

const pairOf = (one: string, other: string) => [one, other].sort().join(' ');

export const blockedBy = (id: string) => blocks.get(id)?.members ?? [];
export const addBlock = (id: string, member: string) =>
  blocks.put(id, { members: [...new Set([...blockedBy(id), member])] });
export const removeBlock = (id: string, member: string) =>
  blocks.put(id, { members: blockedBy(id).filter((blocked) => blocked !== member) });

/** One of the two has blocked the other: neither sees or hears of the other any more. */
export const areApart = (one: string, other: string) =>
  blockedBy(one).includes(other) || blockedBy(other).includes(one);

/** Fails when one of the two has blocked the other. */
export function refuseApart(one: string, other: string) {
  if (areApart(one, other)) throw new Refusal('You cannot contact this member.', '无法联系该用户。');
}

/** The friends of a member, the latest first. */
export const friendsOf = (id: string) =>
  friendships
    .filter(({ members }) => members.includes(id))
    .sort((one, other) => other.since - one.since)
    .map(({ members }) => members.find((member) => member !== id)!)
    .filter((friend) => !areApart(id, friend));

/** Who follows a member, and whom the member follows. */
export const followersOf = (id: string) =>
  accounts.filter((other) => followsOf(other.id).members.includes(id) && !areApart(id, other.id)).map(({ id }) => id);
export const followeesOf = (id: string) => followsOf(id).members.filter((other) => !areApart(id, other));

export const areFriends = (one: string, other: string) => Boolean(friendships.get(pairOf(one, other)));

const requestBetween = (from: string, to: string) =>
  requests.find((request) => request.from === from && request.to === to);

/** The friend requests that wait for a member's answer, the latest first. */
export const openRequestsTo = (id: string) =>
  requests
    .filter(({ from, to, isIgnored }) => to === id && !isIgnored && !areApart(from, to))
    .sort((one, other) => other.at - one.at);

/** A request that waits for this member's answer. */
export function theRequest(id: string, member: string) {
  const request = requests.get(id);
  if (request?.to !== member) throw new Refusal('This request has been answered already.', '该请求已处理。');
  refuseApart(request.from, member);
  return request;
}
export const viewRequest = (id: string) => requests.change(id, { isViewed: true });
export const ignoreRequest = (id: string) => requests.change(id, { isIgnored: true });

export function befriend(one: string, other: string, since = Date.now()) {
  for (const request of [requestBetween(one, other), requestBetween(other, one)]) {
    if (request) requests.delete(request.id);
  }
  friendships.put(pairOf(one, other), { members: [one, other], since });
}

export const unfriend = (one: string, other: string) => friendships.delete(pairOf(one, other));

/** Sends a friend request. Returns false when there is nothing to ask. */
export function askToBeFriends(from: string, to: string, at = Date.now()) {
  if (from === to || areFriends(from, to) || requestBetween(from, to)) return false;
  const id = randomUUID();
  requests.put(id, { id, from, to, at });
  return true;
}

export const hasAsked = (from: string, to: string) => Boolean(requestBetween(from, to));

/** How a member and somebody who looks at the member's page stand to each other. */
export function relationship(viewer: string, member: string): Relationship & { Blocked: boolean } {
  const asked = requestBetween(viewer, member);
  const wasAsked = requestBetween(member, viewer);
  return {
    AreFriends: areFriends(viewer, member),
    FollowedByMe: followsOf(viewer).members.includes(member),
    RequesterPending: Boolean(asked),
    RequesteedPending: Boolean(wasAsked && !wasAsked.isIgnored),
    RequestId: (wasAsked ?? asked)?.id,
    Blocked: blockedBy(viewer).includes(member),
  };
}

/** The same in one word, as entries of a phone book have it. */
export function connectionStatus(viewer: string, member: string): keyof typeof ConnectionStatus {
  if (areFriends(viewer, member)) return 'Active';
  if (requestBetween(viewer, member)) return 'Waiting';
  const wasAsked = requestBetween(member, viewer);
  if (!wasAsked) return 'None';
  return wasAsked.isIgnored ? 'Ignored' : 'Received';
}
