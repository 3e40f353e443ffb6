/*
 * Checks which address a shared card asks for. The `picture` element is taken from the card and
 * rendered alone, then the `source` given to `Picture` is read, so no card or room is needed.
 */
import { act, render } from '@testing-library/react-native';
import { Picture } from '../Picture/Picture';
import { config } from '../../services/config';
import { sharedCard } from './sharedCards';

test('a picture that is there in the other language alone gives way to the share cover', () => {
  // The name and the picture are there in Chinese only, so the English card has no picture of its
  // own.
  const Academy = { Name: { zh: '头痛学院' }, ShareImage: { zh: 'headache.png' } };
  const pictureIn = (language: 'en' | 'zh') => {
    const card = sharedCard({ message: { _id: 'm', MessageType: 'Academy', Academy }, language })!;
    return render(card.picture!).UNSAFE_getByType(Picture).props.source;
  };
  expect(pictureIn('zh')).toBe(`${config.staticAcademyIcon}headache.png`);
  expect(pictureIn('en')).toBe(config.shareHalvoraIcon);
});

test('the picture of a shared post is looked for at the institution of whoever shared it, then at the reader’s', () => {
  const user = { _id: 'lin', CurrentGroupId: 'lins' };
  // The sharer's institution differs from the reader's, which makes the two addresses distinct.
  const message = { _id: 'm', MessageType: 'Post', image: 'ecg.jpg', dateBucket: '2026-3-5', user } as const;
  const { UNSAFE_getByType } = render(sharedCard({ message, language: 'en', groupId: 'readers' })!.picture!);
  const addressIn = (folder: string) => `${config.staticPostImageUrl}${folder}/2026-3-5/ecg.jpg`;
  // A function, since the props have to be read anew after the redraw.
  const picture = () => UNSAFE_getByType(Picture).props;
  expect(picture().source).toBe(addressIn('lins'));
  // The failed load is reported by hand. It sets a state, so `act` lets the redraw finish before
  // the next check.
  act(() => picture().onError());
  expect(picture().source).toBe(addressIn('readers'));
});
