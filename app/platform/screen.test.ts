/** The module looks at the phone once, when it loads. */
function insetsOf(width: number, height: number, bottom: number) {
  const insets = { top: bottom && 48, right: 0, bottom, left: 0 };
  jest.resetModules();
  jest.doMock('react-native-safe-area-context', () => ({ initialWindowMetrics: { insets } }));
  const { Dimensions } = require('react-native') as typeof import('react-native');
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 3, fontScale: 1 });
  return (require('./screen') as typeof import('./screen')).getSafeAreaInset();
}

test.each([
  ['an iPhone with a notch', insetsOf(390, 844, 34), { top: 48, bottom: 34 }],
  ['the same, set to larger text', insetsOf(320, 693, 29), { top: 48, bottom: 34 }],
  ['an old iPhone', insetsOf(375, 667, 0), { top: 20, bottom: 0 }],
])('%s has its room above and below', (_, insets, expected) => expect(insets).toEqual(expected));
