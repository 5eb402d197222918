/*
 * Prepares the generated Android and iOS projects for the push service's SDK. The Android SDK's
 * version is set in each build; the rest happens if the environment holds all the keys. Then the
 * native sources of this folder are written into the projects with the keys' values filled in, and
 * calls to them are inserted into the code that runs at the app's start. Some keys without the
 * others stop the build.
 */
import { appendFileSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  IOSConfig,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withMainApplication,
  withPlugins,
  withProjectBuildGradle,
} from 'expo/config-plugins';

/**
 * Each name serves twice: as the environment's variable, and, in quotes, as the place in the
 * native sources that gets its value.
 */
const KEYS = [
  'PUSH_APP_ID',
  'PUSH_ACCESS_TOKEN',
  'PUSH_SERVER_URL',
  'PUSH_SENDER_ID',
  'PUSH_MID',
] as const;

/** A source file of this folder with the keys' values in their places. */
const source = (file: string) =>
  KEYS.reduce(
    // As JSON writes a text, Java and Objective-C read it, too.
    (text, key) => text.replace(`"${key}"`, () => JSON.stringify(process.env[key])),
    readFileSync(join(__dirname, file), 'utf8'),
  );

/**
 * The tag marks the inserted lines, so that a repeated run replaces them and doesn't add them
 * again. The anchor is matched line by line; offset 0 puts the text above the line found, 1 below
 * it.
 */
const insert = (src: string, tag: string, anchor: RegExp, newSrc: string, offset = 0) =>
  CodeGenerator.mergeContents({ src, tag, anchor, newSrc, offset, comment: '//' }).contents;

const withAndroidSource: ConfigPlugin = config =>
  withDangerousMod(config, [
    'android',
    mod => {
      const name = mod.android!.package!;
      const code = join(mod.modRequest.platformProjectRoot, 'app/src/main/java');
      // A package "club.velari.kiro" means the folder club/velari/kiro, which must exist by now:
      // writing a file doesn't create it.
      writeFileSync(
        join(code, ...name.split('.'), 'PushService.java'),
        `package ${name};\n\n${source('PushService.java')}`,
      );
      return mod;
    },
  ]);

const withAndroidStart: ConfigPlugin = config =>
  withMainApplication(config, mod => {
    const { contents } = mod.modResults;
    const start = '    PushService.start(this)';
    mod.modResults.contents = insert(contents, 'push-start', /super\.onCreate\(\)/, start, 1);
    return mod;
  });

/**
 * Firebase hands a message to one service alone, and Expo's claims them as the SDK's does, but
 * doesn't know what to show of this vendor's.
 */
const withAndroidMessages: ConfigPlugin = config =>
  withAndroidManifest(config, mod => {
    // Declares the "tools" namespace, which the attribute tools:node below depends on.
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    const name = 'expo.modules.notifications.service.ExpoFirebaseMessagingService';
    const removed = { 'android:name': name, 'tools:node': 'remove' };
    // An entry from an earlier run is dropped first, so that the marker stands in the manifest
    // once. The marker has the manifest merger leave out the service that Expo's library declares.
    const others = (app.service ?? []).filter(({ $ }) => $['android:name'] !== name);
    app.service = [...others, { $: removed as { 'android:name': string } }];
    return mod;
  });

/** Its package asks for 8.0, which doesn't know Android 14, and isn't written for 8.2. */
const withAndroidSdk: ConfigPlugin = config =>
  withProjectBuildGradle(config, mod => {
    const { contents } = mod.modResults;
    const version = "ext.marketingCloudVersion = '8.1.+'";
    // Goes above the first line that applies a plugin.
    mod.modResults.contents = insert(contents, 'push-sdk', /^apply plugin/, version);
    return mod;
  });

/**
 * Adds the file to the Xcode project as well, so that it gets compiled. Overwriting lets a later
 * run with other keys take effect.
 */
const withIosSource: ConfigPlugin = config =>
  IOSConfig.XcodeProjectFile.withBuildSourceFile(config, {
    filePath: 'PushService.m',
    contents: source('PushService.m'),
    overwrite: true,
  });

const withIosHeader: ConfigPlugin = config =>
  withDangerousMod(config, [
    'ios',
    mod => {
      const { projectRoot, projectName } = mod.modRequest;
      const code = IOSConfig.Paths.getSourceRoot(projectRoot);
      writeFileSync(join(code, 'PushService.h'), source('PushService.h'));
      const shownToSwift = join(code, `${projectName}-Bridging-Header.h`);
      const line = '#import "PushService.h"\n';
      // Swift sees Objective-C through this header. The import is appended once, however often the
      // project is prepared.
      if (!readFileSync(shownToSwift, 'utf8').includes(line)) appendFileSync(shownToSwift, line);
      return mod;
    },
  ]);

const DEVICE_TOKEN = `  public override func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    PushService.setDeviceToken(deviceToken)
    super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
  }
`;

const withIosStart: ConfigPlugin = config =>
  withAppDelegate(config, mod => {
    const launched = /return super\.application\(application, didFinishLaunchingWithOptions/;
    const start = '    PushService.start()';
    const started = insert(mod.modResults.contents, 'push-start', launched, start);
    // Works on the result of the insertion before it. The two need different tags, or the second
    // would replace the first.
    mod.modResults.contents = insert(started, 'push-token', /\/\/ Linking API/, DEVICE_TOKEN);
    return mod;
  });

/** Configures the push service's SDK where the app starts. A build without its keys only links it. */
const withPushService: ConfigPlugin = linked => {
  // Comes before the keys are looked at, because a build without them links the package too.
  const config = withAndroidSdk(linked);
  // An empty text counts as missing. With all five missing the build goes on without the service;
  // with PUSH_MID alone missing it stops and names that key.
  const missing = KEYS.filter(key => !process.env[key]);
  if (missing.length === KEYS.length) return config;
  if (missing.length) throw new Error(`The push service also needs ${missing.join(', ')}`);
  return withPlugins(config, [
    withAndroidSource,
    withAndroidStart,
    withAndroidMessages,
    withIosSource,
    withIosHeader,
    withIosStart,
  ]);
};

export default withPushService;
