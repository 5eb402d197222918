/*
 * Checks the flat palette, the theme selectors and the colours that components get from the
 * context, all through the folder's index. Each test that needs a store creates its own, so no
 * chosen theme carries over into another case.
 */
import { Text } from 'react-native';
import { render, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createStore } from '@/core/store';

import {
  changeTheme,
  Colors,
  getFavoriteBrand,
  getTheme,
  getThemeById,
  initThemeAction,
  kiroTheme,
  pelliniTheme,
  RestaurantTheme,
  type Theme,
  ThemeProvider,
  useThemeContext,
} from '.';

it('names every palette entry once more as a flat constant', () => {
  // Leaves out the nested palettes, which are objects. Adding or removing a colour step changes
  // the count below.
  const flat = Object.entries(Colors).filter(([, value]) => typeof value === 'string');
  expect(flat).toHaveLength(152);
  expect(Colors).toMatchObject({
    GU_N_600: '#434343',
    GU_INFO: '#009EE1',
    GU_INFO_300: '#0076A9',
    SHADE_DARK_1: '#000000D8',
    KR_P_000_D: '#AA1923',
    NPL_SLB_500: '#816F5D',
    DS_PB_000_D: '#171847',
    VL_GRADIENT_ONBOARDING_END: '#053888',
  });
  // Kiro's two neutrals replace the general greys whole, so step 500 must not come through.
  expect(Colors.kiro.neutral).not.toHaveProperty('500');
});

it('keeps the favourite while the theme changes, and finds a record for every brand', () => {
  const store = createStore();
  expect(getTheme(store.getState())).toBeUndefined();

  store.dispatch(initThemeAction('Kiro_XN'));
  expect(getTheme(store.getState())).toBe(kiroTheme);

  // Only the look moves to Pellini; the favourite set by `initThemeAction` still resolves to Kiro.
  store.dispatch(changeTheme('Pellini'));
  expect(getTheme(store.getState())).toBe(pelliniTheme);
  expect(getFavoriteBrand(store.getState())).toBe(kiroTheme);
});

it.each([
  ['70', 'Pellini'],
  ['20', 'Duduv'],
  [undefined, 'Duduv'],
])('theme id %s is drawn as %s', (id, name) => expect(getThemeById(id).colors.name).toBe(name));

it.each([
  ['outside a provider', undefined, 'Default'],
  ['before a brand is chosen', {}, 'Kiro'],
  ['under Pellini', { theme: pelliniTheme }, 'Pellini'],
])('colours %s', (_when, props: { theme?: Theme } | undefined, name) => {
  const { result } = renderHook(useThemeContext, {
    // Undefined props mean no provider at all, which exercises the context's default; an empty
    // object mounts the provider without a theme.
    wrapper: ({ children }) =>
      props ? <ThemeProvider {...props}>{children}</ThemeProvider> : children,
  });
  expect(result.current.name).toBe(name);
});

// The chosen Dorrels shows only where the id leads to no theme. Id 20 gives Kiro here, although
// `getThemeById` answers it with the club's theme.
it.each([
  ['70', 'Pellini'],
  ['20', 'Kiro'],
  [undefined, 'Dorrels'],
])('draws the page of a restaurant of brand %s as %s, where Dorrel is chosen', (brandId, name) => {
  const store = createStore();
  store.dispatch(changeTheme('Dorrels'));
  const Name = () => <Text>{useThemeContext().name}</Text>;
  render(
    <Provider store={store}>
      <RestaurantTheme brandId={brandId}>
        <Name />
      </RestaurantTheme>
    </Provider>,
  );
  expect(screen.getByText(name)).toBeOnTheScreen();
});
