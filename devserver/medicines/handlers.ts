import type { Handlers } from '../handlers';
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
  getMedicineDetail: ({ mId }) => medicineInfo(mId),
};
