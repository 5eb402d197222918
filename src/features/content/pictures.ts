import { config } from '@/core/config';
import { type ReadBy, record, text } from '@/core/http/answers';

const KEYS = ['CMS_URL', 'CMS_API', 'CMS_IMAGES_URL'] as const;

/**
 * The address of a content-service picture, on the host of the record's link. It is asked over https,
 * unless the app is set up to reach that very host without, as it is a local back end.
 */
export function buildUrl(link: string, path: string): string {
  const [, host = ''] = /^[^:]*:\/\/([^/]*)/.exec(link) ?? [];
  const isPlain = KEYS.some(key => `${config(key)}/`.startsWith(`http://${host}/`));
  return `${isPlain ? 'http' : 'https'}://${host}${path}`;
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
