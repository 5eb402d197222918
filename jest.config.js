// Every test runs far from Madrid, so that a rule that reads the device's zone shows itself.
process.env.TZ = 'America/New_York';

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver',
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/local-backend/**/*.test.ts'],
  // Vendors' services have no place in tests: the browser's layer notes what they are asked.
  moduleNameMapper: {
    '^@/platform/(marketing|push|remoteConfig|crashReports)$':
      '<rootDir>/src/platform/$1/index.web.ts',
  },
  // Other checks may run beside them.
  testTimeout: 30_000,
  setupFiles: ['./jest.setup.ts'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|react-native-svg|immer|@reduxjs/toolkit|react-redux|lottie-react-native|htmlparser2|entities|dom(handler|utils|-serializer|elementtype))/?)',
  ],
};
