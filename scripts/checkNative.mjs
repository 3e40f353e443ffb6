// What app.config.ts sets, and the application relies on, has to be in the native projects that Expo generates. They are
// generated with a server and a care site at https://server.example, and as build 7 of the team TEAM.
import { readFileSync } from 'node:fs';

/**
 * For each generated file, the texts that it must contain, under the promise that each one keeps.
 * Those from XML are written without space between tags, as the files are compared that way. The
 * line break after `versionCode 7` keeps `versionCode 70` from passing, and the open end of
 * `configChanges` lets further values follow `uiMode`.
 */
const promises = {
  'ios/Halvora/Info.plist': {
    'pages without encryption open': '<key>NSAllowsArbitraryLoadsInWebContent</key><true/>',
    'a phone reaches the local server': '<key>NSAllowsLocalNetworking</key><true/>',
    'the server is asked with encryption only':
      '<key>NSExceptionDomains</key><dict><key>server.example</key><dict><key>NSIncludesSubdomains</key><true/></dict></dict>',
    'films hide the status bar': '<key>UIViewControllerBasedStatusBarAppearance</key><false/>',
    'films turn the screen': '<string>UIInterfaceOrientationLandscapeLeft</string>',
    'the mode follows the phone': '<key>UIUserInterfaceStyle</key><string>Automatic</string>',
    'a release has its own number': '<key>CFBundleVersion</key><string>7</string>',
  },
  'ios/Halvora.xcodeproj/project.pbxproj': {
    'the team signs': 'DEVELOPMENT_TEAM = TEAM;',
  },
  'android/app/build.gradle': {
    'a release has its own number': 'versionCode 7\n',
    'a release is signed with its own key': 'signingConfig signingConfigs.release\n',
  },
  'android/app/src/main/AndroidManifest.xml': {
    'what is stored stays on the phone': 'android:allowBackup="false"',
    'the rules for encryption hold': 'android:networkSecurityConfig="@xml/network_security_config"',
    'another mode or orientation does not start the application anew':
      'android:configChanges="keyboard|keyboardHidden|orientation|screenSize|screenLayout|uiMode|',
  },
  'android/app/src/main/res/xml/network_security_config.xml': {
    'pages without encryption open': '<base-config cleartextTrafficPermitted="true"/>',
    'the server is asked with encryption only':
      '<domain-config cleartextTrafficPermitted="false"><domain includeSubdomains="true">server.example</domain></domain-config>',
  },
  'android/gradle.properties': {
    'the keyboard lies over the application, which makes room by itself': 'edgeToEdgeEnabled=true',
  },
};

const broken = Object.entries(promises).flatMap(([file, texts]) => {
  // Indentation between tags goes, so that a key and its value on two lines become
  // `<key>…</key><true/>`. Space inside a tag stays. A file that was not generated makes the
  // reading throw, which ends the script as well.
  const content = readFileSync(file, 'utf8').replace(/>\s+</g, '><');
  // A text that is found adds nothing, so an empty list means that all promises hold.
  return Object.entries(texts).flatMap(([promise, text]) => (content.includes(text) ? [] : `${file}: ${promise}`));
});
// All broken promises are told at once, and the exit status stops whatever command relies on this
// check.
if (broken.length) {
  console.error(['Not in the generated projects:', ...broken].join('\n'));
  process.exit(1);
}
