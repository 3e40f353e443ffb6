/*
 * Keeps sample files of patients' medical records and lists them for a doctor. Each record knows
 * the folder of its file in the private storage, which goes out only as part of a signed address.
 * That address is made when the list is asked for, and only for pictures; other files are listed
 * without a preview.
 */
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { PatientMedRecord } from '../../app/state/patientCare/patientRecords';
import { storageHostOf } from '../../app/utils/storageHost';
import { DAY } from '../../app/utils/timeSpans';
import type { Handlers } from '../handlers';
import { pageOf } from '../paging';
import { collection } from '../records';
import { signedAddress } from '../storage/objects';
import { patientFor, patients } from './patients';

/** A file of a patient's medical records; the folder holds it in the private storage. */
interface StoredRecord extends PatientMedRecord {
  folder: string;
}
const medicalRecords = collection<StoredRecord>('medical-record');

const PRIVATE_BUCKET = 'halvora-private';
/**
 * Upper and lower case both count, and the ending must close the name: scan.JPG is a picture,
 * scan.jpg.pdf is not.
 */
const PICTURE = /\.(jpe?g|png)$/i;
/** Files since this date lie in folders with the id of the patient's account, older ones with the patient's id. */
const NEW_FOLDERS = Date.UTC(2022, 4, 26);

type Row = [file: string, daysAgo: number, size: number, title?: NameByLanguage];

const uploads: Record<string, Row[]> = {
  'wang-xiuying': [
    ['knee-x-ray.jpg', 3, 842_000],
    ['blood-count.jpg', 12, 512_300],
    ['orthopaedics-report.pdf', 40, 96_400, { en: 'Orthopaedics report', zh: '骨科门诊报告' }],
    ['physiotherapy-plan.docx', 65, 31_200, { en: 'Physiotherapy plan', zh: '康复治疗计划' }],
    ['bone-density.PDF', 1900, 88_700, { en: 'Bone density', zh: '骨密度检查' }],
  ],
  'li-min': [['headache-diary.png', 1, 1_240_000]],
};

export function addSampleMedicalRecords() {
  for (const [PatientId, files] of Object.entries(uploads)) {
    for (const [FileName, daysAgo, Size, Title] of files) {
      const CreatedDate = Date.now() - daysAgo * DAY;
      // The id is made of the patient and the file name, so two files of one patient need
      // different names or the second would replace the first.
      medicalRecords.put(`${PatientId}-${FileName}`, {
        kqvId: `${PatientId}-${FileName}`,
        PatientId,
        FileName,
        Title,
        CreatedDate,
        Type: FileName.split('.').pop(),
        Size,
        UploadedBy: Title ? 'Doctor' : 'Patient',
        folder: CreatedDate > NEW_FOLDERS ? (patients.get(PatientId)?.UserId ?? '') : PatientId,
      });
    }
  }
}

export const medicalRecordHandlers: Handlers = {
  getPatientMedRecords({ pId, ...paging }, { account, host }) {
    // Records are matched by the id that patientFor returns, not by the one in the request.
    const { PatientId } = patientFor(account, pId);
    const found = medicalRecords.filter((record) => record.PatientId === PatientId);
    // Takes the folder out of every record, with or without a preview. It runs after paging, so
    // addresses are signed only for the files on the page.
    const recordFor = ({ folder, ...record }: StoredRecord): PatientMedRecord => {
      if (!PICTURE.test(record.FileName ?? '')) return record;
      // Only the path is signed; the storage host that belongs to the host of the request is put
      // in front afterwards.
      const address = signedAddress(PRIVATE_BUCKET, `patient/${folder}/medRecords/${record.FileName}`);
      return { ...record, PreviewImage: storageHostOf(host) + address };
    };
    return { Records: pageOf(found, paging).map(recordFor), Total: found.length };
  },
};
