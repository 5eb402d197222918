import { config } from '@/core/config';
import { asList, HttpService, TokenType } from '@/core/http';

import { idOf, plainText } from '../texts';

export interface NewsItem {
  id: string;
  title: string;
  /** HTML, whose markup may be written as character references. */
  summary: string;
  /** HTML */
  body: string;
  /** Address of its picture; empty when it has none. */
  image: string;
  /** "0" hides it. */
  status: string;
  /** As the content service writes the brand; empty for the club's own news. */
  brand: string;
  /** "DD/MM/YYYY - HH:mm", or empty when it has no such bound. */
  startDate: string;
  endDate: string;
}

type NewsRecord = Partial<
  Record<
    'title' | 'summary' | 'body' | 'image' | 'status' | 'brand' | 'start_date' | 'end_date',
    string
  >
>;

const readNews = ({
  title = '',
  summary = '',
  body = '',
  image = '',
  status = '',
  brand = '',
  start_date: startDate = '',
  end_date: endDate = '',
}: NewsRecord): NewsItem => ({
  id: idOf(title + startDate),
  title: plainText(title),
  summary,
  body,
  image: image && `${config('CMS_IMAGES_URL')}${image}`,
  status,
  brand,
  startDate,
  endDate,
});

/** The news on the content service's public pages. */
export class NewsService extends HttpService {
  constructor() {
    super(TokenType.NONE, config('CMS_IMAGES_URL'));
  }

  async getNews(signal?: AbortSignal): Promise<NewsItem[]> {
    const headers = { 'Cache-Control': 'max-age=0' };
    return asList<NewsRecord>((await this.get('/app/news', { headers, signal })).data).map(
      readNews,
    );
  }
}
