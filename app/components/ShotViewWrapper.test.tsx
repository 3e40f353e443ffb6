import { fireEvent, render } from '@testing-library/react-native';
import { Image as PhonesImage } from 'expo-image';
import { Image, Platform } from 'react-native';
import { Images } from '../theme/images';
import { Picture } from './Picture/Picture';
import { ShotViewWrapper } from './ShotViewWrapper';

const CODE = 'https://example.com/code.png';
const Card = ShotViewWrapper(() => (
  <>
    <Picture source={Images.patientCare.bg_my_QRCode} />
    <Picture source={CODE} contentFit="cover" />
  </>
));

test.each([
  ['android', [CODE], 1],
  ['ios', [], 2],
] as const)('on %s a card holds only pictures that a capture can read', (os, plain, others) => {
  jest.replaceProperty(Platform, 'OS', os);
  const { UNSAFE_queryAllByType: all } = render(<Card />);
  expect(all(Image).map(({ props }) => props.source.uri)).toEqual(plain);
  expect(all(PhonesImage)).toHaveLength(others);

  // What the server names can be a drawing, too.
  all(Image).forEach((picture) => fireEvent(picture, 'error'));
  expect(all(Image)).toEqual([]);
  expect(all(PhonesImage)).toHaveLength(2);
});
