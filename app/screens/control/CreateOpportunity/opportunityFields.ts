import dayjs from 'dayjs';
import { EMAIL_REG } from '../../../services/constants/patterns';
import { strings } from '../../../services/translations';
import type { ExperienceGroup } from '../../../state/experience/records';
import type { PickedPlace } from '../../../state/lookups/sceneParams';
import type { DraftOpportunity, OpportunityForm } from '../../../state/opportunity/opportunitySummary';
import { TIME_LOCATION_REQUIRED_TYPES } from '../../../state/opportunity/opportunityTypes';
import { nationalNumber } from '../../../utils/phoneNumbers';

export interface OpportunityFields {
  institution?: ExperienceGroup;
  type?: string;
  title: string;
  specialtyIds: string[];
  place?: Partial<PickedPlace>;
  /** Days such as "2026-09-01". */
  startDate?: string;
  endDate?: string;
  content: string;
  email: string;
  phone: string;
}

const toDay = (time: string | number | undefined) => (time ? dayjs(time).format('YYYY-MM-DD') : undefined);
/** Noon in UTC is the same day in China and in the USA. */
const toTime = (day: string | undefined) => (day ? Date.parse(`${day}T12:00:00Z`) : undefined);

export function toFields(draft: DraftOpportunity | null): OpportunityFields {
  const { Country, State, City, Contact } = draft ?? {};
  return {
    institution: draft?.Institution ?? undefined,
    type: draft?.Type,
    title: draft?.Title ?? '',
    specialtyIds: draft?.SpecialtyIds ?? [],
    place: Country && ({ Country, State, City } as Partial<PickedPlace>),
    startDate: toDay(draft?.StartDate),
    endDate: toDay(draft?.EndDate),
    content: draft?.Content ?? '',
    email: Contact?.Email ?? '',
    phone: Contact?.Phone ?? '',
  };
}

export const hasTimeAndPlace = ({ type }: OpportunityFields) => TIME_LOCATION_REQUIRED_TYPES.includes(type ?? '');

/** All but the institution, which not everybody chooses here. */
export function isComplete(fields: OpportunityFields) {
  const { type, title, content, specialtyIds, place, startDate, endDate } = fields;
  const isSet = Boolean(type && title && content && specialtyIds.length);
  return isSet && (!hasTimeAndPlace(fields) || Boolean(place?.Country && place.State && startDate && endDate));
}

export const areInOrder = ({ startDate, endDate }: Pick<OpportunityFields, 'startDate' | 'endDate'>) =>
  !startDate || !endDate || startDate <= endDate;

/** Numbers that begin with 1 have eleven digits, in China as in the USA. */
const CONTACT_PHONE = /^\+?(1[1-9]\d{9}|[02-9]\d{6,14})$/;

export const contactOf = ({ email, phone }: OpportunityFields) => ({
  Email: email.trim(),
  Phone: nationalNumber(phone),
});

/** What is wrong with the contact, if anything is; neither field has to be filled in. */
export function contactError(fields: OpportunityFields) {
  const { Email, Phone } = contactOf(fields);
  if (Email && !EMAIL_REG.test(Email)) return strings('login.illegalEmail');
  return Phone && !CONTACT_PHONE.test(Phone) ? strings('register.phone_format_error') : undefined;
}

export const toForm = (fields: OpportunityFields, RepGroupId: string | undefined): OpportunityForm => ({
  Type: fields.type,
  Title: fields.title,
  SpecialtyIds: fields.specialtyIds,
  Content: fields.content,
  RepGroupId,
  ...(hasTimeAndPlace(fields) && {
    ...fields.place,
    StartDate: toTime(fields.startDate),
    EndDate: toTime(fields.endDate),
  }),
});
