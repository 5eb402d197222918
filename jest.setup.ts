import { readFileSync } from 'fs';

// Every test runs far from Madrid, so that a rule that reads the device's zone shows itself.
process.env.TZ = 'America/New_York';

globalThis.VELARI_CONFIG = Object.fromEntries(
  [...readFileSync('.env.example', 'utf8').matchAll(/^([A-Z_]+)=(.*)$/gm)].map(m => [m[1], m[2]]),
);

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
);
