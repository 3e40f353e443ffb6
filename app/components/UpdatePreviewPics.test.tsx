import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useEffect } from 'react';
import { type PickedPicture, pickImages } from '../platform/imagePicker';
import { translationsReady } from '../services/translations';
import { UpdatePreviewPics, type UpdatePreviewPicsHandle } from './UpdatePreviewPics';

jest.mock('../platform/imagePicker', () => ({ AccessRefused: class extends Error {}, pickImages: jest.fn() }));

const picked = { path: 'file:///new.jpg', filename: 'new.jpg', width: 1, height: 1 } as PickedPicture;
const pick = jest.mocked(pickImages).mockResolvedValue([picked]);

beforeAll(() => translationsReady);

test('the album offers as many pictures as there is room for, and what was picked is handed over', async () => {
  const grid = createRef<UpdatePreviewPicsHandle>();
  const updateCertificate = jest.fn();
  render(
    <UpdatePreviewPics
      ref={grid}
      maxFiles={9}
      imagesSource={['a', 'b', 'c', 'd', 'e', 'f', 'g']}
      compressOption={{ compressImageQuality: 0.4 }}
      isDisabledCompress
      updateCertificate={updateCertificate}
    />,
  );
  await act(async () => grid.current?.choosePic());
  expect(pick.mock.lastCall?.[1]).toMatchObject({ multiple: true, maxFiles: 2 });
  expect(pick.mock.lastCall?.[1]).not.toHaveProperty('compressImageQuality');
  expect(updateCertificate).toHaveBeenCalledWith(expect.any(FormData), [picked]);

  await act(async () => grid.current?.takePhoto());
  expect(pick.mock.lastCall?.[1]).toMatchObject({ compressImageQuality: 0.4 });
  expect(pick.mock.lastCall?.[1]).not.toHaveProperty('multiple');
  expect(updateCertificate).toHaveBeenCalledTimes(2);
});

test('the other pictures stay as they are when the first one is taken away', () => {
  const drawn = jest.fn();
  const Mark = ({ path }: { path: string }) => {
    useEffect(() => drawn(path), []);
    return null;
  };
  const deleteCertificate = jest.fn();
  const grid = (pictures: readonly { path: string }[]) => (
    <UpdatePreviewPics
      imagesSource={pictures}
      deleteCertificate={deleteCertificate}
      renderOver={({ path }) => <Mark path={path} />}
    />
  );
  const pictures = Object.freeze([Object.freeze({ path: 'a' }), Object.freeze({ path: 'b' })]);
  const { rerender } = render(grid(pictures));
  fireEvent.press(screen.getAllByLabelText('Delete')[0]);
  expect(deleteCertificate).toHaveBeenCalledWith({ path: 'a', index: 0 });
  rerender(grid(pictures.slice(1)));
  expect(drawn.mock.calls.flat()).toEqual(['a', 'b']);
});
