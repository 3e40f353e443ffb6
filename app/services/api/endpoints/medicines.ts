import type { MedicineCategory, MedicineInfo, MedicineSummary } from '../../../state/medicine/medicineRecords';
import type {
  Drug,
  NewPharmacyPrescription,
  NewPrescription,
  PharmacyPrescription,
  Prescription,
} from '../../../state/medicine/prescriptionRecords';
import type { Paging } from '../../../state/paging';
import { get, getIfAny } from '../operations';
import { once, seen } from '../once';

const looks = () => import('../arrived/careChats');

type CategoryPage = { Categories?: MedicineCategory[] };
type MedicinePage = { Medicines?: MedicineSummary[] };
type Search = Paging & { st: string };
type InCategory = Paging & { primaryId: string; secondaryId?: string; pageSize?: number };

export const medicines = {
  // Medicine
  getMedicineDetail: get<{ mId: string }, MedicineInfo>('/Medicine/GetMedicineDetail'),
  getPrimaryMedCategory: get<{ take: number }, CategoryPage>('/Medicine/GetPrimaryMedCategory'),
  getSecondMedCategoryByPid: get<Paging & { primaryId: string }, CategoryPage>('/Medicine/GetSecondMedCategoryByPid'),
  getMedicineByCategoryId: get<InCategory, MedicinePage>('/Medicine/GetMedicineByCategoryId'),
  searchMedicine: get<Search, MedicinePage>('/Medicine/MedicineSearch'),
  getDrugs: get<Search, { Drugs?: Drug[] }>('/Medicine/GetDrugs'),

  // Prescription
  getPrescriptionDetail: getIfAny<{ pId: string }, Prescription | null>('/Prescription/GetPrescriptionDetail'),
  createPrescription: once<NewPrescription, { PrescriptionId: string } | null>(
    '/Prescription/CreatePrescription',
    seen(looks, 'prescription'),
  ),

  // Pharmacy
  /** A list of one. */
  getPharmacyPrescriptionDetail: get<{ pId: string }, { Prescriptions?: PharmacyPrescription[] }>(
    '/Pharmacy/GetPrescriptionDetail',
  ),
  createPharmacyPrescription: once<NewPharmacyPrescription, { PrescriptionId: string } | null>(
    '/Pharmacy/CreatePrescription',
    seen(looks, 'advice'),
  ),
};
