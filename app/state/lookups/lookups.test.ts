import { api } from '../../services/api';
import { settle, signedInStore } from '../testStore';
import * as lookup from './actions';

jest.mock('../../services/api');

test('further countries follow those held, and the first ones asked for anew take their place', async () => {
  const countries = ['China', 'USA', 'France'].map((Code) => ({ Code, Name: {} }));
  jest.mocked(api.getAllCountries).mockImplementation((async ({ skip }: { skip: number }) => ({
    Countries: countries.slice(skip, skip + 2),
    Total: 3,
  })) as never);
  const store = signedInStore();
  const ask = async (skip?: number) => {
    store.dispatch(lookup.getCountries(skip));
    await settle();
    return store.getState().commonData.countries.map(({ Code }) => Code);
  };
  await settle();
  expect(await ask()).toEqual(['China', 'USA']);
  expect(await ask()).toEqual(['China', 'USA', 'France']);
  expect(await ask(0)).toEqual(['China', 'USA']);
  expect(store.getState().commonData.totalCountry).toBe(3);
});

test('what lies below a specialty or a department is asked for by its id, and sizes without one', async () => {
  jest.mocked(api.getSubSpecialties).mockImplementation(async ({ sId }) => [{ kqvId: `below ${sId}`, Name: {} }]);
  jest.mocked(api.getSubDepartments).mockImplementation(async ({ dId }) => [{ kqvId: `below ${dId}`, Name: {} }]);
  jest.mocked(api.getEmployeeSize).mockResolvedValue([{ Name: '1-10', DisplayText: {} }]);
  const store = signedInStore();
  for (const asked of [lookup.getSubSpecialty('heart'), lookup.getSubDepartment('ward'), lookup.getEmployeeSize()])
    store.dispatch(asked);
  await settle();
  expect(store.getState().commonData).toMatchObject({
    subSpecialties: [{ kqvId: 'below heart' }],
    subDepartments: [{ kqvId: 'below ward' }],
    employeeSize: [{ Name: '1-10' }],
  });
});

test.each([
  ['hospitals', 'getHospitals', lookup.getHospital],
  ['schools', 'getSchools', lookup.getSchool],
] as const)('%s are found by a text, and without one the server is not asked', async (list, operation, find) => {
  const search = jest.mocked(api[operation]).mockResolvedValue([{ Id: 'found', Name: {} }]);
  const store = signedInStore();
  store.dispatch(find({ st: 'Union' }));
  await settle();
  expect(store.getState().commonData[list]).toEqual([{ Id: 'found', Name: {} }]);
  store.dispatch(find());
  await settle();
  expect(store.getState().commonData[list]).toEqual([]);
  expect(search).toHaveBeenCalledTimes(1);
  expect(search).toHaveBeenCalledWith({ st: 'Union', skip: 0, take: 20 });
});
