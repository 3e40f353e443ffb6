import ReactNativeBlobUtil from 'react-native-blob-util';
import { showRootToast } from '../utils/rootToast';
import { downloadFile } from './downloadFile';

jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: { config: jest.fn(), fs: { dirs: { DocumentDir: '/documents' } }, ios: { previewDocument: jest.fn() } },
}));
jest.mock('../utils/rootToast', () => ({ showRootToast: jest.fn() }));

const answerWith = (status: number) =>
  jest.mocked(ReactNativeBlobUtil.config).mockReturnValue({
    fetch: async () => ({ info: () => ({ status }), flush: jest.fn() }),
  } as never);
const shown = () => jest.mocked(ReactNativeBlobUtil.ios.previewDocument).mock.calls.map(([path]) => path);

test('a file never leaves its folder, keeps its whole name, and is shown once it is there', async () => {
  answerWith(200);
  for (const name of ['CT #2? 肺.pdf', '../../Library/a.pdf']) await downloadFile('https://example.org/a', name, 'pdf');
  expect(shown()).toEqual(['/documents/CT #2? 肺.pdf', '/documents/.._.._Library_a.pdf']);
  expect(jest.mocked(showRootToast).mock.calls).toEqual([['Download Success'], ['Download Success']]);
});

test('an address that has expired is a failed download', async () => {
  jest.clearAllMocks();
  answerWith(403);
  await downloadFile('https://example.org/a', 'a.pdf', 'pdf');
  expect(shown()).toEqual([]);
  expect(showRootToast).toHaveBeenCalledWith('Download Failed', true);
});
