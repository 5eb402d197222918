/*
 * Turns what people type into the sections that the menu list shows. The results go up through
 * setDataFiltered, because the list is drawn by the parent.
 */
import { DishSearch } from '@/Components/Organisms/DishList';

import { useRestaurant } from '../store/accessors';
import type { MenuSection } from '../store/lists';
import { filterProducts } from '../store/search';

const SHORTEST = 3;

interface SearcherProps {
  placeholder: string;
  selectedCategoryId?: string;
  setDataFiltered: (found: MenuSection[]) => void;
  onReset: () => void;
  /** People have paused in typing. */
  onChange: () => void;
}

export function Searcher({
  placeholder,
  selectedCategoryId,
  setDataFiltered,
  onReset,
  onChange,
}: SearcherProps) {
  const { items } = useRestaurant();
  // Typing drops the chosen category. '' restores the full list, 'al' leaves the list as it is,
  // and 'ali' filters.
  const search = (typed: string) => {
    onChange();
    if (!typed) onReset();
    else if (typed.length >= SHORTEST) setDataFiltered(filterProducts(typed, items));
  };
  return (
    <DishSearch
      placeholder={placeholder}
      selectedCategoryId={selectedCategoryId}
      onSearch={search}
      onClear={onReset}
    />
  );
}
