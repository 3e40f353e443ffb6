export const medicine = {
  select_medicine: '选择药物',
  medicine_categories: '药物分类',
  search_medicine_placeholder: '请输入药物名称',
  selected_prev: '已选',
  selected_num: '个',
  limit_num: '最多选择10个药物',
  pandect: '药物总论',
  preface: '序言',
  prefaceCreator: '林文远 周若澜',
  prefaceDate: '2020年09月',
};
