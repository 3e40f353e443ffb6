import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { showRootToast } from '../utils/rootToast';
import { pickImages } from './imagePicker';
import { dropPickedCopy } from './pictureFile';

jest.mock('../utils/rootToast', () => ({ showRootToast: jest.fn() }));
jest.mock('./fileSize', () => ({ fileSize: async () => 900 }));
jest.mock('./pictureFile', () => ({ dropPickedCopy: jest.fn() }));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: { manipulate: jest.fn() },
}));
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));

const size = { width: 40, height: 30 };
/** What Android's picker tells of pictures that it only copies, and of those that it has compressed. */
const asset = (name: string, mimeType: string) => ({ uri: `file:///${name}.jpeg`, fileName: name, mimeType, ...size });

test('a browser gives no size to what it cannot read as a picture: that is left out', async () => {
  const assets = [{ ...asset('broken.jpg', 'image/jpeg'), width: 0, height: 0 }, asset('a.jpg', 'image/jpeg')];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets } as never);
  const picked = await pickImages('openPicker', { multiple: true, maxFiles: 9 });
  expect(picked.map(({ filename }) => filename)).toEqual(['a.jpg']);
  expect(showRootToast).toHaveBeenCalledWith(expect.any(String), true);
});

test('pictures come in the order in which they were chosen, and as JPEG from the HEIC format of phones', async () => {
  const assets = [asset('a.jpg', 'image/jpeg'), asset('b.HEIC', 'image/heic'), asset('c.heif', 'image/heif')];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets } as never);
  jest.mocked(ImageManipulator.manipulate).mockImplementation((path) => {
    if (String(path).includes('c.heif')) throw new Error('This phone reads no such pictures');
    const saveAsync = async () => ({ uri: 'file:///b.jpg', ...size });
    return { renderAsync: async () => ({ saveAsync }) } as never;
  });

  const picked = await pickImages('openPicker', { multiple: true, maxFiles: 9 });
  expect(picked.map(({ path, filename, mime }) => [path, filename, mime])).toEqual([
    ['file:///a.jpg.jpeg', 'a.jpg', 'image/jpeg'],
    ['file:///b.jpg', 'b.jpg', 'image/jpeg'],
    ['file:///c.heif.jpeg', 'c.heif', 'image/heif'],
  ]);
  // The phone's copy of a converted picture is deleted. It would stay on the phone unseen.
  expect(jest.mocked(dropPickedCopy).mock.calls).toEqual([['file:///b.HEIC.jpeg']]);
  expect(launchImageLibraryAsync).toHaveBeenCalledWith(expect.objectContaining({ orderedSelection: true }));
});
