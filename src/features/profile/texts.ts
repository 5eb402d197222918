import { useState } from 'react';

import { type ProfileTexts, published, textsLike } from '@/core/remoteConfig';
import { profileTexts } from '@/core/remoteConfig/profileTexts';

/** The published captions; the app's own while there are none that can be read. */
export const readProfileTexts = (): ProfileTexts => {
  const texts = published('profile');
  return texts === undefined ? profileTexts : textsLike(profileTexts, texts);
};

/** The captions of the member's own screens, as they were when the caller first showed. */
export const useProfileTexts = () => useState(readProfileTexts)[0];
