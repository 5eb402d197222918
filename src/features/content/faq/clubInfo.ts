import { config } from '@/core/config';
import { asList, asRecord } from '@/core/http';

import { type MediaRecord, pictureOf } from '../pictures';
import { idOf, plainText } from '../texts';

export interface QuestionInfo {
  id: string;
  question: string;
  /** HTML */
  answer: string;
  category?: string;
}

export interface FaqCategory {
  id: string;
  name: string;
  /** HTML */
  description: string;
  /** Address of its picture. */
  picture: string;
}

/** An illustrated point about how the club works. */
export interface ClubPoint {
  title: string;
  description: string;
  /** Address of its picture. */
  iconName: string;
}

interface PointRecord {
  title?: string;
  description?: string;
  icon?: MediaRecord;
}

interface CategoryRecord {
  category_id?: number;
  name?: string;
  description?: string;
  field_image?: MediaRecord;
}

/** The list that the content service puts into a document. */
const dataOf = <Item>(body: unknown) => asList<Item>(asRecord<{ data?: unknown }>(body).data);

/** One list of points for each part of the content. */
export const readClubPoints = (body: unknown): ClubPoint[][] =>
  dataOf<{ data?: PointRecord[] }>(body).map(({ data = [] }) =>
    data.map(({ title = '', description, icon }) => ({
      title,
      description: plainText(description),
      iconName: pictureOf(icon),
    })),
  );

export const readQuestions = (body: unknown): QuestionInfo[] =>
  asList<Partial<QuestionInfo>>(body).flatMap(({ question, answer = '', category }) =>
    question
      ? {
          id: idOf(question),
          question: plainText(question),
          answer,
          category: plainText(category),
        }
      : [],
  );

export const readCategories = (body: unknown): FaqCategory[] =>
  dataOf<CategoryRecord>(body).flatMap(({ category_id, name, description = '', field_image }) => {
    if (category_id === undefined || !name) return [];
    const path = field_image?.field_media_image?.uri;
    const picture = path ? `${config('CMS_IMAGES_URL')}${path}` : '';
    return { id: String(category_id), name: plainText(name), description, picture };
  });
