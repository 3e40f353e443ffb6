import { api } from '../../services/api';
import { isDecided, type RequestError } from '../../services/api/http';
import { MessageType } from '../messages/messageTypes';

/** A medication advice comes as the only one of a list. */
export const readAdvice = async (pId: string) => (await api.getPharmacyPrescriptionDetail({ pId }))?.Prescriptions?.[0];

/** The pharmacist's verdict does not say whether it is on a prescription or on a medication advice. */
export async function readEither(pId: string) {
  const prescription = await api.getPrescriptionDetail({ pId }).catch((error: RequestError) => {
    if (!isDecided(error)) throw error;
    return null;
  });
  if (prescription) return { kind: MessageType.Prescription, record: prescription };
  return { kind: MessageType.Pharmacy, record: await readAdvice(pId) };
}
