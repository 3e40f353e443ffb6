import { get, post } from '../http';

export const medicines = {
  // Medicine
  getMedicineDetail: get('/Medicine/GetMedicineDetail'),
  getPrimaryMedCategory: get('/Medicine/GetPrimaryMedCategory'),
  getSecondMedCategoryByPid: get('/Medicine/GetSecondMedCategoryByPid'),
  getMedicineByCategoryId: get('/Medicine/GetMedicineByCategoryId'),
  searchMedicine: get('/Medicine/MedicineSearch'),
  getDrugs: get('/Medicine/GetDrugs'),

  // Prescription
  getPrescriptionDetail: get('/Prescription/GetPrescriptionDetail'),
  createPrescription: post('/Prescription/CreatePrescription'),

  // Pharmacy
  getPharmacyPrescriptionDetail: get('/Pharmacy/GetPrescriptionDetail'),
  createPharmacyPrescription: post('/Pharmacy/CreatePrescription'),
};
