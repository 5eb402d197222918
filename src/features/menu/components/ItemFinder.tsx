/*
 * Passes what is typed on to the menu's filters, and takes the current text and category back from
 * them.
 */
import { DishSearch } from '@/Components/Organisms/DishList';

import { useMenuFiltersNew } from '../useMenuFiltersNew';

/** The search box. Searches over every category. */
export function ItemFinder() {
  const { queryFilter, filterByQuery, clearFilterByQuery, clearCategoryId, selectedCategoryId } =
    useMenuFiltersNew('categories');

  const search = (typed: string) => {
    if (typed === queryFilter) return;
    if (!typed) return clearFilterByQuery();
    // A single letter isn't searched for: "p" only sets the loading state with no keyword, and
    // "pa" starts the search.
    if (typed.length < 2) return filterByQuery({ keyword: null, loading: true });
    clearCategoryId();
    filterByQuery({ keyword: typed, loading: false });
  };

  return (
    <DishSearch
      placeholder="¿Qué te apetece hoy?"
      initialText={queryFilter ?? ''}
      selectedCategoryId={selectedCategoryId}
      onSearch={search}
      onClear={clearFilterByQuery}
    />
  );
}
