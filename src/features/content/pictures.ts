import { type ReadBy, record, text } from '@/core/http/answers';

// Only a back end on this very machine does without a certificate.
const OWN_MACHINE = /^(127\.0\.0\.1|localhost)(:|$)/;

/** The address of a content-service picture: over https, on the host of the record's link. */
export function buildUrl(link: string, path: string): string {
  const [, host = ''] = /^[^:]*:\/\/([^/]*)/.exec(link) ?? [];
  return `${OWN_MACHINE.test(host) ? 'http' : 'https'}://${host}${path}`;
}

/** A picture as the content service puts it into its records. */
export const mediaRecord = record({
  field_media_image: record({
    uri: text,
    links: record({ self: record({ href: text }) }),
  }),
});
export type MediaRecord = ReadBy<typeof mediaRecord>;

/** Empty when the record lacks what makes an address. */
export function pictureOf(media?: MediaRecord): string {
  const { uri, links } = media?.field_media_image ?? {};
  const link = links?.self?.href;
  return uri && link ? buildUrl(link, uri) : '';
}
