/*
 * Builds the app's Expo configuration out of the environment's settings. The settings come first,
 * since the identifier, the version and the link host are taken from them; font files and the push
 * SDK's Maven repository are then looked up in node_modules, so packages have to be installed
 * before this can be evaluated. Without a matching maven line in the SDK's build.gradle,
 * evaluation stops with an error. Whatever the settings hold is spread into extra, where the
 * running app can read it, while of the map keys extra gets just whether they are set.
 */
import { readFileSync } from 'fs';

import type { ExpoConfig } from 'expo/config';

import { readSettings } from './scripts/settings';

// Expo has read .env into the environment by now.
const settings = readSettings(process.env);

/**
 * Serves as iOS bundle identifier and as Android package. The comparison is exact, so an
 * APP_ORIGEN other than 'dorrels', or none, gives club.velari.kiro.
 */
const identifier = settings.APP_ORIGEN === 'dorrels' ? 'club.velari.dorrels' : 'club.velari.kiro';

const font = (file: string) => `node_modules/@expo-google-fonts/${file}.ttf`;
const rubik = font('rubik/400Regular/Rubik_400Regular');
const rubikMedium = font('rubik/500Medium/Rubik_500Medium');

// The app, too, resolves what its packages need: this one's SDK is published in a place of its own.
const [, pushSdkRepository] = readFileSync(
  'node_modules/react-native-marketingcloudsdk/android/build.gradle',
  'utf8',
).match(/maven \{ url "(.+)" \}/)!;

/**
 * Shared by the camera and the image picker, because iOS keeps a single text for camera use: two
 * different ones would overwrite each other.
 */
const camera =
  'Velari usa la cámara para leer los códigos QR de las mesas y para tu foto de perfil.';
const photos = 'Velari usa tus fotos para que elijas la de tu perfil.';
const location = 'Velari usa tu ubicación para encontrar los restaurantes más cercanos.';
const calendar = 'Velari añade tus reservas a tu calendario.';

/**
 * VERSION_CODE must be numeric: '42' stays a string as iOS's buildNumber but becomes the number 42
 * for Android, and other text would give NaN. The Google services files are spread in
 * conditionally, so that an unset variable leaves the key out altogether. POW_LINK stands in both
 * associatedDomains and intentFilters, which have to agree for https links to open the app on both
 * platforms.
 */
const config: ExpoConfig = {
  name: 'Velari',
  slug: 'velari',
  version: settings.VERSION,
  scheme: settings.DEEP_LINK,
  orientation: 'portrait',
  icon: './assets/icon.png',
  primaryColor: '#081837',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: identifier,
    buildNumber: settings.VERSION_CODE,
    supportsTablet: false,
    associatedDomains: [`applinks:${settings.POW_LINK}`],
    infoPlist: {
      CFBundleDevelopmentRegion: 'es',
      LSApplicationQueriesSchemes: ['comgooglemaps', settings.DEEP_LINK],
    },
    ...(process.env.GOOGLE_SERVICES_IOS && { googleServicesFile: process.env.GOOGLE_SERVICES_IOS }),
  },
  android: {
    package: identifier,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#081837' },
    versionCode: Number(settings.VERSION_CODE),
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host: settings.POW_LINK }],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
    ...(process.env.GOOGLE_SERVICES_ANDROID && {
      googleServicesFile: process.env.GOOGLE_SERVICES_ANDROID,
    }),
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-font',
      {
        ios: { fonts: [rubik, rubikMedium] },
        android: {
          fonts: [
            { fontFamily: 'Rubik-Regular', fontDefinitions: [{ path: rubik, weight: 400 }] },
            { fontFamily: 'Rubik-Medium', fontDefinitions: [{ path: rubikMedium, weight: 500 }] },
          ],
        },
      },
    ],
    [
      'expo-splash-screen',
      { backgroundColor: '#04193C', image: './assets/splash.png', imageWidth: 280 },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-camera',
      { cameraPermission: camera, microphonePermission: false, recordAudioAndroid: false },
    ],
    [
      'expo-image-picker',
      { photosPermission: photos, cameraPermission: camera, microphonePermission: false },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    ['expo-calendar', { calendarPermission: calendar, remindersPermission: false }],
    [
      'react-native-maps',
      {
        iosGoogleMapsApiKey: process.env.GOOGLE_MAPS_KEY_IOS,
        androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_KEY_ANDROID,
      },
    ],
    ['expo-notifications', { icon: './assets/notification.png' }],
    [
      'expo-build-properties',
      {
        android: { extraMavenRepos: [pushSdkRepository!] },
        ios: {
          useFrameworks: 'static',
          // Their headers name React's, which no framework may. Expo finds such pods by their
          // dependency on React-Core; these two ask for all of React.
          forceStaticLinking: ['emma-react-native-sdk', 'RNSFMCSdk'],
        },
      },
    ],
    './native/withFirebase',
    './native/withPushService',
  ],
  extra: {
    ...settings,
    GOOGLE_MAPS: {
      android: Boolean(process.env.GOOGLE_MAPS_KEY_ANDROID),
      ios: Boolean(process.env.GOOGLE_MAPS_KEY_IOS),
    },
  },
};

export default config;
