import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { pickImages } from '../platform/imagePicker';
import { config } from '../services/config';
import { translationsReady } from '../services/translations';
import { uploadSingleImage } from '../services/uploads/uploadFiles';
import { DefaultAvatars } from '../theme/morePictures';
import { showRootToast } from '../utils/rootToast';
import { InstitutionLogo } from './InstitutionLogo';
import { loadAvatarImage } from './loadAvatarImage';
import { Picture } from './Picture/Picture';
import { UserAvatar, type UserAvatarHandle } from './UserAvatar';

jest.mock('../navigations/navigation', () => ({ openScene: jest.fn() }));
jest.mock('../platform/filePart', () => ({ appendFile: jest.fn() }));
jest.mock('../platform/imagePicker', () => ({ AccessRefused: class extends Error {}, pickImages: jest.fn() }));
jest.mock('../services/uploads/uploadFiles', () => ({ uploadSingleImage: jest.fn() }));
jest.mock('../utils/rootToast', () => ({ showRootToast: jest.fn() }));

const SMALL = 'x-oss-process=image/resize,w_100';
const shown = () => screen.UNSAFE_getAllByType(Picture)[0].props.source;

beforeAll(() => translationsReady);

test('a member without a picture always has the same one of the member’s kind', () => {
  expect(loadAvatarImage('Physician', 'abc')).toBe(DefaultAvatars.Physician[4]);
  expect(loadAvatarImage('Physician', '0')).toBe(DefaultAvatars.Physician[8]);
  expect(loadAvatarImage('Student')).toBe(DefaultAvatars.Student[0]);
  expect(DefaultAvatars.Other).toContain(loadAvatarImage('Janitor', 'x'));
});

test('an avatar always shows the member that it is given', async () => {
  const address = `${config.staticAvatarUrl}m1.jpg`;
  const { rerender } = render(<UserAvatar avatar="m1" avatarVersion={5} />);
  expect(shown()).toBe(`${address}?${SMALL}&t=5`);
  rerender(<UserAvatar avatar="m1" avatarVersion={6} />);
  expect(shown()).toBe(`${address}?t=6&${SMALL}`);
  rerender(<UserAvatar avatar="m2" />);
  expect(shown()).toBe(loadAvatarImage('Physician', 'm2'));
  rerender(<UserAvatar avatar="m1" avatarVersion={5} />);
  expect(shown()).toContain(address);
  await act(async () => screen.UNSAFE_getAllByType(Picture)[0].props.onError());
  expect(shown()).toBe(loadAvatarImage('Physician', 'm1'));
});

test('a logo needs both a file and a version', () => {
  const { rerender } = render(<InstitutionLogo id="i" logoFilename="a.png" defaultImg={7} />);
  expect(shown()).toBe(7);
  rerender(<InstitutionLogo id="i" logoVersion={2} defaultImg={7} />);
  expect(shown()).toBe(7);
  rerender(<InstitutionLogo id="i" logoFilename="a.png" logoVersion={2} defaultImg={7} />);
  expect(shown()).toBe(`${config.staticGroupImageUrl}a.png?v=2&${SMALL}`);
});

test('a new picture is stored under the member’s own id, or not at all', async () => {
  const picked = { path: '/tmp/a.png', width: 400, height: 400 };
  jest.mocked(pickImages).mockResolvedValue([picked]);
  const updateAvatarData = jest.fn();
  const avatar = createRef<UserAvatarHandle>();
  const change = () => act(async () => avatar.current?.pickUpImage('openPicker'));

  const { rerender } = render(<UserAvatar ref={avatar} updateAvatarData={updateAvatarData} />);
  await change();
  expect(uploadSingleImage).not.toHaveBeenCalled();
  expect(showRootToast).toHaveBeenCalledWith('Uploading failed. Please try again later.', true);

  rerender(<UserAvatar ref={avatar} avatar="m1" updateAvatarData={updateAvatarData} />);
  await change();
  expect(uploadSingleImage).toHaveBeenCalledWith(picked, 'Avatar', 'm1');
  expect(updateAvatarData).toHaveBeenCalledTimes(1);

  // The later of two pictures stays, however long the first one takes.
  let arrive = (_status: number) => {};
  jest.mocked(uploadSingleImage).mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  await change();
  await change();
  expect(uploadSingleImage).toHaveBeenCalledTimes(2);
  await act(async () => arrive(200));
  expect(uploadSingleImage).toHaveBeenCalledTimes(3);
});
