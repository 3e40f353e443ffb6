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
  '@shopify/flash-list',
];

module.exports = {
  preset: 'jest-expo',
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/build/'],
  transformIgnorePatterns: [`/node_modules/(?!(${transformed.join('|')}))`],
  setupFiles: ['./scripts/jestSetup.ts'],
};
