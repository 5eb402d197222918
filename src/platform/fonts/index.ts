/*
 * Loads a font under its family name, unless it is loaded already.
 */
import { isLoaded, loadAsync } from 'expo-font';

export async function loadFont(family: string, file: number) {
  if (!isLoaded(family)) await loadAsync(family, file);
}
