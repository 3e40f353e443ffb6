export const medicine = {
  select_medicine: 'Add Medications',
  medicine_categories: 'Category',
  search_medicine_placeholder: 'Please enter medicine name',
  selected_prev: '',
  selected_num: 'selected',
  limit_num: 'Limited to 10',
  pandect: 'Medicine Pandect',
  preface: 'Preface',
  prefaceCreator: 'Wenyuan Lin, Ruolan Zhou',
  prefaceDate: 'September 2020',
};
