import { type Handlers, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { matcher } from '../search/matching';
import { allMedicines, medicineInfo, medicinesIn, primaryCategories, secondaryCategories } from './library/library';

export const medicinesHandlers: Handlers = {
  getPrimaryMedCategory: (paging) => ({ Categories: pageOf(primaryCategories, paging) }),
  getSecondMedCategoryByPid: ({ primaryId, ...paging }) => ({
    Categories: pageOf(secondaryCategories(primaryId), paging),
  }),
  getMedicineByCategoryId: ({ primaryId, secondaryId, ...paging }) => ({
    Medicines: pageOf(medicinesIn(primaryId, secondaryId), paging),
  }),
  searchMedicine: ({ st, ...paging }) => {
    const matches = matcher(st);
    return {
      Medicines: pageOf(
        allMedicines.filter(({ Name }) => matches(Name)),
        paging,
      ),
    };
  },
  getMedicineDetail({ mId }) {
    const info = medicineInfo(mId);
    if (!info) throw new Refusal('This medicine is not in the library.', '药品库中没有该药品。');
    return info;
  },
};
