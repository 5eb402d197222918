import {
  CodeGenerator,
  type ConfigPlugin,
  type ExportedConfig,
  withPlugins,
  withPodfile,
} from 'expo/config-plugins';

/**
 * Firebase's own plugins stop a build as soon as one platform's service file is missing. Here each
 * platform is prepared when it has its file, and a build without any still links the packages.
 */
const withFirebase: ConfigPlugin = (config: ExportedConfig) => {
  const before = { android: { ...config.mods?.android }, ios: { ...config.mods?.ios } };
  const prepared: ExportedConfig = withPlugins(config, [
    '@react-native-firebase/app',
    '@react-native-firebase/crashlytics',
  ]);
  prepared.mods = {
    android: config.android?.googleServicesFile ? prepared.mods?.android : before.android,
    ios: config.ios?.googleServicesFile ? prepared.mods?.ios : before.ios,
  };

  // Its Swift packages can't be linked into static frameworks; its pods can.
  return withPodfile(prepared, podfile => {
    podfile.modResults.contents = CodeGenerator.mergeContents({
      src: podfile.modResults.contents,
      tag: 'firebase-pods',
      newSrc: '$RNFirebaseDisableSPM = true',
      anchor: /prepare_react_native_project!/,
      offset: 1,
      comment: '#',
    }).contents;
    return podfile;
  });
};

export default withFirebase;
