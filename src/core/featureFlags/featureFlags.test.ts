import { configureStore } from '@reduxjs/toolkit';

import { latestMiddleware } from '../store/latest';
import {
  closeModal,
  type ControlButton,
  featureFlagsSlice,
  getControlButtonsServiceThunk,
  getHyperlinkData,
  INITIAL_FEATURE_FLAGS_STATE,
  openModal,
} from '.';

const getControlButtons = jest.fn<Promise<ControlButton[]>, [number]>();
const setUp = () => {
  const store = configureStore({
    reducer: featureFlagsSlice.reducer,
    middleware: defaults =>
      defaults({
        thunk: { extraArgument: { featureFlags: { getControlButtons } } },
      }).concat(latestMiddleware),
  });
  const load = (theme: string) =>
    store.dispatch(getControlButtonsServiceThunk(theme) as never) as unknown as Promise<unknown>;
  return { store, load };
};

const takeAway: ControlButton = {
  id: INITIAL_FEATURE_FLAGS_STATE.takeAway.id,
  title: 'Pr&oacute;ximamente &amp; m&aacute;s',
  url: '&lt;a class="x" href="https://kiro.test/a"&gt;Ir a Kiro&lt;/a&gt;',
};

it("switches off what the brand's list names, with its texts, and on again when a load fails", async () => {
  const { store, load } = setUp();
  getControlButtons.mockResolvedValueOnce([takeAway, { ...takeAway, title: 'second' }]);
  await load('Kiro');
  expect(getControlButtons.mock.lastCall?.[0]).toBe(8);
  expect(store.getState()).toEqual({
    ...INITIAL_FEATURE_FLAGS_STATE,
    takeAway: {
      ...INITIAL_FEATURE_FLAGS_STATE.takeAway,
      ...takeAway,
      title: 'Próximamente & más',
      enable: false,
      hyperlinkData: { url: 'https://kiro.test/a', text: 'Ir a Kiro' },
    },
  });

  getControlButtons.mockRejectedValueOnce(new Error('down'));
  await load('Kiro');
  expect(store.getState()).toEqual(INITIAL_FEATURE_FLAGS_STATE);
});

it('goes by the newest load when an earlier one answers late', async () => {
  const { store, load } = setUp();
  let answerLate = (_buttons: ControlButton[]) => {};
  getControlButtons.mockReturnValueOnce(new Promise(resolve => (answerLate = resolve)));
  getControlButtons.mockResolvedValueOnce([]);
  const late = load('Kiro');
  await load('Dorrels');
  answerLate([takeAway]);
  await late;
  expect(store.getState().takeAway.enable).toBe(true);
});

it('opens and closes the notice', () => {
  const { store } = setUp();
  store.dispatch(openModal(INITIAL_FEATURE_FLAGS_STATE.delivery));
  expect(store.getState()).toMatchObject({
    showModal: true,
    modalFeatureFlagData: { title: 'Próximamente' },
  });
  store.dispatch(closeModal());
  expect(store.getState()).toEqual(INITIAL_FEATURE_FLAGS_STATE);
});

it.each(['', 'text', '<a>text</a>', '<a href="https://kiro.test"></a>'])(
  'finds no link in %p',
  html => {
    expect(getHyperlinkData(html)).toBeUndefined();
  },
);
