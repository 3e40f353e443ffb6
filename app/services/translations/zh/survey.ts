export const survey = {
  single: '单选',
  multiple: '多选',
  text: '问答题',
  all: '综合题',
  optional: '选填',
  detail: '问题详情',
  pending: '未填写',
};
