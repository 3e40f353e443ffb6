import { get, post } from '../http';

export const points = {
  // Point
  getTransactions: get('/Point/GetTransactions'),
  getRewardPointTasks: get('/Point/GetRewardPointTasks'),
  getMyPoints: post('/Point/GetMyPoints'),

  // Order
  getMyOrders: get('/Order/GetMyOrders'),
  placeOrder: post('/Order/PlaceOrder'),
  redeemVirtuelItem: post('/Order/RedeemVirtuelItem'),

  // Store
  getAvailableStoreItems: get('/Store/GetAvailableStoreItems'),

  // Recognition
  getBadgesByMemberId: get('/Recognition/GetBadgesByMemberId'),
  getMyUnachievedBadges: get('/Recognition/GetMyUnachievedBadges'),
  getRecognitionsByMemberIdAndBadgeId: get('/Recognition/GetRecognitionsByMemberIdAndBadgeId'),
};
