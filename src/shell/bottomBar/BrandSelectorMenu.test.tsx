/*
 * Checks when the brand sheet closes by itself: not on its first render, but exactly once when the
 * theme in the store changes without a press in the sheet.
 */
import { act } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';
import { changeTheme } from '@/theme';

import { BrandSelectorMenu } from './BrandSelectorMenu';

it('stays open while it arrives, and closes once the brand has changed', async () => {
  const dismiss = jest.fn();
  const { store } = await renderScreen(
    <BrandSelectorMenu visible dismiss={dismiss} footerHeight={48} />,
  );
  expect(dismiss).not.toHaveBeenCalled();
  act(() => void store.dispatch(changeTheme('Pellini')));
  expect(dismiss).toHaveBeenCalledTimes(1);
});
