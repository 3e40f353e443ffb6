import { randomUUID } from 'node:crypto';
import { MESSAGE_TYPE } from '../../app/services/constants/push';
import { ApplicationMemberStatus, type ApplicationMemberStatusName } from '../../app/state/group/groupConstants';
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import { type Account, accounts } from '../accounts/accounts';
import { Refusal } from '../handlers';
import { addAlert } from '../notifications/alerts';
import { senderOf } from '../feeds/news';
import { nameOfMember } from '../people/members';
import { push } from '../realtime/connections';
import { collection } from '../records';
import { type Institution, institutions } from './institutions';

interface StoredApplication {
  id: string;
  institutionId: string;
  memberId: string;
  status: ApplicationMemberStatusName;
  at: number;
  /** Why it was declined. */
  reason?: string;
  comment?: string;
}

export const joinApplications = collection<StoredApplication>('join-application');

export const applicationsTo = (institutionId: string) =>
  joinApplications
    .filter((application) => application.institutionId === institutionId)
    .sort((one, other) => other.at - one.at);

const isOpen = ({ status }: StoredApplication) => status === ApplicationMemberStatus.Pending;
export const openApplicationsTo = (institutionId: string) => applicationsTo(institutionId).filter(isOpen);

export const hasApplied = (memberId: string, institutionId: string) =>
  openApplicationsTo(institutionId).some((application) => application.memberId === memberId);

export function addApplication(institutionId: string, memberId: string, more: Partial<StoredApplication> = {}) {
  const id = randomUUID();
  joinApplications.put(id, {
    id,
    institutionId,
    memberId,
    status: ApplicationMemberStatus.Pending,
    at: Date.now(),
    ...more,
  });
}

/** Tells a member what became of the member's place in an institution. */
export function tellMember(memberId: string, Type: string, { summary }: Institution, Content: NameByLanguage) {
  const member = accounts.get(memberId);
  if (!member) return;
  addAlert(memberId, { EntityType: 'Group', EntityId: summary.Id, NotificationTypeName: Type, Content });
  push(member, { Type, RepGroupId: summary.Id });
}

/** Asks to join; those who look after the association are told. */
export function apply({ id }: Account, { summary, moderators }: Institution) {
  if (hasApplied(id, summary.Id)) return;
  addApplication(summary.Id, id);
  const name = nameOfMember(id);
  addAlert(summary.Id, {
    EntityType: 'Group',
    EntityId: summary.Id,
    NotificationTypeName: MESSAGE_TYPE.JOIN_ASSOCIATION,
    Content: { en: `${name?.en} would like to join`, zh: `${name?.zh}申请加入` },
    LatestSender: senderOf({ memberId: id }),
  });
  for (const moderator of moderators) {
    const account = accounts.get(moderator);
    if (account) push(account, { Type: MESSAGE_TYPE.JOIN_ASSOCIATION, RepGroupId: summary.Id });
  }
}

/** An application that nobody has answered yet. */
function waiting(application: StoredApplication) {
  if (!isOpen(application)) throw new Refusal('This application has been answered already.', '该申请已处理。');
  return application;
}

export function approve(application: StoredApplication, institution: Institution) {
  const { id, memberId } = waiting(application);
  joinApplications.change(id, { status: ApplicationMemberStatus.Approved });
  const { members = [], summary } = institution;
  institutions.change(summary.Id, { members: [...new Set([...members, memberId])] });
  tellMember(memberId, MESSAGE_TYPE.MEMBER_APPLICATION_APPROVED, institution, {
    en: `Welcome to ${summary.Name?.en}`,
    zh: `欢迎加入${summary.Name?.zh}`,
  });
}

export function deny(application: StoredApplication, institution: Institution, reason?: string, comment?: string) {
  const { id, memberId } = waiting(application);
  joinApplications.change(id, { status: ApplicationMemberStatus.Denied, reason, comment });
  const { Name } = institution.summary;
  const note = comment ? { en: `: ${comment}`, zh: `：${comment}` } : { en: '', zh: '' };
  tellMember(memberId, MESSAGE_TYPE.MEMBER_APPLICATION_DENIED, institution, {
    en: `${Name?.en} has declined your application${note.en}`,
    zh: `${Name?.zh}未通过你的入会申请${note.zh}`,
  });
}

/** Answered applications can be put away. */
export function archive(application: StoredApplication) {
  if (isOpen(application)) throw new Refusal('Please answer this application first.', '请先处理该申请。');
  joinApplications.delete(application.id);
}
