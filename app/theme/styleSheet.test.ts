import { Platform } from 'react-native';
import { FontStyles } from './fonts';
import { createStyles, getStyles } from './styleSheet';

test('what stands out in a text does so on Android, too, whose font has two weights', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { heading, face, thin } = createStyles({
    heading: { fontWeight: '600' },
    face: { fontFamily: FontStyles.type.bold },
    thin: { fontWeight: '200' },
  });
  expect([heading, face, thin].map(({ fontWeight }) => fontWeight)).toEqual(['bold', 'bold', 'normal']);
});

test('a style is laid over another one, which stays as it was, also when it comes as a list', () => {
  const base = { height: 44, margin: 2 };
  expect(getStyles(base, [{ height: 20 }, false, [{ padding: 4 }]])).toEqual({ height: 20, margin: 2, padding: 4 });
  expect(getStyles(base)).toEqual(base);
  expect(getStyles(base)).not.toBe(base);
  expect(getStyles(base, null)).toBe(base);
});
