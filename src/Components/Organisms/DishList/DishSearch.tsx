/*
 * Search box that shows typed text at once but reports it only after a pause. The text lives here;
 * the parent hears of it through callbacks.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { InputSearch } from '@/Components/Molecules/InputSearch';
import { Spacer } from '@/theme';

/**
 * In milliseconds; each keystroke restarts the wait.
 */
const PAUSE = 800;
const LONGEST = 55;

interface DishSearchProps {
  placeholder: string;
  initialText?: string;
  /** Who picks a category has done with searching. */
  selectedCategoryId?: string;
  /** Called once people pause. */
  onSearch: (text: string) => void;
  onClear: () => void;
}

/** Finds dishes among those of a list. */
export function DishSearch({
  placeholder,
  initialText = '',
  selectedCategoryId,
  onSearch,
  onClear,
}: DishSearchProps) {
  const [text, setText] = useState(initialText);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The cleanup runs on a change of category and on unmounting, so a pending search does not fire
  // after either.
  useEffect(() => () => clearTimeout(timer.current), [selectedCategoryId]);

  const [followed, setFollowed] = useState(selectedCategoryId);
  // Adjusts state during render, so the old text is never painted. `setFollowed` ends the loop;
  // deselecting a category keeps the text.
  if (followed !== selectedCategoryId) {
    setFollowed(selectedCategoryId);
    if (selectedCategoryId) setText('');
  }

  return (
    <InputSearch
      search={text}
      placeholder={placeholder}
      maxLength={LONGEST}
      style={styles.box}
      handleSearch={typed => {
        setText(typed);
        clearTimeout(timer.current);
        timer.current = setTimeout(() => onSearch(typed), PAUSE);
      }}
      clearSearch={() => {
        // Without this, a pending search could still run after `onClear`.
        clearTimeout(timer.current);
        setText('');
        onClear();
      }}
    />
  );
}

const styles = StyleSheet.create({ box: { marginHorizontal: Spacer.spacer24 } });
