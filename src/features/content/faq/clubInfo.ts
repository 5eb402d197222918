import { asList, asRecord } from '@/core/http';
import { decodeReferences } from '@/core/text';

import { buildUrl } from '../pictures';

export interface QuestionInfo {
  id: string;
  question: string;
  /** HTML */
  answer: string;
  category?: string;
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
  icon?: { field_media_image?: { uri?: string; links?: { self?: { href?: string } } } };
}

const plainText = (html = '') => decodeReferences(html.replace(/<[^>]+>/g, '')).trim();

function readPoint({ title = '', description, icon }: PointRecord): ClubPoint {
  const { uri, links } = icon?.field_media_image ?? {};
  const link = links?.self?.href;
  return {
    title,
    description: plainText(description),
    iconName: uri && link ? buildUrl(link, uri) : '',
  };
}

/** The content service gives questions no ids; the same words always make the same one. */
const idOf = (question: string) =>
  [...question].reduce((id, letter) => (id * 31 + letter.charCodeAt(0)) % 2 ** 32, 1).toString(36);

/** One list of points for each part of the content. */
export const readClubPoints = (body: unknown): ClubPoint[][] =>
  asList<{ data?: PointRecord[] }>(asRecord<{ data?: unknown }>(body).data).map(({ data = [] }) =>
    data.map(readPoint),
  );

export const readQuestions = (body: unknown): QuestionInfo[] =>
  asList<Partial<QuestionInfo>>(body).map(({ question = '', answer = '' }) => ({
    id: idOf(question),
    question,
    answer,
  }));
