import { decodeReferences } from '@/core/text';

import { buildUrl } from '../pictures';

export interface QuestionInfo {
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

export interface HowItWorksBody {
  data?: { data?: PointRecord[] }[];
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

/** One list of points for each part of the content. */
export const readClubPoints = (body?: HowItWorksBody): ClubPoint[][] =>
  (body?.data ?? []).map(({ data }) => (data ?? []).map(readPoint));

export const readQuestions = (body?: unknown): QuestionInfo[] =>
  Array.isArray(body)
    ? body.map(({ question = '', answer = '' }: Partial<QuestionInfo>) => ({ question, answer }))
    : [];
