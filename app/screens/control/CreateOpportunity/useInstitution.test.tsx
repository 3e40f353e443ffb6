import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { api } from '../../../services/api';
import { settle, signedInStore } from '../../../state/testStore';
import { useInstitution } from './useInstitution';

jest.mock('../../../services/api');
jest.mock('../../../utils/rootToast');

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={signedInStore()}>{children}</Provider>;
const [one, other] = [{ kqvId: 'one' }, { kqvId: 'other' }];

test.each([
  ['can be chosen for a draft without one', [one, other], undefined, { isFixed: false, isSettled: false }],
  ['stays as the draft has it', [one, other], { Id: 'third' }, { isFixed: true, isSettled: true, id: 'third' }],
  ['is the only one that the member represents', [one], undefined, { isFixed: true, isSettled: true, id: 'one' }],
])('the institution %s', async (_, RepGroups, kept, expected) => {
  jest.mocked(api.getMyRepGroups).mockResolvedValue({ Number: RepGroups.length, RepGroups });
  const { result } = renderHook(() => useInstitution({ kept, chosen: kept, isGlobal: false }), { wrapper });
  await act(settle);
  expect(result.current).toMatchObject(expected);
});

test('institutions that could not be loaded are asked for again by a tap', async () => {
  jest.mocked(api.getMyRepGroups).mockRejectedValueOnce(new Error('refused'));
  const { result } = renderHook(() => useInstitution({ kept: undefined, chosen: undefined, isGlobal: false }), {
    wrapper,
  });
  await act(settle);
  expect(result.current.hasNoChoice).toBe(false);
  jest.mocked(api.getMyRepGroups).mockResolvedValue({ Number: 2, RepGroups: [one, other] });
  let choices: unknown;
  await act(async () => void (choices = await result.current.loadChoices()));
  expect(choices).toEqual([one, other]);
});
