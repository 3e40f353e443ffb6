import { act, render } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Platform, StyleSheet } from 'react-native';
import { ZoomablePicture } from './ZoomablePicture';

test('on Android a picture that is too large to draw is reduced, and never shows out of shape', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { UNSAFE_getByType: find } = render(<ZoomablePicture source="x-ray.jpg" width={300} height={600} />);
  const opacity = () => StyleSheet.flatten(find(Image).props.style).opacity;
  // With `fill`, the image library reduces a picture to what the phone can draw, unless `allowDownscaling` is off.
  expect(find(Image).props).toMatchObject({ contentFit: 'fill' });
  expect(find(Image).props.allowDownscaling).not.toBe(false);
  expect(opacity()).toBe(0);
  act(() => {
    find(Image).props.onLoad({ source: { width: 9000, height: 6000 } });
    find(Image).props.onLoadEnd();
  });
  expect(opacity()).toBeUndefined();
});
