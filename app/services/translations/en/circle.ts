export const circle = {
  hot_circle: 'Hot Circles',
  you_may_know: 'You May Know',
  hot: 'Hot',
  new: 'New',
  no_follow_feed: 'Follow your friends and see what \nthey are up to',
};
