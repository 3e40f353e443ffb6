import type { ValueOf } from '../../utils/valueOf';

export const MessageType = {
  Chat: 'Chat',
  Image: 'Image',
  Post: 'Post',
  Article: 'Article',
  Profile: 'Profile',
  Opportunity: 'Opportunity',
  Guide: 'Guide',
  Course: 'Course',
  ExternalLink: 'ExternalLink',
  UpToDateSummary: 'UpToDateSummary',
  Medicine: 'Medicine',
  Group: 'Group',
  Meetup: 'Meetup',
  MedWord: 'MedWord',
  Academy: 'Academy',
  Tag: 'Tag',
  Consultation: 'Consultation',
  ConsultationPatient: 'ConsultationPatient',
  DoctorAdvice: 'DoctorAdvice',
  Rating: 'Rating',
  FollowUpReminder: 'FollowUpReminder',
  PhoneFollowUpReminder: 'PhoneFollowUpReminder',
  Audio: 'Audio',
  SurveyRequest: 'SurveyRequest',
  SurveyResult: 'SurveyResult',
  Prescription: 'Prescription',
  Pharmacy: 'Pharmacy',
  PrescriptionFailVerify: 'PrescriptionFailVerify',
  PrescriptionPassVerify: 'PrescriptionPassVerify',
  FeedItem: 'FeedItem',
  CareCourse: 'CareCourse',
  ConsultationCouponGift: 'ConsultationCouponGift',
  FollowUpPlan: 'FollowUpPlan',
  PainManagement: 'PainManagement',
  ConsultationStart: 'ConsultationStart',
  ConsultationEnd: 'ConsultationEnd',
  Default: 'Default',
} as const;
export type MessageType = ValueOf<typeof MessageType>;

/** The kinds that carry a prescription or the result of its verification. */
export const PRESCRIPTION_TYPES: readonly string[] = [
  MessageType.Prescription,
  MessageType.PrescriptionFailVerify,
  MessageType.PrescriptionPassVerify,
];
