import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { api } from '../../../services/api';
import { action } from '../../../state/requests';
import { signedInStore } from '../../../state/testStore';
import { UPTODATE_LOGIN } from '../../../state/uptodate/actions';
import { search_domain } from '../../../state/uptodate/utdConstants';
import UpToDateDetail from './UpToDateDetail';

jest.mock('../../../services/api');

const article = `${search_domain}/contents/headache`;
const page = () => screen.UNSAFE_queryByType('WebView' as never)?.props;
const arrive = (title: string, url: string) =>
  act(() => page()!.onNavigationStateChange({ title, url, loading: false }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an article waits for a new session by itself, also when the clock was put back, stays through the next one, and counts what is read', () => {
  jest.mocked(api.readUtd).mockResolvedValue(undefined);
  const data = { cookie: ['session=1'], UpdUserName: 'library', UpdPassword: 'secret' };
  const store = signedInStore({
    storage: { showUpdLoginHelpModal: false },
    uptodate: { loadStatus: true, loadEndTime: Date.now() + 3_600_000 },
  });
  store.dispatch(action(UPTODATE_LOGIN.SUCCESS, { data }));
  render(
    <Provider store={store}>
      <UpToDateDetail url={article} title="Headache" />
    </Provider>,
  );
  expect(page()).toBeUndefined();
  act(() => void jest.advanceTimersByTime(3001));
  expect(page()).toBeDefined();
  act(() => void store.dispatch(action(UPTODATE_LOGIN.SUCCESS, { data })));
  act(() => void store.dispatch(action(UPTODATE_LOGIN.FAILURE)));
  expect(page()).toBeDefined();

  arrive('Headache in adults', `${article}#treatment`);
  arrive('Sign in', `${search_domain}/login?from=headache`);
  arrive('Elsewhere', 'https://example.org/');
  arrive('Gout', `${search_domain}/contents/gout%20attack`);
  expect(jest.mocked(api.readUtd).mock.calls).toEqual([[{ Url: `${search_domain}/contents/gout attack` }]]);
});
