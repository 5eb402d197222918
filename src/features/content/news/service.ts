import { config } from '@/core/config';
import { HttpService, list, readAs, type ReadBy, record, text, TokenType } from '@/core/http';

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

const newsRecord = record({
  title: text,
  summary: text,
  body: text,
  image: text,
  status: text,
  brand: text,
  start_date: text,
  end_date: text,
});

const readNews = ({
  title = '',
  summary = '',
  body = '',
  image = '',
  status = '',
  brand = '',
  start_date: startDate = '',
  end_date: endDate = '',
}: ReadBy<typeof newsRecord>): NewsItem => ({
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
    const { data } = await this.get('/app/news', { headers, signal });
    return readAs(list(newsRecord), data).map(readNews);
  }
}
