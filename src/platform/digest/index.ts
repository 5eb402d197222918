import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

/** SHA-256 in lower-case hexadecimal. */
export const sha256 = (text: string): Promise<string> =>
  digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
