import { createStore } from '../store';
import { CmsService, getCmsDataThunk, getCmsParamsThunk } from '.';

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
  await dispatch(getCmsParamsThunk('absent'));
  expect(getState().cms).toMatchObject({ data: [], errorCms: { code: 'ERROR' } });
});
