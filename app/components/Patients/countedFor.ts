import type { PatientCountQuery } from '../../services/api/endpoints/patients';

/** Counts leave out who is on the follow-up plan already that patients are picked for. */
export const countedFor = (from: string, fptId?: string): PatientCountQuery => ({
  ...(from === 'followUpPlan' && { filterInPlanPts: true }),
  ...(fptId && { fptId }),
});
