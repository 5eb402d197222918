import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { InputSearch } from '@/Components/Molecules/InputSearch';
import { Spacer } from '@/theme';

import { useMenuFiltersNew } from '../useMenuFiltersNew';

const PAUSE = 800;

/** The search box. Searches once people pause, and over every category. */
export function ItemFinder() {
  const { queryFilter, filterByQuery, clearFilterByQuery, clearCategoryId, selectedCategoryId } =
    useMenuFiltersNew('categories');
  const [text, setText] = useState(queryFilter ?? '');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), [selectedCategoryId]);

  // Who picks a category has done with searching.
  const [followed, setFollowed] = useState(selectedCategoryId);
  if (followed !== selectedCategoryId) {
    setFollowed(selectedCategoryId);
    if (selectedCategoryId) setText('');
  }

  const submit = (typed: string) => {
    clearTimeout(timer.current);
    if (typed === queryFilter) return;
    if (!typed) return clearFilterByQuery();
    if (typed.length < 2) return filterByQuery({ keyword: null, loading: true });
    clearCategoryId();
    filterByQuery({ keyword: typed, loading: false });
  };
  const change = (typed: string) => {
    setText(typed);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => submit(typed), PAUSE);
  };

  return (
    <InputSearch
      search={text}
      placeholder="¿Qué te apetece hoy?"
      style={styles.box}
      handleSearch={change}
      clearSearch={() => {
        setText('');
        submit('');
      }}
    />
  );
}

const styles = StyleSheet.create({ box: { marginHorizontal: Spacer.spacer24 } });
