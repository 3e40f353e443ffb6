import { OSS_TYPE } from '../../../services/constants/uploads';
import { getPrivateUrl } from '../../../services/uploads/privateUrl';
import type { PatientMedRecord } from '../../../state/patientCare/patientRecords';

const IMAGE_FILE_TYPES = ['JPEG', 'JPG', 'PNG', 'GIF', 'BMP'];
/**
 * Until this time the files were stored in folders named by the patient's id. Newer ones are in folders named by the id
 * of the patient's own account.
 */
const LAST_IN_PATIENT_FOLDERS = 1_653_523_200_000;

export const isPictureFile = ({ Type = '' }: PatientMedRecord) => IMAGE_FILE_TYPES.includes(Type.toUpperCase());

export const folderOf = ({ CreatedDate = 0, PatientId = '' }: PatientMedRecord, userId = '') =>
  CreatedDate > LAST_IN_PATIENT_FOLDERS ? userId : PatientId;

/** A signed address at which the file can be read, or an empty text. */
export const addressOf = (record: PatientMedRecord, userId?: string) =>
  getPrivateUrl(OSS_TYPE.MedicalRecord, folderOf(record, userId), `medRecords/${record.FileName}`);
