import { api } from '../../services/api';
import { getUserAwards, removeAward, saveAward } from '../achievement/actions';
import { ask } from '../requests';
import { settle, signedInStore } from '../testStore';
import { getUserProfessions, removePublication, saveProfession, savePublication } from './actions';

jest.mock('../../services/api');

const ids = (rows: readonly { kqvId?: string }[]) => rows.map(({ kqvId }) => kqvId).join('');

test('a position is found at its place after saving, and the next page neither misses nor repeats one', async () => {
  const store = signedInStore();
  const positions = () => ids(store.getState().experience.professions);
  const onServer = [9, 8, 7, 6, 5, 4].map((StartDate) => ({ kqvId: String(StartDate), StartDate }));
  jest.mocked(api.getUserProfessions).mockImplementation(async ({ skip = 0, take } = {}) => {
    return onServer.slice(skip, skip + take!);
  });
  store.dispatch(getUserProfessions({ skip: 0, take: 3 }));
  await settle();

  const save = async (entry: { kqvId?: string; StartDate: number }) => {
    const saved = { ...entry, kqvId: entry.kqvId ?? 'n' };
    jest.mocked(api.saveProfession).mockResolvedValueOnce(saved);
    expect(await ask(store.dispatch, saveProfession(entry))).toBe('done');
    return saved;
  };
  // It belongs further down than the rows that are held.
  onServer.splice(5, 0, await save({ StartDate: 4.5 }));
  for (let page = 0; page < 3; page += 1) {
    store.dispatch(getUserProfessions({ take: 3 }));
    await settle();
  }
  expect([...positions()].sort().join('')).toBe('456789n');
  await save({ kqvId: '5', StartDate: 10 });
  expect(positions().startsWith('598')).toBe(true);

  // More than a page of them are new.
  for (const kqvId of ['a', 'b', 'c', 'd']) onServer.unshift(await save({ kqvId, StartDate: 11 }));
  for (const paging of [{ skip: 0 }, {}, {}, {}]) {
    store.dispatch(getUserProfessions({ take: 3, ...paging }));
    await settle();
  }
  expect([...positions()].sort().join('')).toBe('456789abcdn');
});

test('what could not be removed is back where it was, and counts again', async () => {
  const [one, two, three] = ['1', '2', '3'].map((kqvId) => ({ kqvId, AwardName: kqvId }));
  const store = signedInStore({ profile: { awardTotal: 3, publicationTotal: 1 } });
  jest.mocked(api.getUserAwards).mockResolvedValue([one, two, three]);
  store.dispatch(getUserAwards({ skip: 0 }));
  await settle();
  const shown = () => [ids(store.getState().achievement.awardsList), store.getState().profile.awardTotal];

  let refuse: (error: Error) => void;
  jest.mocked(api.removeAward).mockReturnValueOnce(new Promise((_resolve, reject) => (refuse = reject)));
  const outcome = ask(store.dispatch, removeAward({ AwardId: '2' }, two));
  expect(shown()).toEqual(['13', 2]);
  refuse!(new Error('no'));
  expect(await outcome).toBe('failed');
  expect(shown()).toEqual(['123', 3]);

  // An empty id stands for a new award.
  jest.mocked(api.saveAward).mockResolvedValueOnce({ kqvId: '4' });
  jest.mocked(api.getAwardSummary).mockResolvedValue({ Total: 4 });
  await ask(store.dispatch, saveAward({ kqvId: '', AwardName: 'new' }));
  expect(shown()).toEqual(['4123', 4]);

  const paper = { kqvId: 'p', Info: 'paper' };
  jest.mocked(api.removePublication).mockRejectedValueOnce(new Error('no'));
  await ask(store.dispatch, removePublication('p', paper));
  const { experience, profile } = store.getState();
  expect([experience.publications, profile.publicationTotal]).toEqual([[paper], 1]);
});

test('what was just saved is the latest at once, unless a later one is known', async () => {
  const store = signedInStore();
  jest.mocked(api.getPublicationSummary).mockRejectedValue(new Error('no answer'));
  const latest = async (pub: { kqvId: string; PublishDate?: number }) => {
    jest.mocked(api.savePublication).mockResolvedValueOnce(pub);
    await ask(store.dispatch, savePublication({ ...pub, kqvId: '' }));
    return store.getState().profile.latestPub.kqvId;
  };
  expect(await latest({ kqvId: 'undated' })).toBe('undated');
  expect(await latest({ kqvId: 'new', PublishDate: 2 })).toBe('new');
  expect(await latest({ kqvId: 'old', PublishDate: 1 })).toBe('new');
});

test('changes of one entry arrive in their order, and nothing waits to be added once more', async () => {
  const store = signedInStore();
  const sent = jest.mocked(api.savePublication);
  let answer = () => {};
  for (const kqvId of ['1', undefined]) {
    sent.mockClear().mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve(null))));
    for (const Info of ['first', 'second']) store.dispatch(savePublication({ kqvId, Info }));
    await settle();
    expect(sent).toHaveBeenCalledTimes(kqvId ? 1 : 2);
    answer();
    await settle();
    expect(sent).toHaveBeenCalledTimes(2);
  }
});
