/*
 * Reads the menu's state from the store and, when the menu on show is outdated, draws an alert
 * with a link to try again.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { AlertCard } from '@/Components/Molecules/AlertCard';
import { forgetAnswers } from '@/core/http';
import { useAppDispatch, useAppSelector } from '@/core/store';

import { refreshMenuThunk, renewShown } from '../slice';

/** Says of a kept menu that it couldn't be read anew; nothing otherwise. */
export function MenuOutdated({ style }: { style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  // Without any menu data this is falsy, so the alert doesn't appear when there is no menu to warn
  // about.
  const isOutdated = useAppSelector(({ menus }) => menus.data && menus.isOutdated);
  if (!isOutdated) return null;
  return (
    <AlertCard
      mode="error"
      description="No hemos podido actualizar la carta. Los precios y los alérgenos pueden haber cambiado."
      sizeDescription="s"
      link="Volver a intentar"
      handleLinkPress={() => {
        // Runs before the dispatch, so that the renewal starts with earlier answers forgotten.
        forgetAnswers();
        dispatch(renewShown(refreshMenuThunk));
      }}
      containerStyle={style}
    />
  );
}
