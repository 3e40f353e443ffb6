import type { PatientCountQuery } from '../../services/api/endpoints/patients';

/** When patients are picked for a follow-up plan, the counts leave out those who are on it already. */
export const countedFor = (from: string, fptId?: string): PatientCountQuery => ({
  ...(from === 'followUpPlan' && { filterInPlanPts: true }),
  ...(fptId && { fptId }),
});
