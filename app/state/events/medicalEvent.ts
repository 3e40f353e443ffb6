/** What happened on a day in the history of medicine, told in the member's language. */
export interface MedicalEvent {
  EventId: string;
  Date?: string;
  Title?: string;
  Description?: string;
  /** Its picture. */
  FileName?: string;
}
