/*
 * A search box for the menu that waits for a pause in typing before it filters. Each keystroke
 * updates the text at once and restarts one shared timer; when that runs out, the parent gets
 * either the sections found or a reset.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { InputSearch } from '@/Components/Molecules/InputSearch';
import { Spacer } from '@/theme';

import { useRestaurant } from '../accessors';
import type { MenuSection } from '../lists';
import { filterProducts } from '../search';

const PAUSE = 800;
const LONGEST = 55;
const SHORTEST = 3;

interface SearcherProps {
  placeholder: string;
  /** Who picks a category has done with searching. */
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
  const [text, setText] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Drops a waiting search when the category changes or the box goes away.
  useEffect(() => () => clearTimeout(timer.current), [selectedCategoryId]);

  const [followed, setFollowed] = useState(selectedCategoryId);
  // Setting state while rendering makes React render again before anything is painted; `followed`
  // stops it from looping. Losing the category keeps the text.
  if (followed !== selectedCategoryId) {
    setFollowed(selectedCategoryId);
    if (selectedCategoryId) setText('');
  }

  const submit = (typed: string) => {
    onChange();
    if (!typed) onReset();
    else if (typed.length >= SHORTEST) setDataFiltered(filterProducts(typed, items));
  };
  const type = (typed: string) => {
    setText(typed);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => submit(typed), PAUSE);
  };

  return (
    <InputSearch
      search={text}
      maxLength={LONGEST}
      placeholder={placeholder}
      style={styles.box}
      handleSearch={type}
      clearSearch={() => {
        // Otherwise the waiting search would run after the reset.
        clearTimeout(timer.current);
        setText('');
        onReset();
      }}
    />
  );
}

const styles = StyleSheet.create({ box: { marginHorizontal: Spacer.spacer24 } });
