import { fireEvent, render, screen } from '@testing-library/react-native';
import { openScene } from '../../navigations/navigation';
import { config } from '../../services/config';
import { PreViewImage } from '../ImageViewer/PreViewImage';
import { FeedImageGroup } from './FeedImageGroup';

jest.mock('../../navigations/navigation', () => ({ openScene: jest.fn() }));

const folder = { GroupId: 'g', DateBucket: '2024-3-5' };
const address = (name: string) => `${config.staticPostImageUrl}g/2024-3-5/${name}`;
const pictures = () => screen.UNSAFE_getAllByType(PreViewImage).map(({ props }) => props.source);

test('three of five pictures are shown, a tap opens all of them, and the rest leads to the item', () => {
  const openItem = jest.fn();
  const names = ['a', 'b', 'c', 'd', 'e'];
  const { rerender } = render(<FeedImageGroup item={{ ...folder, PictureFileNames: names }} onPressMore={openItem} />);
  expect(pictures()).toEqual(['a', 'b', 'c'].map(address));
  const cells = screen.getAllByTestId('touch_box');
  fireEvent.press(cells[1]);
  expect(openScene).toHaveBeenCalledWith('photo', {
    mediaList: names.map((name) => ({ url: address(name) })),
    initialIndex: 1,
  });
  fireEvent.press(screen.getByText('+2'));
  expect(openItem).toHaveBeenCalledTimes(1);

  // A list that keys its rows by place gives the same view another post.
  rerender(<FeedImageGroup item={{ ...folder, PictureFileNames: ['other'] }} />);
  expect(pictures()).toEqual([address('other')]);
});

test('a tall picture has a tall box, also when its card comes back', () => {
  const load = (width: number, height: number) =>
    fireEvent(screen.UNSAFE_getByType(PreViewImage), 'load', { source: { width, height } });
  const width = () => screen.UNSAFE_getByType(PreViewImage).props.width;
  const item = { ...folder, PictureFileNames: ['x-ray'] };
  const { unmount } = render(<FeedImageGroup item={item} />);
  expect(width()).toBeGreaterThan(140);
  load(200, 900);
  expect(width()).toBe(140);
  unmount();
  render(<FeedImageGroup item={item} />);
  expect(width()).toBe(140);
});
