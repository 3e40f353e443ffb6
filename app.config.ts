import type { ExpoConfig } from 'expo/config';

const permission = (use: string) => `Halvora uses ${use}.`;

const config: ExpoConfig = {
  name: 'Halvora',
  slug: 'halvora',
  version: '1.0.0',
  scheme: 'halvora',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'com.halvora.app', supportsTablet: true },
  android: { package: 'com.halvora.app' },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ['expo-image-picker', { photosPermission: permission('your photos when you choose pictures to send or post') }],
    ['expo-media-library', { savePhotosPermission: permission('your photo library to save pictures') }],
    ['expo-audio', { microphonePermission: permission('the microphone for voice messages') }],
    'expo-apple-authentication',
    'expo-localization',
    'expo-notifications',
    'expo-screen-orientation',
    'expo-secure-store',
    'expo-splash-screen',
    'expo-video',
  ],
  extra: { flavor: process.env.APP_FLAVOR ?? 'google' },
};

export default config;
