import { useState } from 'react';

import { type ProfileTexts, remoteText, remoteValue } from '@/core/remoteConfig';
import { profileTexts } from '@/core/remoteConfig/profileTexts';

/** The form of `model`, with every text that `published` lacks left empty. */
const filled = <Texts>(model: Texts, published: unknown): Texts =>
  (typeof model === 'string'
    ? typeof published === 'string'
      ? published
      : ''
    : Object.fromEntries(
        Object.entries(model as object).map(([key, part]) => [
          key,
          filled(part, (published as Record<string, unknown> | undefined)?.[key]),
        ]),
      )) as Texts;

/** The published captions; the app's own until there are any. */
export const readProfileTexts = (): ProfileTexts =>
  remoteText('profile') ? filled(profileTexts, remoteValue('profile')) : profileTexts;

/** The captions of the member's own screens, as they were when the caller first showed. */
export const useProfileTexts = () => useState(readProfileTexts)[0];
