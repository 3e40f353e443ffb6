export const OpportunityType = {
  ClinicalObservation: 'ClinicalObservation',
  Conference: 'Conference',
  Consulting: 'Consulting',
  Internship: 'Internship',
  Speech: 'Speech',
  Patient: 'Patient',
} as const;

export const CONFERENCE = OpportunityType.Conference;
