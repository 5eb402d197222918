/*
 * Asks the content service for questions, their categories and the points on how the club works.
 * Each method builds a path, sends it with the caller's abort signal and hands the body to the
 * reader that fits its form. Failures aren't caught here, so they reach the thunk that made the
 * call.
 */
import { config } from '@/core/config';
import { HttpService, TokenType } from '@/core/http';

import {
  type ClubPoint,
  type FaqCategory,
  type QuestionInfo,
  readCategories,
  readClubPoints,
  readQuestions,
} from './clubInfo';

const HOW_IT_WORKS =
  '/statics/como_funciona_velari?jsonapi_include=1&fields[file--file]=uri,url&fields[media--image]=field_media_image&fields[field_media_image]=file--file&fields[paragraph--image_title_description]=title,description,icon&fields[paragraph--component_como_funciona_velari]=description,data';
/**
 * Limited by its filter to one fixed category, unlike the path further down that takes the
 * category from the caller.
 */
const FAQ_VELARI =
  '/statics/faqs?jsonapi_include=1&fields[faq]=question,answer,langcode,category&fields[taxonomy_term--categories_velari_faq]=category_id,name,field_image&fields[media--image]=field_media_image&fields[file--file]=uri&filter[category.category_id]=4';
const FAQ =
  '/statics/velari-categories-faq?jsonapi_include=1&fields[taxonomy_term--categories_velari_faq]=category_id,name,description,field_image&fields[media--image]=field_media_image&fields[file--file]=uri';
/**
 * Ends at the equals sign, so the encoded id has to be appended directly.
 */
const FAQS_FILTERED_BY_CATEGORY = '/statics/faqs?format=_json&category=';

/**
 * Encoding keeps characters such as & and # from ending the parameter: 'puntos x' is sent as
 * 'puntos%20x', and 'a&b' as 'a%26b'.
 */
const getFAQsSearchURL = (text: string) =>
  `/statics/faqs?format=_json&search=${encodeURIComponent(text)}`;

/** Questions and answers of the content service. */
export class FAQService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  /**
   * Keeps the service's order, both of the parts and of the points within each.
   */
  async getHowItWorks(signal?: AbortSignal): Promise<ClubPoint[][]> {
    return readClubPoints((await this.get(HOW_IT_WORKS, { signal })).data);
  }

  /** The questions about the club. */
  async getVelariFAQ(signal?: AbortSignal): Promise<QuestionInfo[]> {
    return readQuestions((await this.get(FAQ_VELARI, { signal })).data);
  }

  /** What the questions are about. */
  async getFAQs(signal?: AbortSignal): Promise<FaqCategory[]> {
    return readCategories((await this.get(FAQ, { signal })).data);
  }

  /**
   * The id is encoded because it comes from a route parameter and becomes part of the query.
   */
  async getFAQsFilterdByCategory(id: string, signal?: AbortSignal): Promise<QuestionInfo[]> {
    const path = FAQS_FILTERED_BY_CATEGORY + encodeURIComponent(id);
    return readQuestions((await this.get(path, { signal })).data);
  }

  /** The questions that hold a text; every one for the empty text. */
  async getFAQsSearch(text: string, signal?: AbortSignal): Promise<QuestionInfo[]> {
    return readQuestions((await this.get(getFAQsSearchURL(text), { signal })).data);
  }
}
