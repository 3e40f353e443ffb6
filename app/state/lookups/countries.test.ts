import { api } from '../../services/api';
import { settle, signedInStore } from '../testStore';
import { getCountries } from './actions';

jest.mock('../../services/api');

test('further countries follow those held, and the first ones asked for anew take their place', async () => {
  const countries = ['China', 'USA', 'France'].map((Code) => ({ Code, Name: {} }));
  jest.mocked(api.getAllCountries).mockImplementation((async ({ skip }: { skip: number }) => ({
    Countries: countries.slice(skip, skip + 2),
    Total: 3,
  })) as never);
  const store = signedInStore();
  const ask = async (skip?: number) => {
    store.dispatch(getCountries(skip));
    await settle();
    return store.getState().commonData.countries.map(({ Code }) => Code);
  };
  await settle();
  expect(await ask()).toEqual(['China', 'USA']);
  expect(await ask()).toEqual(['China', 'USA', 'France']);
  expect(await ask(0)).toEqual(['China', 'USA']);
});
