import { Platform } from 'react-native';
import { FontStyles } from './fonts';
import { createStyles } from './styleSheet';

test('what stands out in a text does so on Android, too, whose font has two weights', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { heading, face, thin } = createStyles({
    heading: { fontWeight: '600' },
    face: { fontFamily: FontStyles.type.bold },
    thin: { fontWeight: '200' },
  });
  expect([heading, face, thin].map(({ fontWeight }) => fontWeight)).toEqual(['bold', 'bold', 'normal']);
});
