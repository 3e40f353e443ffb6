import { api } from '../../services/api';

/** A medication advice comes as the only one of a list. */
export const readAdvice = async (pId: string) => (await api.getPharmacyPrescriptionDetail({ pId }))?.Prescriptions?.[0];
