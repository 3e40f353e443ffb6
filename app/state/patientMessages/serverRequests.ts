import type { CareSessionType } from '../../services/constants/content';
import type { OfSession } from '../chat/chatRecords';
import type { MessageType } from '../messages/messageTypes';

/** What a doctor sends to a patient, by kind. */
export type NewCareMessage = OfSession &
  (
    | { Type?: typeof MessageType.Default; Content: string }
    | { Type: typeof MessageType.Image; PictureFileName: string; Original?: boolean }
    /** `Duration` in seconds. */
    | { Type: typeof MessageType.Audio; AudioFileName: string; Duration: number }
    /** Made from the template with that id. */
    | {
        Type: typeof MessageType.SurveyRequest | typeof MessageType.FollowUpPlan | typeof MessageType.PainManagement;
        EntityId: string;
      }
  );

/** The chat between a patient and a doctor who have none yet. */
export interface CareChatOfUsers {
  Participants: ({ PatientId: string; Role: 'Patient' } | { DoctorId: string; Role: 'Doctor' })[];
  Type: CareSessionType;
  Take: number;
}
