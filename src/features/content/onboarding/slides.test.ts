/*
 * Checks which greeting and which logo strip each combination of update flag and edition produces.
 */
import { onboardingSlides } from './slides';

const given = globalThis.VELARI_CONFIG;
// Each case overwrites the global configuration, so the one found at the start is put back for the
// next.
afterEach(() => {
  globalThis.VELARI_CONFIG = given;
});

it.each([
  ['no', 'kiro', 'Club Kiro es ahora Velari.', 'actualizacion-kiro'],
  ['no', 'dorrels', 'Rorederivez es ahora Velari Dorrel.', 'dorrels'],
  ['si', 'kiro', 'Estás entrando a Velari.', 'kiro'],
  ['', '', 'Estás entrando a Velari.', 'kiro'],
  ['si', 'dorrels', 'Estás entrando a Velari Dorrel.', 'dorrels'],
])('greets with ACTUALIZACION "%s" in the edition "%s"', (update, edition, greeting, logos) => {
  globalThis.VELARI_CONFIG = { ...given, ACTUALIZACION: update, APP_ORIGEN: edition };
  const [first, second] = onboardingSlides();
  expect(first?.desc.map(({ text }) => text).join('')).toMatch(greeting);
  expect(second?.logos).toBe(logos);
});
