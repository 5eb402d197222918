import { remoteValue } from '@/core/remoteConfig';

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** The published texts of the pages about the group; what is missing, or no text, is empty. */
export function aboutTexts() {
  const { whoAreQuestion, whoAre, ourBrands, ourNews, brandInfo, newsCard } =
    remoteValue('about') ?? {};
  return {
    whoAreQuestion: text(whoAreQuestion),
    whoAre: text(whoAre),
    ourBrands: text(ourBrands),
    ourNews: text(ourNews),
    signUp: text(brandInfo?.singIn),
    readMore: text(newsCard?.readMore),
  };
}
