import { Image as CachedImage } from 'expo-image';
import { useEffect, useState } from 'react';
import { Image } from 'react-native';

export interface ImageValidation {
  /** It can be drawn. */
  showImage: boolean;
  loadingImage: boolean;
  /** There is none, or it can't be fetched. */
  errorImage: boolean;
  /** In pixels; 0 until known. */
  sizeWidth: number;
  sizeHeigth: number;
}

interface Outcome {
  address: string;
  showImage: boolean;
  width: number;
  height: number;
}

const sizeOf = (address: string) =>
  new Promise<{ width: number; height: number }>(resolve => {
    const tell = (width: number, height: number) => resolve({ width, height });
    Image.getSize(address, tell, () => tell(0, 0));
  });

async function check(address: string): Promise<Outcome> {
  const showImage = await CachedImage.prefetch(address).catch(() => false);
  const size = showImage ? await sizeOf(address) : { width: 0, height: 0 };
  return { address, showImage, ...size };
}

/** Fetches a picture ahead, so that what shows it knows whether it comes and how large it is. */
export function useImage(address?: string): ImageValidation {
  const [outcome, setOutcome] = useState<Outcome>();
  useEffect(() => {
    if (!address) return;
    let isWanted = true;
    void check(address).then(found => isWanted && setOutcome(found));
    return () => void (isWanted = false);
  }, [address]);

  const known = outcome && outcome.address === address ? outcome : undefined;
  return {
    showImage: !!known?.showImage,
    loadingImage: !!address && !known,
    errorImage: !address || known?.showImage === false,
    sizeWidth: known?.width ?? 0,
    sizeHeigth: known?.height ?? 0,
  };
}

/** The first of two addresses that has a picture; the second is only asked for in the first one's stead. */
export function useFirstImage(address?: string, fallback?: string) {
  const first = useImage(address);
  const second = useImage(first.errorImage ? fallback : undefined);
  return first.errorImage ? { ...second, address: fallback } : { ...first, address };
}
