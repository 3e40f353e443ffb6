/*
 * Lists the reasons that each side can choose from when declining, and checks a choice against its
 * list. The names are what applications store, so renaming one leaves older applications without a
 * text.
 */
import type { NamedOption } from '../../app/state/lookups/actions';
import { Refusal } from '../handlers';
import type { Reason } from './applications';

/**
 * Shared by both lists, and compared by name in reasonOf.
 */
const other: NamedOption = { Name: 'Other', DisplayText: { en: 'Another reason', zh: '其他原因' } };

export const declineReasons: NamedOption[] = [
  { Name: 'NoPlaces', DisplayText: { en: 'All places are taken', zh: '名额已满' } },
  { Name: 'Specialty', DisplayText: { en: 'The specialty does not match', zh: '专业不匹配' } },
  { Name: 'Experience', DisplayText: { en: 'More clinical experience is needed', zh: '临床经验不足' } },
  { Name: 'Papers', DisplayText: { en: 'Documents are missing', zh: '材料不完整' } },
  other,
];

export const declineOfferReasons: NamedOption[] = [
  { Name: 'Time', DisplayText: { en: 'The dates do not suit me', zh: '时间不合适' } },
  { Name: 'Place', DisplayText: { en: 'It is too far away', zh: '地点太远' } },
  { Name: 'Leave', DisplayText: { en: 'My hospital cannot spare me', zh: '所在医院无法批假' } },
  { Name: 'Elsewhere', DisplayText: { en: 'I have accepted another invitation', zh: '已接受其他邀请' } },
  other,
];

export function reasonOf(reasons: NamedOption[], name: string, note: string): Reason {
  if (!reasons.some(({ Name }) => Name === name)) throw new Refusal('Please choose a reason.', '请选择原因。');
  // A note is kept only with "Other". With "Time" and a note of "in May", the stored note is
  // empty.
  return { name, note: name === other.Name ? note : '' };
}
