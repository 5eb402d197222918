/*
 * Asks the same two questions before and after an event and counts the reads, to show which
 * remembered answers survive it. The clock is set by hand and a stub adapter answers axios.
 */
import { AppState } from 'react-native';

import axios from 'axios';

import { clock } from '../clock';
import { forgetAnswers, HttpService, recently, sinceOwnAction } from '.';

/**
 * The imports run first, so the listener is registered by now. For a function that is already a
 * mock, spyOn returns that mock with its recorded calls, so calls[0] can hold the listener.
 */
const comeBack = jest.spyOn(AppState, 'addEventListener');

const at = (time: string) => clock.setForTests(`2024-05-10T${time}Z`);
const service = new HttpService('none' as never, 'https://back.test');

beforeEach(() => {
  at('10:00:00');
  forgetAnswers();
  axios.defaults.adapter = async config => ({
    status: 200,
    data: {},
    headers: {},
    statusText: '',
    config,
  });
});
afterEach(() => clock.setForTests());

// At 10:02 the age is 120,000 ms: past the 60,000 for orders, within the 300,000 for the menu. At
// 10:05 it equals 300,000, which is no longer fresh. At 09:00 it is negative.
it.each<[string, () => unknown, { menu: boolean; orders: boolean }]>([
  ['at once', () => undefined, { menu: false, orders: false }],
  ['two minutes later', () => at('10:02:00'), { menu: false, orders: true }],
  ['five minutes later', () => at('10:05:00'), { menu: true, orders: true }],
  ['on a clock that was put back', () => at('09:00:00'), { menu: true, orders: true }],
  ['after reading something else', () => service.get('/a'), { menu: false, orders: false }],
  ['after an action', () => service.post('/a'), { menu: false, orders: true }],
  ['back in the app', () => comeBack.mock.calls[0]?.[1]('active'), { menu: true, orders: true }],
])('%s', async (_when, happen, isReadAgain) => {
  const menu = jest.fn().mockResolvedValue('menu');
  const orders = jest.fn().mockResolvedValue('orders');
  const ask = () => Promise.all([recently('menu', menu), sinceOwnAction('orders', orders)]);
  await ask();
  await happen();
  expect(await ask()).toEqual(['menu', 'orders']);
  expect(menu).toHaveBeenCalledTimes(isReadAgain.menu ? 2 : 1);
  expect(orders).toHaveBeenCalledTimes(isReadAgain.orders ? 2 : 1);
});

it('keeps no failure, nor what was on its way during an action', async () => {
  const read = jest.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue('new');
  await expect(sinceOwnAction('orders', read)).rejects.toThrow('down');
  // The delete replaces the map during this read, so 'old' lands in the discarded one.
  const old = sinceOwnAction('orders', async () => {
    await service.delete('/a');
    return 'old';
  });
  expect(await old).toBe('old');
  expect(await sinceOwnAction('orders', read)).toBe('new');
});
