// Generates the projects that a phone's build starts from, and looks for what once stopped it.
import assert from 'node:assert/strict';
import { execFile } from 'node:child_process';
import {
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { after, describe, it } from 'node:test';
import { promisify } from 'node:util';

/**
 * Everything the tests write lies in here, each generated project in a folder of its own, so that
 * one removal at the end clears it all.
 */
const folder = mkdtempSync(join(tmpdir(), 'velari-'));
after(() => rmSync(folder, { recursive: true }));

const GOOGLE_SERVICES_ANDROID = join(folder, 'google-services.json');
const GOOGLE_SERVICES_IOS = join(folder, 'GoogleService-Info.plist');
writeFileSync(GOOGLE_SERVICES_ANDROID, '{}');
writeFileSync(GOOGLE_SERVICES_IOS, '<plist version="1.0"><dict></dict></plist>');

/**
 * The quotes in the token are there on purpose: they show whether a value is escaped on its way
 * into Java and Objective-C.
 */
const push = {
  PUSH_APP_ID: 'an-app',
  PUSH_ACCESS_TOKEN: 'a "token"',
  PUSH_SERVER_URL: 'https://push.test/',
  PUSH_SENDER_ID: '4600',
  PUSH_MID: '12',
};
const maps = { GOOGLE_MAPS_KEY_ANDROID: 'a-map', GOOGLE_MAPS_KEY_IOS: 'an-i-map' };
/**
 * Each key set to an empty text. Spread over the real environment, these keep a developer's own
 * keys out of a generated project.
 */
const none = Object.fromEntries(
  Object.keys({ ...push, ...maps, GOOGLE_SERVICES_ANDROID, GOOGLE_SERVICES_IOS }).map(key => [
    key,
    '',
  ]),
);

/** Both projects, or one platform's, as a build with these keys gets them. */
async function generate(keys: Record<string, string>, platform = 'all') {
  // The parts are copied by relative paths, so the tests have to be started in the folder that
  // holds package.json.
  const project = mkdtempSync(join(folder, 'project-'));
  for (const part of [
    'app.config.ts',
    'package.json',
    '.env.example',
    'assets',
    'native',
    'scripts',
  ])
    cpSync(part, join(project, part), { recursive: true });
  // The packages are linked, not copied. The target must be absolute, since a relative one would
  // be looked up from the link's own folder.
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'));
  // The order in env matters: the emptied keys cover the machine's, then the test's own keys cover
  // the emptied ones. CI keeps the command from asking questions, and --no-install from installing
  // packages or pods.
  await promisify(execFile)(
    process.execPath,
    ['node_modules/expo/bin/cli', 'prebuild', '--no-install', '--platform', platform],
    { cwd: project, env: { ...process.env, ...none, ...keys, CI: '1', EXPO_OFFLINE: '1' } },
  );
  // The reader takes paths from the generated project's root. Paths under node_modules work too,
  // and lead through the link to the installed packages.
  return (file: string) => readFileSync(join(project, file), 'utf8');
}

const CODE = 'android/app/src/main/java/club/velari/kiro';

/** What Gradle 9 no longer has, and what React Native no longer lets a listener override. */
const OUTDATED =
  /\bjcenter\(\)|\bActivityEventListener\b[^]*fun on\w+\([^)]*\b(activity|intent): \w+\?/;

// The tests can run side by side because generate() makes a new project for each call.
describe('a phone’s build', { concurrency: true }, () => {
  it('links packages that Gradle and React Native still take', async () => {
    const { stdout } = await promisify(execFile)(process.execPath, [
      ...['node_modules/expo/bin/autolinking', 'react-native-config'],
      ...['--json', '--platform', 'android'],
    ]);
    const { dependencies } = JSON.parse(stdout) as {
      dependencies: Record<string, { platforms: { android: { sourceDir: string } } }>;
    };
    // Paths are relative to a package's Android folder, so the pattern takes the build.gradle at
    // its top, but Kotlin files at any depth.
    const sources = Object.values(dependencies).flatMap(({ platforms: { android } }) =>
      readdirSync(android.sourceDir, { recursive: true, encoding: 'utf8' })
        .filter(file => /(^build\.gradle(\.kts)?|\.kt)$/.test(file))
        .map(file => join(android.sourceDir, file)),
    );
    // Without this, an empty list of packages would pass the next check unnoticed.
    assert.ok('emma-react-native-sdk' in dependencies);
    // Compared with an empty list, so that a failure names the files concerned.
    assert.deepEqual(
      sources.filter(file => OUTDATED.test(readFileSync(file, 'utf8'))),
      [],
    );
  });

  it('needs no key of any vendor', async () => {
    const read = await generate({});
    // The setting has to stand on a line of its own, with a target somewhere below it.
    assert.match(read('ios/Podfile'), /^\$RNFirebaseDisableSPM = true$[^]*^target /m);
    assert.match(read('android/gradle.properties'), /^android\.extraMavenRepos=\[\{"url":"https:/m);
    for (const start of [`${CODE}/MainApplication.kt`, 'ios/Velari/AppDelegate.swift'])
      assert.doesNotMatch(read(start), /PushService|FirebaseApp|GMSServices/);
    assert.doesNotMatch(read('android/app/build.gradle'), /google-services|crashlytics/);

    // The push package is linked all the same, with an SDK that knows Android 14.
    const sdk = /^ext\.marketingCloudVersion = '8\.1\.\+'$[^]*^apply plugin/m;
    // Here, too, the order is part of the check: the version must be set above a line that applies
    // a plugin.
    assert.match(read('android/build.gradle'), sdk);
    // The version has an effect just as long as the package looks it up under this name, so its
    // own build file is read as well.
    const packaged = read('node_modules/react-native-marketingcloudsdk/android/build.gradle');
    assert.match(packaged, /marketingcloudsdk:\$\{safeExtGet\('marketingCloudVersion'/);
  });

  it('configures the vendors’ SDKs where the app starts', async () => {
    const read = await generate({
      ...push,
      ...maps,
      GOOGLE_SERVICES_ANDROID,
      GOOGLE_SERVICES_IOS,
    });
    const android = read(`${CODE}/MainApplication.kt`);
    // The service starts after the system's part of onCreate and before React Native is loaded.
    assert.match(android, /super\.onCreate\(\)[^]*PushService\.start\(this\)[^]*loadReactNative/);
    assert.match(read('android/app/build.gradle'), /google-services[^]*crashlytics/);
    const manifest = read('android/app/src/main/AndroidManifest.xml');
    assert.match(manifest, /geo\.API_KEY[^>]*a-map/);
    // Firebase's messages reach one service alone: that of the push service's SDK.
    assert.match(manifest, /ExpoFirebaseMessagingService" tools:node="remove"/);
    // The manifest's removal goes by the service's name. If Expo's package renamed the service,
    // the removal would match nothing, and this check would tell.
    const claimed = read('node_modules/expo-notifications/android/src/main/AndroidManifest.xml');
    assert.match(claimed, /ExpoFirebaseMessagingService"[^]*MESSAGING_EVENT/);

    const ios = read('ios/Velari/AppDelegate.swift');
    // Firebase is configured first, then the push service, and both before the launch is handed on
    // to super.
    assert.match(ios, /FirebaseApp\.configure\(\)[^]*PushService\.start\(\)[^]*return super/);
    assert.match(ios, /PushService\.setDeviceToken\(deviceToken\)/);
    assert.match(ios, /provideAPIKey\("an-i-map"\)/);
    assert.match(read('ios/Velari/Velari-Bridging-Header.h'), /#import "PushService\.h"/);
    assert.match(read('ios/Velari.xcodeproj/project.pbxproj'), /PushService\.m in Sources/);
    assert.match(read('ios/Podfile'), /^\$RNFirebaseDisableSPM = true$/m);

    for (const file of [`${CODE}/PushService.java`, 'ios/Velari/PushService.m']) {
      const source = read(file);
      // The token a "token" must arrive as "a \"token\"", between the app's id and the server's
      // address.
      assert.match(source, /"an-app"[^]*"a \\"token\\""[^]*"https:\/\/push\.test\/"/);
      // Any name of a key left in the source would be a place that got no value.
      assert.doesNotMatch(source, /PUSH_/);
    }
  });

  it('prepares a platform without its Firebase file, though the other one has its own', async () => {
    // Each platform gets the other one's file, which must not count as its own.
    const [android, ios] = await Promise.all([
      generate({ GOOGLE_SERVICES_IOS }, 'android'),
      generate({ GOOGLE_SERVICES_ANDROID }, 'ios'),
    ]);
    assert.doesNotMatch(android('android/app/build.gradle'), /google-services|crashlytics/);
    assert.doesNotMatch(ios('ios/Velari/AppDelegate.swift'), /FirebaseApp/);
    // The Podfile's setting doesn't depend on the iOS service file, as the packages are linked
    // without it too.
    assert.match(ios('ios/Podfile'), /^\$RNFirebaseDisableSPM = true$/m);
  });
});
