/*
 * Follows the flags through a store whose service is a mock: what a list switches off, what a
 * failure restores and which of two loads counts. The notice and the search for a link are checked
 * on their own.
 */
import { storeIn } from '@/testing/renderScreen';
import {
  closeModal,
  type ControlButton,
  getControlButtonsServiceThunk,
  getHyperlinkData,
  INITIAL_FEATURE_FLAGS_STATE,
  openModal,
} from '.';

const getControlButtons = jest.fn<Promise<ControlButton[]>, [number]>();
const setUp = () => {
  const { dispatch, getState } = storeIn({ services: { featureFlags: { getControlButtons } } });
  return { dispatch, flags: () => getState().featureFlags };
};

/**
 * The id ties this button to the takeAway flag. The texts are escaped as HTML, the link's tags
 * included, so the link is found only after decoding.
 */
const takeAway: ControlButton = {
  id: INITIAL_FEATURE_FLAGS_STATE.takeAway.id,
  title: 'Pr&oacute;ximamente &amp; m&aacute;s',
  url: '&lt;a class="x" href="https://kiro.test/a"&gt;Ir a Kiro&lt;/a&gt;',
};

it("switches off what the brand's list names, with its texts, and on again when a load fails", async () => {
  const { dispatch, flags } = setUp();
  // Two buttons share the id; the first one's title is expected.
  getControlButtons.mockResolvedValueOnce([takeAway, { ...takeAway, title: 'second' }]);
  await dispatch(getControlButtonsServiceThunk('Kiro'));
  expect(getControlButtons.mock.lastCall?.[0]).toBe(8);
  // The url stays as it was sent, still escaped; only hyperlinkData comes from the decoded text.
  expect(flags()).toEqual({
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
  await dispatch(getControlButtonsServiceThunk('Kiro'));
  // The whole flag is replaced, so the link found before goes too.
  expect(flags()).toEqual(INITIAL_FEATURE_FLAGS_STATE);
});

it('goes by the newest load when an earlier one answers late', async () => {
  const { dispatch, flags } = setUp();
  let answerLate = (_buttons: ControlButton[]) => {};
  // Holds the first answer back until answerLate is called, after the second load has finished.
  getControlButtons.mockReturnValueOnce(new Promise(resolve => (answerLate = resolve)));
  getControlButtons.mockResolvedValueOnce([]);
  const late = dispatch(getControlButtonsServiceThunk('Kiro'));
  await dispatch(getControlButtonsServiceThunk('Dorrels'));
  // Had this answer counted, takeAway would be off.
  answerLate([takeAway]);
  await late;
  expect(flags().takeAway.enable).toBe(true);
});

it('opens and closes the notice', () => {
  const { dispatch, flags } = setUp();
  dispatch(openModal(INITIAL_FEATURE_FLAGS_STATE.delivery));
  expect(flags()).toMatchObject({
    showModal: true,
    modalFeatureFlagData: { title: 'Próximamente' },
  });
  dispatch(closeModal());
  expect(flags()).toEqual(INITIAL_FEATURE_FLAGS_STATE);
});

// A link needs both an address and a text; the last two cases each lack one.
it.each(['', 'text', '<a>text</a>', '<a href="https://kiro.test"></a>'])(
  'finds no link in %p',
  html => {
    expect(getHyperlinkData(html)).toBeUndefined();
  },
);
