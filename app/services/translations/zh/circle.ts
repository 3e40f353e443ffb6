export const circle = {
  hot_circle: '热门圈子',
  you_may_know: '可能感兴趣的人',
  hot: '最热',
  new: '最新',
  no_follow_feed: '关注感兴趣的好友，快速查看动态',
};
