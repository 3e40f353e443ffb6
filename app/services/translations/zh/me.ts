export const me = {
  profile: '个人主页',
  setting: '设置',
  article: '文章',
  following: '关注',
  own: '我',
  friend: '人脉',
  fans: '粉丝',
  visitor_name: '登录/注册',
};
