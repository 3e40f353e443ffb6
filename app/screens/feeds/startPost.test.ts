import { PostMenu } from '../../components/ActionSheet/PostMenu';
import { ShowGuidePop } from '../../components/Guide/ShowGuidePop';
import { openScene } from '../../navigations/navigation';
import { VerifyStatusEnums } from '../../state/accounts/userEnums';
import type { RootState } from '../../state/rootReducer';
import { showRootToast } from '../../utils/rootToast';
import { startPost } from './startPost';

jest.mock('../../components/ActionSheet/PostMenu', () => ({ PostMenu: { onOpen: jest.fn() } }));
jest.mock('../../components/Guide/ShowGuidePop', () => ({ ShowGuidePop: { show: jest.fn() } }));
jest.mock('../../navigations/navigation');
jest.mock('../../utils/rootToast');

const outcomes = { toast: showRootToast, verify: ShowGuidePop.show, menu: PostMenu.onOpen, composer: openScene };
const { Tentative, Verified } = VerifyStatusEnums;

test.each([
  ['toast', 'USA', Tentative, { CreatePost: true }],
  ['composer', 'CN', Tentative, { CreatePost: true }],
  ['verify', 'USA', Verified, null],
  ['verify', 'CN', Verified, { ManageOpportunity: true }],
  ['menu', 'CN', Verified, { CreatePost: true, ManageAffiliationOpportunity: true }],
  ['composer', 'USA', Verified, { CreatePost: true, ManageOpportunity: false }],
])('%s for a member in %s who is %s and may %p', (expected, appCountry, status, permissions) => {
  jest.clearAllMocks();
  startPost({ auth: { appCountry }, users: { status, permissions } } as RootState);
  const happened = Object.entries(outcomes).filter(
    ([, outcome]) => jest.mocked(outcome as jest.Mock).mock.calls.length,
  );
  expect(happened.map(([name]) => name)).toEqual([expected]);
});
