/*
 * Tells for each message type which component draws it and with which fixed properties. `row`
 * pairs a component with those properties and lets the compiler demand the ones it cannot do
 * without; `interrupting` adds a mark to a finished entry. The shared records all go through
 * `ShareMessage` and differ by `kind`, while `null` stands for the ordinary bubble, so whoever
 * reads the table has to handle `null` before using `Row`. Both tables are full `Record`s: a type
 * without an entry does not compile.
 */
import type { ComponentType } from 'react';
import type { EntityKind } from '../../navigations/openEntity';
import { MessageType } from '../../state/messages/messageTypes';
import type { SharedCard } from '../../state/shares';
import { AdviceMessage } from '../CareChat/AdviceMessage';
import { CommentMessage } from '../CareChat/CommentMessage';
import { ConsultationCouponCard } from '../CareChat/ConsultationCouponCard';
import { ConsultationMessage } from '../CareChat/ConsultationMessage';
import { DoctorAdviceMessage } from '../CareChat/DoctorAdviceMessage';
import { FollowUpPlanMessage } from '../CareChat/FollowUpPlanMessage';
import { FollowUpReminderMsg } from '../CareChat/FollowUpReminderMsg';
import { PainManagementMsg } from '../CareChat/PainManagementMsg';
import { PatientEduResourceMsgCard } from '../CareChat/PatientEduResourceMsgCard';
import { PrescriptionApproved } from '../CareChat/PrescriptionApproved';
import { PrescriptionMessage } from '../CareChat/PrescriptionMessage';
import { PrescriptionReject } from '../CareChat/PrescriptionReject';
import { SurveyMessage } from '../CareChat/SurveyMessage';
import { SurveyResultMessage } from '../CareChat/SurveyResultMessage';
import { AudioMessage } from './AudioMessage';
import { TipMsg } from './CentredLines';
import type { CardProps } from './rowProps';
import { ShareMessage } from './ShareMessage';

/**
 * Entries are built once, when the module loads, so `Row` stays the same component from render to
 * render. One created during a render would make React mount the row afresh and lose its state.
 */
export interface MessageRow {
  /**
   * The type names `CardProps` only, because `row` casts the rest away. The component may still
   * need what is in `further`: `ShareMessage` drawn without it would have no `kind`.
   */
  Row: ComponentType<CardProps>;
  /**
   * Fixed for the type, not for a single message, and undefined when the component needs nothing
   * more. It may also replace a common property, as the audio row does with `containerStyle`,
   * which works only if it is applied after the common ones.
   */
  further?: Partial<CardProps>;
  /** The row has no avatar, so the next message shows its author's avatar again. */
  interrupts?: boolean;
}

/** The row for a kind of message. `further` holds the properties that only this kind gets beside `CardProps`. */
const row = <Further extends object>(
  Row: ComponentType<CardProps & Further>,
  ...[further]: object extends Further
    ? [further?: Further & Partial<CardProps>]
    : [further: Further & Partial<CardProps>]
): MessageRow => ({ Row: Row as ComponentType<CardProps>, further });
/**
 * Returns a copy, so the entry passed in stays unmarked. The mark belongs to the entry and not to
 * the component: `TipMsg` has it for the start of a consultation but not for the end.
 */
const interrupting = (of: MessageRow): MessageRow => ({ ...of, interrupts: true });

/**
 * `kind` is required by `ShareMessage`, so leaving it out here would not compile. Two message
 * types may share a kind: posts and articles both open as `FeedItem`.
 */
const shared = (kind: EntityKind) => row(ShareMessage, { kind });
/** What was shared into the chat. A tap opens it. */
const sharedRows: Record<SharedCard, MessageRow> = {
  [MessageType.Post]: shared('FeedItem'),
  [MessageType.Article]: shared('FeedItem'),
  [MessageType.Profile]: shared('User'),
  [MessageType.Opportunity]: shared('Opportunity'),
  [MessageType.Guide]: shared('Guide'),
  [MessageType.Course]: shared('Course'),
  [MessageType.UpToDateSummary]: shared('UpToDateSummary'),
  [MessageType.Group]: shared('Group'),
  [MessageType.Meetup]: shared('Meetup'),
  [MessageType.MedWord]: shared('MedWord'),
  [MessageType.Academy]: shared('Academy'),
  [MessageType.Tag]: shared('Tag'),
};
/** A text, a picture, or both. */
const bubble = null;

/** What draws each kind of message. */
export const messageRows: Record<MessageType, MessageRow | typeof bubble> = {
  ...sharedRows,
  [MessageType.Chat]: bubble,
  [MessageType.Image]: bubble,
  [MessageType.ExternalLink]: bubble,
  [MessageType.Medicine]: bubble,
  [MessageType.Consultation]: bubble,
  [MessageType.Default]: bubble,
  [MessageType.ConsultationPatient]: row(ConsultationMessage),
  [MessageType.DoctorAdvice]: row(DoctorAdviceMessage),
  [MessageType.Rating]: row(CommentMessage),
  [MessageType.FollowUpReminder]: row(FollowUpReminderMsg),
  [MessageType.PhoneFollowUpReminder]: row(FollowUpReminderMsg),
  [MessageType.Audio]: row(AudioMessage, { containerStyle: undefined }),
  [MessageType.SurveyRequest]: row(SurveyMessage),
  [MessageType.SurveyResult]: row(SurveyResultMessage),
  [MessageType.Prescription]: row(PrescriptionMessage),
  [MessageType.Pharmacy]: row(AdviceMessage),
  [MessageType.PrescriptionFailVerify]: row(PrescriptionReject),
  [MessageType.PrescriptionPassVerify]: row(PrescriptionApproved),
  [MessageType.FeedItem]: row(PatientEduResourceMsgCard),
  [MessageType.CareCourse]: row(PatientEduResourceMsgCard, { isCourse: true }),
  [MessageType.ConsultationCouponGift]: row(ConsultationCouponCard),
  [MessageType.FollowUpPlan]: interrupting(row(FollowUpPlanMessage)),
  [MessageType.PainManagement]: interrupting(row(PainManagementMsg)),
  [MessageType.ConsultationStart]: interrupting(row(TipMsg, { start: true })),
  [MessageType.ConsultationEnd]: row(TipMsg, { start: false }),
};
