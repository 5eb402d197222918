import { type BrandName, BRANDS } from '@/core/brands';
import { config } from '@/core/config';
import { HttpService, list, readAs, type ReadBy, record, text, TokenType } from '@/core/http';

export interface SliderBanner {
  image: { uri: string };
  /** HTML, whose markup may be written as character references. */
  description?: string;
}

export interface BrandBanner {
  /** Address of the picture. */
  banner: string;
  title?: string;
  /** HTML, as a slide's description. */
  content?: string;
}

const contentItem = record(
  {
    /** One text for all its brands, or a list of them. */
    brand: (sent: unknown) => list(text)(sent) ?? text(sent),
    title: text,
    image: text,
    description: text,
  },
  'image',
);
const content = record({ data: list(contentItem) }, 'data');

/** Whose slides are asked for. Only a member has a level, as the club names it. */
export interface Audience {
  theme: BrandName;
  isMember: boolean;
  userLevel?: string;
}

const itemsOf = (body: unknown) => readAs(content, body).data.filter(({ image }) => image);

const pictureOf = ({ image }: ReadBy<typeof contentItem>) => `${config('CMS_IMAGES_URL')}${image}`;

/** The content service's pictures for the home screen. */
export class BannerService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  /** One of the brand's banners, another one each time; null when it has none. */
  async getBanner(theme: BrandName, signal?: AbortSignal): Promise<BrandBanner | null> {
    const { data } = await this.get('/statics/v2/banner', { signal });
    const ofBrand = itemsOf(data).filter(({ brand }) => brand?.includes(BRANDS[theme].contentName));
    const drawn = ofBrand[Math.floor(Math.random() * ofBrand.length)];
    return drawn
      ? { banner: pictureOf(drawn), title: drawn.title, content: drawn.description }
      : null;
  }

  async getSliderBannerByBrand(
    { theme, isMember, userLevel }: Audience,
    signal?: AbortSignal,
  ): Promise<SliderBanner[]> {
    const params = {
      brand_id: BRANDS[theme].contentId,
      user_type: isMember ? 'Socio' : 'Zorvo',
      tier_level: (isMember && userLevel) || undefined,
    };
    const { data } = await this.get('/statics/v2/slider', { params, signal });
    return itemsOf(data).map(item => ({ ...item, image: { uri: pictureOf(item) } }));
  }
}
