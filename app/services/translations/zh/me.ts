export const me = {
  followees: '关注',
  friends: '好友',
  language: '语言',
  profile: '个人主页',
  setting: '设置',
  logout: '退出登录',
  article: '文章',
  following: '关注',
  own: '我',
  friend: '人脉',
  fans: '粉丝',
  visitor_name: '登录/注册',
};
