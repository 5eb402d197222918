/*
 * Runs useBenefits against a fake service whose answers the test releases by hand. That lets it
 * settle two requests in reverse order and look at the state while a third is still open. The
 * catalogue passes through the real mapper, so filtering, ordering and the reading of points are
 * covered as well.
 */
import { act } from '@testing-library/react-native';

import { renderHookIn } from '@/testing/renderScreen';

import { type BenefitRecord, type BenefitsCatalog, mapBenefitsRecords } from './catalog';
import { useBenefits } from './useBenefits';

const record = (
  position: BenefitRecord['OMN_AppPosition__c'],
  level: BenefitRecord['OMN_SegmentationLevel__c'],
  Name: string,
  more: Partial<BenefitRecord> = {},
): BenefitRecord => ({
  Name,
  OMN_AppPosition__c: position,
  OMN_SegmentationLevel__c: level,
  ...more,
});

/**
 * A meal record differs only in its level and in the text of its value.
 */
const meal = (level: BenefitRecord['OMN_SegmentationLevel__c'], OMN_BenefitValue__c: string) =>
  record('Valor consumos', level, 'Comida o cena', { OMN_BenefitValue__c });

it('gives the benefits of the level last asked for, and what a meal is worth there', async () => {
  const catalog = mapBenefitsRecords([
    record('General', 'Plata', 'tenth', { OMN_AppOrder__c: 10 }),
    record('General', 'Plata', 'second', { OMN_AppOrder__c: 2, OMN_Url__c: 'icon' }),
    record('Tier-Level', 'Oro', 'inner'),
    record('Valor consumos', 'Plata', 'Pedido'),
    meal('Plata', '120 pts.'),
    meal('Oro', 'muchos'),
  ]);
  // Holds one resolver for each request, in the order of the calls.
  const answers: (() => void)[] = [];
  const fetchBenefits = () =>
    new Promise<BenefitsCatalog>(resolve => {
      answers.push(() => resolve(catalog));
    });
  const { result } = renderHookIn(useBenefits, { services: { benefits: { fetchBenefits } } });
  expect(result.current.benefitValue).toBe(0);

  act(() => {
    result.current.getBenefits('gold');
    result.current.getBenefits('silver');
  });
  // Silver, asked for last, is answered first. Gold's answer then comes late and must not replace
  // it.
  await act(async () => answers[1]?.());
  await act(async () => answers[0]?.());
  expect(result.current).toMatchObject({
    benefitLoader: false,
    benefits: [{ Name: 'Pedido' }, { Name: 'Comida o cena' }],
    generalBenefits: {
      generalSilverBenefits: [{ text: 'second', iconURL: 'icon' }, { text: 'tenth' }],
    },
    innerBenefits: { innerGoldBoxBenefits: [{ text: 'inner' }] },
    benefitValue: 120,
  });

  // A new request empties the earlier level's benefits at once, before any answer.
  act(() => void result.current.getBenefits('gold'));
  expect(result.current).toMatchObject({ benefitLoader: true, benefits: [], benefitValue: 0 });
  await act(async () => answers[2]?.());
  // Gold's value is "muchos", which has no leading number, so it reads as 0.
  expect(result.current.benefitValue).toBe(0);
});
