import type { ChoosePhoto, KeptPhoto, PhotoSource } from './types';

export type { PhotoSource } from './types';

/** Phones offer their camera for a file that is to be captured; others, their files. */
const chooseFile = (source: PhotoSource) =>
  new Promise<File | undefined>(resolve => {
    const input = Object.assign(document.createElement('input'), {
      type: 'file',
      accept: 'image/*',
      ...(source === 'camera' && { capture: 'user' }),
      onchange: () => resolve(input.files?.[0]),
      oncancel: () => resolve(undefined),
    });
    input.click();
  });

export const choosePhoto: ChoosePhoto = async (source, { width, height }) => {
  const file = await chooseFile(source);
  if (!file) return undefined;
  const picture = await createImageBitmap(file);
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const scale = Math.max(width / picture.width, height / picture.height);
  const [drawnWidth, drawnHeight] = [picture.width * scale, picture.height * scale];
  canvas
    .getContext('2d')
    ?.drawImage(
      picture,
      (width - drawnWidth) / 2,
      (height - drawnHeight) / 2,
      drawnWidth,
      drawnHeight,
    );
  // The picture itself: an address of the file would end with the page.
  return { uri: canvas.toDataURL('image/webp', 0.8) };
};

/** Here the address is the picture itself. */
export const keptPhoto: KeptPhoto = {
  keep: async uri => uri,
  find: uri => uri,
  discard: () => undefined,
};
