import { configureStore } from '@reduxjs/toolkit';

import { CmsService, cmsSlice, getCmsDataThunk, getCmsParamsThunk } from '.';

const list = [
  { variable: 'notification_days', valor: '30' },
  { variable: 'notification_days', valor: '7' },
];

const service = new CmsService();
const get = jest.spyOn(service, 'get');
const setUp = () =>
  configureStore({
    reducer: { cms: cmsSlice.reducer },
    middleware: defaults => defaults({ thunk: { extraArgument: { cms: service } } }),
  });

// The real store has every slice; this one only what the operations need.
const run = (store: ReturnType<typeof setUp>, operation: unknown) =>
  store.dispatch(operation as never) as unknown as Promise<unknown>;

it('keeps the list it has while it loads a new one, and when that fails', async () => {
  const store = setUp();
  get.mockRejectedValueOnce(new Error('down'));
  await run(store, getCmsDataThunk());
  expect(store.getState().cms).toMatchObject({
    fullData: [],
    called: false,
    isLoading: false,
    errorCms: { code: 'ERROR', message: 'down' },
  });

  get.mockResolvedValueOnce({ data: list });
  await run(store, getCmsDataThunk());
  expect(store.getState().cms).toMatchObject({ fullData: list, called: true });

  get.mockRejectedValueOnce(new Error('down'));
  const loading = run(store, getCmsDataThunk());
  expect(store.getState().cms).toMatchObject({ fullData: list, isLoading: true });
  await loading;
  expect(store.getState().cms).toMatchObject({ fullData: list, called: true, isLoading: false });
});

it('gives one parameter by its name, and a failure never as its value', async () => {
  const store = setUp();
  get.mockResolvedValue({ data: list });
  await run(store, getCmsParamsThunk('notification_days'));
  expect(store.getState().cms.data).toBe('30');
  await run(store, getCmsParamsThunk('absent'));
  expect(store.getState().cms).toMatchObject({ data: [], errorCms: { code: 'ERROR' } });
});
