import { api } from '..';
import * as looks from './resume';

jest.mock('..');

const server = jest.mocked(api);

const clinic = { Id: 'haiyun', Name: { en: 'Haiyun', zh: '海云' } };
const heart = { kqvId: 'heart', Name: { en: 'Heart', zh: '心' } };

/** The pickers hand over what their lists tell; an entry that comes back names its institution and no more. */
test.each<[string, Partial<Parameters<typeof looks.profession>[0]>, boolean]>([
  ['as it was sent', {}, true],
  ['with a blank at the end', { Description: 'Ward 3 ' }, true],
  ['at another institution', { Group: { Id: 'lighthouse', Name: { en: 'Lighthouse' } } }, false],
  ['without its department', { Department: { Id: '', Name: '' } }, false],
  ['without its description', { Description: '' }, false],
])('a position is found %s: %p', async (_how, changes, isFound) => {
  const held = { Group: clinic, Department: heart, Title: { en: 'Resident', zh: '住院医师' }, Description: 'Ward 3' };
  server.getUserProfessions.mockResolvedValue([{ kqvId: 'p', StartDate: 5, ...held }]);
  const Group = { ...clinic, LogoFilename: 'logo.png', Country: 'China', Members: [{ MemberId: 'lin' }] };
  const sent = { ...held, Group, Title: { en: 'Resident' }, StartDate: 5, EndDate: false as const, ...changes };
  expect(Boolean(await looks.profession(sent))).toBe(isFound);
});

test('a text that was emptied is not taken for one that is there in a single language', async () => {
  server.getUserAwards.mockResolvedValue([{ kqvId: 'a', AwardName: 'Prize', Info: { en: 'First', zh: '' } }]);
  expect(await looks.award({ kqvId: 'a', AwardName: 'Prize', Info: '' })).toBeUndefined();
});
