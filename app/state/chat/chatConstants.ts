import type { ValueOf } from '../../utils/valueOf';

/** Who somebody is in a chat between a doctor and a patient. */
export const PARTICIPANTS_ROLE = { Patient: 'Patient', Doctor: 'Doctor' } as const;
export type ParticipantRole = ValueOf<typeof PARTICIPANTS_ROLE>;

/** The status of a message that its author has taken back. */
export const REVOKED = 'Revoked';

/** Where a quick phrase comes from. */
export const PHRASE_SOURCE = { System: 'System', Custom: 'Custom' } as const;
export type PhraseSource = ValueOf<typeof PHRASE_SOURCE>;

/** Where a message stands: the member's own are on the right. */
export const BubblePosition = { right: 'right', left: 'left' } as const;
export type BubblePosition = ValueOf<typeof BubblePosition>;

/** The country of each edition of the application, by its language. */
export const AppCountry = { en: 'USA', zh: 'CHINA' } as const;

/** What a field reports when its return key is pressed. */
export const EnterKey = 'Enter';

/** The page size of lists of sessions. */
export const DefaultTake = 10;
/** The page size of messages, and the number of those that come with entering a session. */
export const DefaultTakeMsg = 20;
export const PHRASE_TAKE = 80;
