import { render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { latestUsageCalls } from '../platform/usageAnalytics';
import { analytics } from '../services/analytics';
import { signedInStore } from '../state/testStore';
import { initApp } from './initApp';

jest.mock('../services/api');
jest.useFakeTimers();

test('the page that a start begins with is told to the analytics', () => {
  const Page = initApp(() => {
    useEffect(() => analytics.onPageStart('feeds'), []);
    return null;
  });
  render(
    <Provider store={signedInStore()}>
      <Page />
    </Provider>,
  );
  expect(latestUsageCalls()).toContainEqual(expect.objectContaining({ operation: 'onPageStart', values: ['feeds'] }));
});
