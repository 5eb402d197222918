/*
 * Defines the forms in which the app holds questions, categories and points, and reads them from
 * the bodies that the content service sends. Each reader checks the body against a record, then
 * fills gaps with empty text and drops entries that can't be shown. Texts meant for plain display
 * lose their markup here, whereas answers and category descriptions keep it for the views that
 * render HTML.
 */
import { config } from '@/core/config';
import { list, readAs, type Reader, record, text } from '@/core/http';

import { mediaRecord, pictureOf } from '../pictures';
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

const pointRecord = record({ title: text, description: text, icon: mediaRecord });
const partRecord = record({ data: list(pointRecord) });
const questionRecord = record({ question: text, answer: text, category: text }, 'question');
/**
 * The category_id may come as a number and is read as text: 7 becomes '7', which can then be
 * compared with the id in a route.
 */
const categoryRecord = record(
  { category_id: text, name: text, description: text, field_image: mediaRecord },
  'category_id',
  'name',
);

/** The list that the content service puts into a document. */
const dataOf = <Item>(item: Reader<Item>, body: unknown) =>
  readAs(record({ data: list(item) }, 'data'), body).data;

/** One list of points for each part of the content. */
export const readClubPoints = (body: unknown): ClubPoint[][] =>
  dataOf(partRecord, body).map(({ data = [] }) =>
    data.map(({ title = '', description, icon }) => ({
      title,
      description: plainText(description),
      iconName: pictureOf(icon),
    })),
  );

/**
 * Takes the list from the body itself, not from under `data`. The id is made from the question as
 * it came, before its markup is removed, so it has to be computed from that same raw text wherever
 * it is needed.
 */
export const readQuestions = (body: unknown): QuestionInfo[] =>
  readAs(list(questionRecord), body).flatMap(({ question, answer = '', category }) =>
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
  dataOf(categoryRecord, body).flatMap(({ category_id, name, description = '', field_image }) => {
    if (!name) return [];
    const path = field_image?.field_media_image?.uri;
    // Joined without adding a slash between the two. A category without a picture gets an empty
    // address.
    const picture = path ? `${config('CMS_IMAGES_URL')}${path}` : '';
    return { id: category_id, name: plainText(name), description, picture };
  });
