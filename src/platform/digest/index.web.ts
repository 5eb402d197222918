/** Browsers digest on secure pages alone, which one at an address of the local network isn't. */
async function digest(data: Uint8Array<ArrayBuffer>): Promise<Uint8Array> {
  const { subtle } = crypto as Partial<Crypto>;
  if (subtle) return new Uint8Array(await subtle.digest('SHA-256', data));
  const { Sha256 } = await import('@aws-crypto/sha256-js');
  const hash = new Sha256();
  hash.update(data);
  return hash.digest();
}

export const sha256 = async (text: string): Promise<string> =>
  [...(await digest(new TextEncoder().encode(text)))]
    .map(byte => byte.toString(16).padStart(2, '0'))
    .join('');
