const { readdirSync } = require('fs');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// On phones the member pool's client draws weak random numbers in development builds, and needs
// an old native module in the others. Expo's generator serves both.
const ownRandomValues = `${__dirname}/src/platform/memberPool/randomValues.ts`;
config.resolver.resolveRequest = (context, name, platform) =>
  name === './getRandomValues' && context.originModulePath.includes('amazon-cognito-identity-js')
    ? { type: 'sourceFile', filePath: ownRandomValues }
    : context.resolveRequest(context, name, platform);

// The first screen in a browser runs only those parts of packages that it uses. Our own modules all
// run: some join the store as they do.
const own = Object.fromEntries(
  readdirSync('src', { recursive: true }).map(file => [`${__dirname}/src/${file}`, true]),
);
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { inlineRequires: platform === 'web' && { blockList: own } },
});

// The reader of QR codes in browsers.
config.resolver.assetExts.push('wasm');

config.transformer.asyncRequireModulePath = `${__dirname}/src/platform/importCode.js`;

module.exports = config;
