/*
 * Tests the page about the group and the page of one brand by rendering them with fake services
 * and published texts. They cover the choice of news by theme, unusable texts, a retry after
 * failure, and a brand opened by its id alone. The `getBy` queries throw when nothing matches, so
 * they serve as assertions by themselves.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { publishRemoteValues } from '@/testing/remoteValues';
import { renderScreen } from '@/testing/renderScreen';
import { changeTheme } from '@/theme';

import type { Brand } from '../brands';
import type { NewsItem } from '../news';
import { AboutScreen, BrandInfoScreen } from '.';

/**
 * The description is escaped markup, as the pages must decode it before rendering.
 */
const kiro: Brand = {
  id: 'k',
  name: 'Kiro',
  secondaryText: 'Brasa',
  description: '&lt;p&gt;Desde 1994&lt;/p&gt;',
  theme: 'Kiro',
  pictures: [],
};
/**
 * The title doubles as the id, which is why the first test expects 'Pasta' in the params of NEWS.
 */
const item = (brand: string, title: string): NewsItem => ({
  id: title,
  title,
  brand,
  summary: '&lt;p&gt;De &lt;b&gt;jueves&lt;/b&gt; a sábado&lt;/p&gt;',
  body: '',
  image: '',
  status: '1',
  startDate: '',
  endDate: '',
});
const texts = {
  whoAreQuestion: '¿Quiénes somos?',
  ourNews: 'Novedades',
  brandInfo: { singIn: 'Darme de alta' },
  newsCard: { readMore: 'Seguir leyendo' },
};
/**
 * A function, so each test has mocks with no calls counted yet. One item spells its brand 'KIRO'
 * where the theme is 'Kiro', so the match must not depend on case.
 */
const services = () => ({
  brands: { getBrands: jest.fn().mockResolvedValue([kiro]) },
  news: {
    getNews: jest.fn(async () => [item('KIRO', 'Noches de brasa'), item('Pellini', 'Pasta')]),
  },
});

afterEach(() => jest.restoreAllMocks());

it('shows the news of the brand in front, and follows it without asking again', async () => {
  publishRemoteValues({ about: texts });
  const fakes = services();
  const { store, route } = await renderScreen(<AboutScreen />, { services: fakes });
  screen.getByText('Noches de brasa');
  // The bold word is found alone only if the summary was decoded into markup; otherwise the text
  // would be the whole sentence with its tags.
  expect(screen.getByText(/jueves/)).toHaveTextContent('jueves');
  // `void` drops the result of dispatch, so act treats the callback as synchronous.
  act(() => void store.dispatch(changeTheme('Pellini')));
  expect(screen.queryByText('Noches de brasa')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Seguir leyendo: Pasta' }));
  expect(route()).toMatchObject({ name: 'NEWS', params: { id: 'Pasta' } });
  // Still one call after the change of theme: the news already loaded were filtered again.
  expect(fakes.news.getNews).toHaveBeenCalledTimes(1);
});

// In each case the brands and news must still appear. In the last one ourNews is 3, which is no
// text and must not become a title.
it.each([
  ['missing', undefined],
  ['not JSON', '{"whoAre"'],
  ['of other kinds', { whoAre: { es: 'Somos' }, ourNews: 3, brandInfo: 'x', newsCard: [] }],
])('leaves out texts that are %s', async (_how, about) => {
  publishRemoteValues({ about });
  await renderScreen(<AboutScreen />, { services: services() });
  screen.getByText('Kiro');
  screen.getByText('Noches de brasa');
  expect(screen.queryByText('Novedades')).toBeNull();
});

it('offers another try for what could not be loaded, and keeps the rest', async () => {
  publishRemoteValues({ about: texts });
  const fakes = services();
  // Fails the first call only; the retry gets the brands from the mock's standing answer.
  fakes.brands.getBrands.mockRejectedValueOnce(new Error('down'));
  await renderScreen(<AboutScreen />, { services: fakes });
  screen.getByText('Noches de brasa');
  screen.getByText('No hemos podido cargar nuestras marcas.');
  await userEvent.press(screen.getByText('Volver a intentar'));
  // This is the brand's secondaryText, so it shows that the retry filled the section.
  screen.getByText('Brasa');
});

it('tells of a brand that a link leads to, and lets guests join', async () => {
  publishRemoteValues({ about: texts });
  const { route } = await renderScreen(<BrandInfoScreen />, {
    services: services(),
    route: 'BRAND_INFO',
    params: { id: 'k' },
  });
  screen.getByText('Desde 1994');
  await userEvent.press(screen.getByText('Darme de alta'));
  expect(route()).toMatchObject({ name: 'AUTH', params: { screen: 'SIGN_UP' } });
});

// The request succeeds but its list lacks this id. That counts as empty and not as failed, so no
// retry is offered.
it('says that a brand is gone, and offers no try that must fail', async () => {
  await renderScreen(<BrandInfoScreen />, {
    services: services(),
    route: 'BRAND_INFO',
    params: { id: 'withdrawn' },
  });
  screen.getByText('Esta marca ya no está disponible.');
  expect(screen.queryByText('Volver a intentar')).toBeNull();
});
