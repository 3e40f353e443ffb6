// Tests are phones in China, wherever they run; `utils/chinaTime.test.ts` travels.
process.env.TZ = 'Asia/Shanghai';

const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-navigation',
  'expo(nent)?',
  '@expo(nent)?/.*',
  'react-native-svg',
  'immer',
  'uuid',
  'uqr',
  '@noble',
  '@preeternal',
  'lucide-static',
  'react-redux',
  '@shopify/flash-list',
  '@sentry/react-native',
];

module.exports = {
  preset: 'jest-expo',
  testEnvironment: './scripts/jestEnvironment.js',
  testPathIgnorePatterns: ['/node_modules/', '/e2e/'],
  // The browser version may be built meanwhile.
  modulePathIgnorePatterns: ['<rootDir>/(dist|build)/'],
  transformIgnorePatterns: [`/node_modules/(?!(${transformed.join('|')}))`],
  // A first render compiles half the application while other tests do the same.
  testTimeout: 30_000,
  setupFiles: ['./scripts/jestSetup.ts'],
};
