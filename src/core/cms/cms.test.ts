/*
 * Runs the thunks in a real store with a real service whose get is replaced, so that reading the
 * answer is tested along with the state. The last table needs no request: it puts one parameter in
 * the state and reads it with cmsValue.
 */
import { createStore } from '../store';
import { CmsService, cmsValue, getCmsDataThunk, getCmsParamsThunk, type ParameterName } from '.';

/**
 * The name comes twice on purpose: the first entry counts, so the value is 30 and not 7.
 */
const list = [
  { variable: 'notification_days', valor: '30' },
  { variable: 'notification_days', valor: '7' },
];

const cms = new CmsService();
const get = jest.spyOn(cms, 'get');
const setUp = () => createStore({ services: { cms } });

it('keeps the list it has while it loads a new one, and when that fails', async () => {
  const { dispatch, getState } = setUp();
  get.mockRejectedValueOnce(new Error('down'));
  await dispatch(getCmsDataThunk());
  expect(getState().cms).toMatchObject({
    fullData: [],
    called: false,
    isLoading: false,
    errorCms: { code: 'ERROR', message: 'down' },
  });

  get.mockResolvedValueOnce({ data: list });
  await dispatch(getCmsDataThunk());
  expect(getState().cms).toMatchObject({ fullData: list, called: true, errorCms: null });

  // An object where a list is due counts as a failure, and the earlier list has to outlast it.
  get.mockResolvedValueOnce({ data: {} });
  const loading = dispatch(getCmsDataThunk());
  expect(getState().cms).toMatchObject({ fullData: list, isLoading: true });
  await loading;
  expect(getState().cms).toMatchObject({ fullData: list, called: true, isLoading: false });
});

it('gives one parameter by its name, and a failure never as its value', async () => {
  const { dispatch, getState } = setUp();
  get.mockResolvedValue({ data: list });
  await dispatch(getCmsParamsThunk('notification_days'));
  expect(getState().cms.data).toBe('30');
  // Starting a request empties data, so the 30 from before doesn't stay on under another name.
  await dispatch(getCmsParamsThunk('absent'));
  expect(getState().cms).toMatchObject({ data: [], errorCms: { code: 'ERROR' } });
});

// Columns are the name, the published text and the value read; undefined in the second leaves the
// parameter out of the list. A text that can't be read gives the usual value, as "1 hora" gives
// 20-30. An empty text for plastic bags is a value of its own, no bags, and only a parameter that
// isn't there gives 32.
it.each<[ParameterName, string | undefined, unknown]>([
  ['ta_waiting', '45', '45'],
  ['ta_waiting', '10 - 15 min', '10-15'],
  ['ta_waiting', '1 hora', '20-30'],
  ['delivery_waiting_time', '', '20-30'],
  ['pedido_minimo_kiro', '12.5', 12.5],
  ['pedido_minimo_kiro', '12,50 €', 12.5],
  ['pedido_minimo_kiro', '10-12', 0],
  ['pedido_minimo_kiro', 'ninguno', 0],
  ['costo_envio_kiro', undefined, 2],
  ['shippingmethoddelivery', ' 002 ', '002'],
  ['shippingmethodtakeaway', ' ', 'pickup'],
  ['plasticbagkiro', '31, 32,33', ['31', '32', '33']],
  ['plasticbagkiro', '', []],
  ['plasticbagkiro', undefined, ['32']],
  ['notification_days', '30', 30],
  ['notification_days', 'treinta', undefined],
])('reads %s, published as "%s"', (variable, valor, value) => {
  const { getState } = setUp();
  const cms = { ...getState().cms, fullData: valor === undefined ? [] : [{ variable, valor }] };
  expect(cmsValue({ cms }, variable)).toEqual(value);
});
