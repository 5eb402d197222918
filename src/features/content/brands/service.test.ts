/*
 * Checks how BrandsService turns the raw records of the CMS into sorted brands with plain text, a
 * theme and picture addresses.
 */
import { BrandsService } from './service';

/**
 * Replaces `get` on the instance, so no request is sent and the given value arrives as the
 * answer's body.
 */
const answering = (data: unknown) =>
  Object.assign(new BrandsService(), { get: async () => ({ data }) });

/**
 * The expected addresses join the host and port of the `self` link to `uri`, with http changed to
 * https.
 */
const picture = (uri: string) => ({
  field_media_image: { uri, links: { self: { href: 'http://cms.velari.test:8080/file/1' } } },
});

it('puts brands in the order of their numbers and reads what each of them has', async () => {
  const data = [
    { id: 'n', title: 'Sin número' },
    { id: 'a', title: 'Otra', machine_name: 'otra', position: '10' },
    {
      id: 'b',
      title: 'Dorrel&#039;s Sandera',
      machine_name: 'dorrels',
      secundary_text: '<p>Café y <b>tostadas</b></p>',
      banner: [picture('/1.jpg'), {}, picture('/2.jpg')],
      position: 2,
    },
    { id: 'c', title: 'Kiro', machine_name: 'kiro', banner: 'none', position: 1 },
  ];
  // Positions are compared as numbers: 1, 2, then '10', which as text would come before 2. The
  // record without a position comes last.
  const [kiro, dorrels, other, unnumbered] = await answering({ data }).getBrands();
  expect(kiro).toMatchObject({ name: 'Kiro', theme: 'Kiro', secondaryText: '', pictures: [] });
  expect(dorrels).toMatchObject({
    name: "Dorrel's Sandera",
    theme: 'Dorrels',
    secondaryText: 'Café y tostadas',
    pictures: ['https://cms.velari.test:8080/1.jpg', 'https://cms.velari.test:8080/2.jpg'],
  });
  expect(other).toMatchObject({ id: 'a', theme: undefined });
  expect(unnumbered).toMatchObject({ id: 'n' });
});
