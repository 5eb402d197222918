/*
 * Connects the question screens to the store: each hook starts the requests it needs and returns a
 * load with a way to repeat it. The store holds just one category's list and one search's results,
 * so the hooks compare the stored id or text with their own and report pending when they differ.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

import { type Load, loadOf } from '@/core/loading';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { removeANumberOfSpaces } from '@/core/text';

import { useOnOpening } from '../opening';
import type { QuestionInfo } from './clubInfo';
import { getFAQsFilterdByCategoryThunk, getFAQsSearchThunk, getFAQsThunk } from './slice';

const TYPING_MS = 400;

/** What the questions are about, asked for anew each time a screen opens. */
export function useCategories() {
  // The store keeps no loading flag for the categories, so the load follows from the list and the
  // error alone.
  const { faqs, faqsError } = useAppSelector(state => state.faq);
  return { load: loadOf(false, faqs, faqsError), reload: useOnOpening(getFAQsThunk) };
}

/** The questions of one category, and its name as soon as it is known. */
export function useCategoryQuestions(id: string) {
  const dispatch = useAppDispatch();
  const { faqs, currentCategory, categoryfaqs, categoryError } = useAppSelector(state => state.faq);
  useOnOpening(getFAQsThunk);
  // Stays the same function until the id changes, so the effect below asks once on mounting and
  // again for a new id. Its `void` matters as well: React would take a returned value for a
  // cleanup function.
  const reload = useCallback(
    () => void dispatch(getFAQsFilterdByCategoryThunk(id)),
    [dispatch, id],
  );
  useEffect(reload, [reload]);
  // On the first render the store may still hold another category, since the request starts only
  // after it; this keeps those questions from showing.
  const load: Load<QuestionInfo[]> =
    currentCategory === id ? loadOf(false, categoryfaqs, categoryError) : { status: 'pending' };
  return { name: faqs?.find(category => category.id === id)?.name, load, reload };
}

/** Searches the questions for what is being typed, once the typing pauses. */
export function useQuestionSearch() {
  const dispatch = useAppDispatch();
  const { searched, searchfaqs, searchError } = useAppSelector(state => state.faq);
  const [search, setSearch] = useState('');
  const [hasSearched, setHasSearched] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a waiting search when the screen closes.
  useEffect(() => () => clearTimeout(pause.current), []);

  // Must be lowered just as the text sent in handleSearch is, or it would never equal `searched`
  // and the results would stay pending.
  const wanted = search.toLowerCase();
  const handleSearch = (text: string) => {
    const cleaned = removeANumberOfSpaces(text, 1);
    setHasSearched(true);
    setSearch(cleaned);
    // Each change cancels the search still waiting, so only the last text of a burst is sent.
    clearTimeout(pause.current);
    pause.current = setTimeout(
      () => void dispatch(getFAQsSearchThunk(cleaned.toLowerCase())),
      TYPING_MS,
    );
  };
  const clearSearch = () => {
    // Without this, a search still waiting would be sent after the field had been emptied.
    clearTimeout(pause.current);
    setHasSearched(false);
    setSearch('');
  };

  const results: Load<QuestionInfo[]> =
    searched === wanted ? loadOf(false, searchfaqs, searchError) : { status: 'pending' };
  const searchAgain = () => void dispatch(getFAQsSearchThunk(wanted));
  return { search, hasSearched, handleSearch, clearSearch, results, searchAgain };
}
