/*
 * Signs members out in three ways and checks which files go. The picture cache is cleared at the
 * first sign-out, but the directories stay while the draft of chen is kept, until chen signs out
 * without an expired session.
 */
import { Image } from 'expo-image';
import '../components/Picture/Picture';
import { keepDraft } from './feeds/unsentPosts';
import { clearMemberData } from './signOut';

/**
 * The mock below is hoisted, and Jest lets its factory use outer variables whose names begin with
 * mock.
 */
const mockDeleted: string[] = [];
jest.mock('expo-file-system', () => ({
  Paths: {},
  Directory: jest.fn((_cache: object, name: string) => ({ delete: () => void mockDeleted.push(name) })),
}));

test('a sign-out leaves no picture or recording on the phone but those of a post that a member whose session ended still writes', () => {
  const clear = jest.spyOn(Image, 'clearDiskCache').mockResolvedValue(true);
  keepDraft('chen', { data: { Content: 'text' } });
  clearMemberData({ userId: 'lin', isExpired: false });
  expect(clear).toHaveBeenCalledTimes(1);
  expect(mockDeleted).toEqual([]);
  clearMemberData({ userId: 'chen', isExpired: true });
  expect(mockDeleted).toEqual([]);
  clearMemberData({ userId: 'chen', isExpired: false });
  expect(mockDeleted).toEqual(['ImagePicker', 'ImageManipulator', 'recordings']);
});
