import { type BrandName, BRANDS } from '@/core/brands';
import { config } from '@/core/config';
import { asList, asRecord, HttpService, TokenType } from '@/core/http';

import { type MediaRecord, pictureOf } from '../pictures';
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

interface BrandRecord {
  id: string;
  title?: string;
  machine_name?: string;
  description?: string;
  secundary_text?: string;
  banner?: unknown;
  position?: number | string;
}

export const parseMachineNameToBrandID = (name?: string) =>
  (Object.keys(BRANDS) as BrandName[]).find(brand => brand.toLowerCase() === name);

/** Those without a number come last. */
const placeOf = ({ position }: BrandRecord) => Number(position ?? Infinity);

const readBrand = (record: BrandRecord): Brand => ({
  id: record.id,
  name: plainText(record.title),
  description: record.description ?? '',
  secondaryText: plainText(record.secundary_text),
  theme: parseMachineNameToBrandID(record.machine_name),
  pictures: (Array.isArray(record.banner) ? (record.banner as MediaRecord[]) : [])
    .map(pictureOf)
    .filter(Boolean),
});

/** The group's brands, as the content service presents them. */
export class BrandsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  async getBrands(signal?: AbortSignal): Promise<Brand[]> {
    const { data } = await this.get(PATH, { signal });
    return [...asList<BrandRecord>(asRecord<{ data?: unknown }>(data).data)]
      .sort((a, b) => placeOf(a) - placeOf(b) || 0)
      .map(readBrand);
  }
}
