/*
 * Fetches the brands from the content service and turns them into Brand objects. getBrands sends
 * one request, reads the body through the record readers, sorts the records and only then maps
 * them, because position isn't carried over into Brand. The field names in the path and in the
 * record have to agree, as the path lists what the service is asked to send.
 */
import { type BrandName, BRANDS } from '@/core/brands';
import { config } from '@/core/config';
import {
  HttpService,
  list,
  number,
  readAs,
  type ReadBy,
  record,
  text,
  TokenType,
} from '@/core/http';

import { mediaRecord, pictureOf } from '../pictures';
import { plainText } from '../texts';

const PATH =
  '/statics/brands?jsonapi_include=1&fields[node--brands]=machine_name,title,description,secundary_text,logo,banner,position&fields[file--file]=uri,url&fields[media--image]=field_media_image&fields[field_media_image]=file--file&sort=position';

export interface Brand {
  id: string;
  name: string;
  /** HTML, whose markup may be written as character references. */
  description: string;
  secondaryText: string;
  /** Whose logo it has. */
  theme?: BrandName;
  /** Addresses. */
  pictures: string[];
}

const brandRecord = record(
  {
    id: text,
    title: text,
    machine_name: text,
    description: text,
    secundary_text: text,
    banner: list(mediaRecord),
    position: number,
  },
  'id',
);
type BrandRecord = ReadBy<typeof brandRecord>;
const brands = record({ data: list(brandRecord) }, 'data');

/**
 * Compares the lower-case form of each key with the name as it stands, so a name with capitals
 * finds nothing, and neither does a missing one.
 */
export const parseMachineNameToBrandID = (name?: string) =>
  (Object.keys(BRANDS) as BrandName[]).find(brand => brand.toLowerCase() === name);

/** Those without a number come last. */
const placeOf = ({ position }: BrandRecord) => position ?? Infinity;

/**
 * Empty addresses are dropped, so pictures can be shorter than the banner; a missing banner gives
 * an empty list.
 */
const readBrand = ({ banner, ...brand }: BrandRecord): Brand => ({
  id: brand.id,
  name: plainText(brand.title),
  description: brand.description ?? '',
  secondaryText: plainText(brand.secundary_text),
  theme: parseMachineNameToBrandID(brand.machine_name),
  pictures: (banner ?? []).map(pictureOf).filter(Boolean),
});

/** The group's brands, as the content service presents them. */
export class BrandsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  async getBrands(signal?: AbortSignal): Promise<Brand[]> {
    const { data } = await this.get(PATH, { signal });
    // Two records without a number give Infinity - Infinity, which is NaN; `|| 0` makes them
    // equal, so they keep the order they came in. Positions 2, none, 1 come out as 1, 2, none.
    return readAs(brands, data)
      .data.sort((a, b) => placeOf(a) - placeOf(b) || 0)
      .map(readBrand);
  }
}
