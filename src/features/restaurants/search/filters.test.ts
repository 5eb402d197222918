/*
 * Checks the path of a choice of filters: into the options of the sheet, back out of it, and
 * through the removal of one option. The cases share one small catalogue and one choice, neither
 * of which is changed.
 */
import { FlowType } from '@/core/ordering/flowType';

import { chosenInSheet, chosenOptions, filterSet, withoutOption } from './filters';

const service = (id: string, type: string) => ({
  id: `s${id}`,
  Id: `s${id}`,
  label: `Servicio ${id}`,
  Name: `Servicio ${id}`,
  isSelected: false,
  OMN_ServiceId__c: id,
  OMN_ServiceType__c: type,
});
/**
 * Service 5 has type '1', so the sheet leaves it out, though it can still be chosen.
 */
const catalogue = [service('7', '0'), service('1', '0'), service('5', '1')];
const chosen = { distance: ['4'], servicios: ['5', '7'] };

it('offers distances where the position is known, and the services meant as filters', () => {
  const [distances, services] = filterSet(chosen, catalogue, false).segments;
  expect(distances?.options.map(({ disabled }) => disabled)).toEqual([true, true, true, true]);
  expect(services?.options.map(({ id, isSelected }) => [id, isSelected])).toEqual([
    ['s7', true],
    ['s1', false],
  ]);
  // Services come in the order of the catalogue, 7 before 5, although `chosen` names 5 first.
  expect(chosenOptions(chosen, catalogue).map(({ label }) => label)).toEqual([
    '4 Km',
    'Servicio 7',
    'Servicio 5',
  ]);
});

it('reads the choice made in the sheet', () => {
  const { segments } = filterSet({ distance: ['2'], servicios: ['1'] }, catalogue, true);
  const choice = segments.map(({ id, options }) => ({
    id,
    options: options.filter(({ isSelected }) => isSelected),
  }));
  expect(chosenInSheet(choice)).toEqual({ distance: ['2'], servicios: ['1'] });
});

// Service 7 is the one that the take-away flow keeps, so taking it away there changes nothing.
it.each([
  ['4 Km', FlowType.TAKE_AWAY, { distance: [], servicios: ['5', '7'] }],
  ['Servicio 5', FlowType.TAKE_AWAY, { distance: ['4'], servicios: ['7'] }],
  ['Servicio 7', FlowType.TAKE_AWAY, chosen],
  ['Servicio 7', FlowType.DELIVERY, { distance: ['4'], servicios: ['5'] }],
])('takes %s away in flow %s', (label, flowType, left) => {
  const option = chosenOptions(chosen, catalogue).find(found => found.label === label)!;
  expect(withoutOption(chosen, option, flowType)).toEqual(left);
});
