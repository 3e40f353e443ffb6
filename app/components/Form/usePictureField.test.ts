import { act, renderHook } from '@testing-library/react-native';
import { uploadMutipleImages } from '../../services/uploads/uploadFiles';
import { usePictureField } from './usePictureField';

jest.mock('../../services/uploads/uploadFiles');
const upload = jest.mocked(uploadMutipleImages);
const sentPaths = () => upload.mock.calls.map(([[{ path }]]) => path);

test('a form gets the names once all pictures are stored, and sends only what is missing', async () => {
  const { result, rerender } = renderHook((names: string[]) => usePictureField('Cert', names), { initialProps: [] });
  // The record is read anew while the form is open.
  rerender(['2024-3-7/old.jpg']);
  act(() => result.current.add([{ path: '/tmp/a.jpg' }, { path: '/tmp/b.png' }]));
  upload.mockResolvedValueOnce([]).mockRejectedValueOnce(new Error('lost')).mockResolvedValue([]);

  await act(() => expect(result.current.upload()).rejects.toThrow());
  const [old, a, b] = result.current.pictures.map(({ name }) => name);
  expect(result.current.progress).toEqual({ [a]: 1, [b]: 'failed' });

  await act(async () => expect(await result.current.upload()).toEqual([old, a, b]));
  expect(sentPaths()).toEqual(['/tmp/a.jpg', '/tmp/b.png', '/tmp/b.png']);
  expect(old).toBe('2024-3-7/old.jpg');
  expect(b).toMatch(/^\d{4}-\d+-\d+\/[\w-]+\.png$/);
});
