import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withAppBuildGradle, withDangerousMod } from 'expo/config-plugins';

const permission = (use: string) => `Halvora uses ${use}.`;

const {
  APP_FLAVOR = 'google',
  APPLE_TEAM_ID,
  BUILD_NUMBER = '1',
  EXPO_PUBLIC_APP_LINK_HOST,
  EXPO_PUBLIC_HOST_URL,
  EXPO_PUBLIC_APP_URL = EXPO_PUBLIC_HOST_URL,
} = process.env;
/** Phones hand over the links of a host only if it serves them over https. */
const linkHost = EXPO_PUBLIC_APP_LINK_HOST || /^https:\/\/(.+)/.exec(EXPO_PUBLIC_APP_URL ?? '')?.[1];

/** Members' links and articles lead to pages without encryption, too. The servers that the settings name are never asked so. */
const encryptedHosts = new Set(
  Object.entries(process.env).flatMap(([name, value = '']) =>
    name.startsWith('EXPO_PUBLIC_') ? (/^https:\/\/([^/:]+)/.exec(value)?.slice(1) ?? []) : [],
  ),
);

/** Phones tell an application only of these kinds of links whether something opens them. */
const OPENED_LINKS = ['weixin', 'zoomus', 'tel', 'mailto', 'sms'];

const GROUND = { light: '#FFFFFF', dark: '#202020' };

const config: ExpoConfig = {
  name: 'Halvora',
  slug: 'halvora',
  version: '1.0.0',
  scheme: 'halvora',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/icon.png',
  platforms: ['ios', 'android', 'web'],
  locales: {
    'zh-Hans': {
      ios: {
        NSCalendarsFullAccessUsageDescription: '用于将会议添加到您的日历。',
        NSCalendarsUsageDescription: '用于将会议添加到您的日历。',
        NSCameraUsageDescription: '用于拍摄您要发送或发布的照片。',
        NSContactsUsageDescription: '用于在您的通讯录中查找同行。',
        NSMicrophoneUsageDescription: '用于录制语音消息。',
        NSPhotoLibraryAddUsageDescription: '用于将图片保存到您的相册。',
        NSPhotoLibraryUsageDescription: '用于选择您要发送或发布的图片。',
      },
    },
  },
  ios: {
    bundleIdentifier: 'com.halvora.app',
    buildNumber: BUILD_NUMBER,
    appleTeamId: APPLE_TEAM_ID,
    supportsTablet: true,
    // An iPad lets only such an application lock its orientation.
    requireFullScreen: true,
    associatedDomains: linkHost ? [`applinks:${linkHost}`] : undefined,
    infoPlist: {
      LSApplicationQueriesSchemes: OPENED_LINKS,
      NSAppTransportSecurity: {
        NSAllowsArbitraryLoadsInWebContent: true,
        NSAllowsLocalNetworking: true,
        NSExceptionDomains: Object.fromEntries(
          [...encryptedHosts].map((host) => [host, { NSIncludesSubdomains: true }]),
        ),
      },
      // Films turn the screen.
      UISupportedInterfaceOrientations: [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeLeft',
        'UIInterfaceOrientationLandscapeRight',
      ],
    },
  },
  android: {
    package: 'com.halvora.app',
    versionCode: Number(BUILD_NUMBER),
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './assets/iconMark.png',
      monochromeImage: './assets/iconMark.png',
      backgroundColor: '#07BFE3',
    },
    // The carrier's name can be read without the first; only development builds draw over other applications; the
    // phone book is read, never written.
    blockedPermissions: [
      'android.permission.READ_PHONE_STATE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_CONTACTS',
    ],
    intentFilters: linkHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            data: { scheme: 'https', host: linkHost },
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ]
      : undefined,
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-image-picker',
      {
        photosPermission: permission('your photos when you choose pictures to send or post'),
        cameraPermission: permission('the camera when you take pictures to send or post'),
        microphonePermission: permission('the microphone for voice messages'),
      },
    ],
    // Saving a picture needs no right to see the others.
    [
      'expo-media-library',
      { savePhotosPermission: permission('your photo library to save pictures'), granularPermissions: [] },
    ],
    ['expo-contacts', { contactsPermission: permission('your contacts to find colleagues among them') }],
    // Nothing is heard while another application is shown.
    [
      'expo-audio',
      { microphonePermission: permission('the microphone for voice messages'), enableBackgroundPlayback: false },
    ],
    'expo-apple-authentication',
    [
      'expo-calendar',
      { calendarPermission: permission('your calendar to add conferences to it'), remindersPermission: false },
    ],
    'expo-localization',
    ['expo-notifications', { icon: './assets/notification.png', color: '#07BFE3' }],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-splash-screen',
      {
        image: './assets/splash.png',
        imageWidth: 120,
        backgroundColor: GROUND.light,
        dark: { image: './assets/splash.png', backgroundColor: GROUND.dark },
      },
    ],
    'expo-video',
  ],
  extra: { flavor: APP_FLAVOR },
};

/** The passwords stay in the environment: what this project generates never holds them. */
const RELEASE_KEY = `
if (System.getenv('ANDROID_KEYSTORE')) {
    android {
        signingConfigs {
            release {
                storeFile file(System.getenv('ANDROID_KEYSTORE'))
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD')
            }
        }
        buildTypes {
            release {
                signingConfig signingConfigs.release
            }
        }
    }
}
`;
const withReleaseKey = withAppBuildGradle(config, (mod) => {
  mod.modResults.contents += RELEASE_KEY;
  return mod;
});

const withManifest = withAndroidManifest(withReleaseKey, (mod) => {
  const intent = OPENED_LINKS.map((scheme) => ({
    action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
    data: [{ $: { 'android:scheme': scheme } }],
  }));
  mod.modResults.manifest.queries.push({ intent });
  const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
  application.$['android:networkSecurityConfig'] = '@xml/network_security_config';
  return mod;
});

export default withDangerousMod(withManifest, [
  'android',
  (mod) => {
    const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml');
    const domains = [...encryptedHosts].map((host) => `<domain includeSubdomains="true">${host}</domain>`).join('');
    const encrypted = domains && `<domain-config cleartextTrafficPermitted="false">${domains}</domain-config>`;
    mkdirSync(folder, { recursive: true });
    writeFileSync(
      join(folder, 'network_security_config.xml'),
      `<network-security-config><base-config cleartextTrafficPermitted="true"/>${encrypted}</network-security-config>`,
    );
    return mod;
  },
]);
