import { setBadgeCountAsync } from 'expo-notifications';
import { runSaga } from 'redux-saga';
import { pushDelivery } from '../../platform/pushDelivery';
import { areaSlices } from '../areas';
import { addSlices, rootReducer } from '../rootReducer';
import { reduceNoticeBadgeNumber } from './appBadgeCount';

jest.mock('expo-notifications', () => ({
  requestPermissionsAsync: async () => ({}),
  setBadgeCountAsync: jest.fn(async () => false),
}));

test('the icon and the push service get the number of what waits for the member, and no alerts', async () => {
  const tellPushService = jest.spyOn(pushDelivery, 'setBadgeNumber');
  addSlices(areaSlices);
  const state = rootReducer(undefined, { type: 'start' });
  Object.assign(state.notification, { messageCount: 3, friendRequestCount: 2, newOpportunityCount: 9 });
  Object.assign(state.patientCare, { waitingConsultationCount: 1 });
  await runSaga({ getState: () => state }, reduceNoticeBadgeNumber).toPromise();
  expect(setBadgeCountAsync).toHaveBeenCalledWith(6);
  expect(tellPushService).toHaveBeenCalledWith(6);
});
