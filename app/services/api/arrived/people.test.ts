/*
 * Checks two rules: a missing row proves a removal only in a complete list, and declined papers do
 * not count as stored.
 */
import { api } from '..';
import * as looks from './people';

jest.mock('..');

const server = jest.mocked(api);
const li = { UserId: 'li', MemberId: 'li' };

test('somebody is gone from a list only if that is there in full', async () => {
  const isRemoved = (Total: number) => {
    server.getAssociationMembers.mockResolvedValueOnce({ Members: [li], Total });
    return looks.removedMember({ UserIdToRemove: 'wang', AssociationId: 'pain' });
  };
  // One member of one is the whole list, so wang is gone. One of two leaves a row unseen, which
  // could be wang.
  expect([await isRemoved(1), await isRemoved(2)]).toEqual([true, false]);

  // Whoever looks after no association any more sees no applications.
  server.getUserInstitutions.mockResolvedValueOnce({ Associations: [] });
  expect(await looks.archived({ PetitionId: 'p1' })).toBe(false);
});

test('papers that were declined can be handed in again as they are', async () => {
  const [fileNames, practice] = [['id.jpg'], { QualificationFilenames: ['a'], FrontViewFilenames: ['id.jpg'] }];
  const areStored = async (Status: string, FrontViewFilenames = ['id.jpg']) => {
    const papers = { ...practice, FrontViewFilenames, CertFilenames: fileNames };
    // The same status is set for the identity and the practice papers, so "Failed" declines both
    // at once.
    server.getProfileAndCompleteness.mockResolvedValue({ ...li, ...papers, Status, ServiceAuthStatus: Status });
    return [await looks.identityPapers({ fileNames }), await looks.practicePapers(practice)].map(Boolean);
  };
  expect(await areStored('PendingVerify')).toEqual([true, true]);
  expect(await areStored('Failed')).toEqual([false, false]);
  // Only the front view differs, which belongs to the practice papers, so the identity papers are
  // still found.
  expect(await areStored('PendingVerify', ['other.jpg'])).toEqual([true, false]);
});
