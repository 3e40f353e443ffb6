import type { ValueOf } from '../../utils/valueOf';

/** The kinds of opportunities. */
export const OpportunityType = {
  ClinicalObservation: 'ClinicalObservation',
  Conference: 'Conference',
  Consulting: 'Consulting',
  Internship: 'Internship',
  Speech: 'Speech',
  Patient: 'Patient',
} as const;

export const CONFERENCE = OpportunityType.Conference;

/** Kinds that take place at a time and a place of their own. */
export const TIME_LOCATION_REQUIRED_TYPES: readonly string[] = [CONFERENCE];

export const StatusType = { Active: 'Active', Draft: 'Draft', Closed: 'Closed' } as const;
export type OpportunityStatus = ValueOf<typeof StatusType>;

export const ApplyStatus = {
  New: 'New',
  InProgress: 'InProgress',
  OfferMade: 'OfferMade',
  RepDeclined: 'RepDeclined',
  OfferDeclined: 'OfferDeclined',
  OfferAccepted: 'OfferAccepted',
} as const;
export type ApplyStatusName = ValueOf<typeof ApplyStatus>;

/** What the tabs of the three lists ask for; an empty text stands for every status. */
export const StatusMap = [StatusType.Active, StatusType.Draft] as const;
export const AppliedTabStatus = ['', ApplyStatus.InProgress, ApplyStatus.OfferMade, ApplyStatus.OfferAccepted] as const;
export const ReceivedTabStatus = [
  '',
  ApplyStatus.New,
  ApplyStatus.InProgress,
  ApplyStatus.OfferMade,
  ApplyStatus.OfferAccepted,
] as const;

/** Those that the card of an application names. */
export const STATUS_WITH_TAG: readonly string[] = [
  ApplyStatus.OfferMade,
  ApplyStatus.OfferAccepted,
  ApplyStatus.OfferDeclined,
];

/** The page size of opportunities and applications. */
export const DefaultTake = 10;
/** The page size of rankings. */
export const DefaultTake20 = 20;

/** The most applications that an opportunity's page shows before "See More". */
export const SHOWN_APPLICATIONS = 5;

/** The opportunity was opened from the member's own application to it. */
export const FROMAPPLICANT = 'ApplicantOpportCard';

/** An application was opened from those received. */
export const FROM_RECEIVED = 'Received';
