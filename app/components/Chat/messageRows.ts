import type { ComponentType } from 'react';
import { MessageType } from '../../state/messages/messageTypes';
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
import { sharedPages } from './openShared';
import type { CardProps } from './rowProps';
import { ShareMessage } from './ShareMessage';

/** The row of a kind of message, with what only this kind gets beside `CardProps`. */
const row = <Further extends object>(
  Row: ComponentType<CardProps & Further>,
  ...[further]: object extends Further
    ? [further?: Further & Partial<CardProps>]
    : [further: Further & Partial<CardProps>]
) => ({ Row: Row as ComponentType<CardProps>, further });

/** Kinds that are missing here are texts and pictures. */
export const messageRows: Partial<Record<string, ReturnType<typeof row>>> = {
  ...Object.fromEntries(Object.keys(sharedPages).map((kind) => [kind, row(ShareMessage)])),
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
  [MessageType.FollowUpPlan]: row(FollowUpPlanMessage),
  [MessageType.PainManagement]: row(PainManagementMsg),
  [MessageType.ConsultationStart]: row(TipMsg, { start: true }),
  [MessageType.ConsultationEnd]: row(TipMsg, { start: false }),
};
