/*
 * Checks the picture table through iconSvg: names lead to drawings on the expected canvas, no
 * picture or gradient id is held twice, and unknown names give undefined.
 */
import { parse } from 'react-native-svg';

import { ICONS, ICONS_MAPPING, iconSets, iconSvg } from '.';

/**
 * Just the exceptions: a name that is not listed here must be drawn on 24 24.
 */
const canvases: Record<string, string> = {
  ticket: '14 20',
  'plus-circle': '22 22',
  'plus-circle-fill': '22 22',
  kiro: '52 20',
  dizerev: '52 20',
  dorrels: '52 20',
  club: '52 20',
  'notification-crossed': '56 56',
  promotion: '68 68',
  pellini: '73 28',
  'avatar-tier-bronze': '84 87',
  'avatar-tier-silver': '84 87',
  'avatar-tier-gold': '84 87',
  'logo-amex': '100 101',
  'logo-diners': '126 101',
  'logo-mastercard': '162 101',
  'logo-apple-pay': '244 101',
  'logo-google-pay': '252 101',
  'logo-visa': '305 99',
  'logo-paypal': '376 101',
};

it('draws every name on its canvas', () => {
  const names = Object.keys(ICONS_MAPPING);
  expect([ICONS.length, names.length]).toEqual([164, 172]);

  for (const name of names) {
    const drawing = parse(iconSvg(name) ?? '');
    const canvas = canvases[name] ?? '24 24';
    expect([name, drawing?.props.viewBox]).toEqual([name, `0 0 ${canvas}`]);
    expect(drawing?.children.length).toBeGreaterThan(0);
  }
});

// The sets are merged into one object, where a key held by two sets would silently lose a picture.
// Comparing sorted lists reveals such a key, and also a picture without a name or with two.
it('gives each picture one name and each gradient an id of its own', () => {
  const held = Object.values(iconSets).flatMap(set => Object.keys(set));
  expect(held.sort()).toEqual(Object.values(ICONS_MAPPING).sort());

  const ids = Object.keys(ICONS_MAPPING).flatMap(
    name => iconSvg(name)?.match(/ id="[^"]+"/g) ?? [],
  );
  expect(new Set(ids).size).toBe(ids.length);
});

it.each(['', 'menu2', 'Home', 'home ', 'toString', '__proto__'])('draws nothing for "%s"', name => {
  expect(iconSvg(name)).toBeUndefined();
});
