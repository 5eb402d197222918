/*
 * Checks when a picture's address keeps plain http and when it is moved to https.
 */
import { buildUrl } from './pictures';

afterEach(() => {
  globalThis.VELARI_CONFIG = undefined;
});

// In the third case port 46 is merely the beginning of the configured 4600, so the hosts differ
// and https applies.
it.each([
  ['http://10.0.2.2:4600/cms', 'http://10.0.2.2:4600/cms/file', 'http://10.0.2.2:4600/a.jpg'],
  ['http://192.168.1.20', 'http://192.168.1.20/file', 'http://192.168.1.20/a.jpg'],
  ['http://10.0.2.2:4600/cms', 'http://10.0.2.2:46/file', 'https://10.0.2.2:46/a.jpg'],
  ['https://cms.test', 'http://cms.test/file', 'https://cms.test/a.jpg'],
])('with content on %s, the picture of %s is at %s', (CMS_URL, link, picture) => {
  globalThis.VELARI_CONFIG = { CMS_URL };
  expect(buildUrl(link, '/a.jpg')).toBe(picture);
});
