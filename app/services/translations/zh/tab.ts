export const tab = {
  network: '好友',
  colleague: '同事',
  education: '知识',
  msg: '消息',
  main: '首页',
  uptodate: 'UpToDate',
  zirezo: 'ZirEzo',
  me: '我',
  academy: '学院',
  circle: '发现',
  residency: '规培',
  studio: '工作室',
};
