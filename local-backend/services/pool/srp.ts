import {
  createHash,
  createHmac,
  getDiffieHellman,
  hkdfSync,
  randomBytes,
  timingSafeEqual,
} from 'crypto';

/** What the pool keeps in place of a password. */
export type Verifier = { salt: bigint; value: bigint };

/** One sign-in under way: both sides' public values and the server's secret one. */
export type Exchange = {
  clientPublic: bigint;
  serverPublic: bigint;
  secret: bigint;
  value: bigint;
};

const fromBytes = (bytes: Buffer) => BigInt(`0x${bytes.toString('hex')}`);
const sha256 = (...parts: (Buffer | string)[]) => {
  const hash = createHash('sha256');
  for (const part of parts) hash.update(part);
  return hash.digest();
};

/** Big-endian with a leading zero byte where the number would read as negative. */
function padded(number: bigint): Buffer {
  const hex = number.toString(16);
  const even = hex.length % 2 ? `0${hex}` : hex;
  return Buffer.from(/^[89a-f]/.test(even) ? `00${even}` : even, 'hex');
}

const N = fromBytes(getDiffieHellman('modp15').getPrime());
const G = 2n;
const K = fromBytes(sha256(padded(N), padded(G)));

function power(base: bigint, exponent: bigint): bigint {
  let result = 1n;
  let square = base % N;
  for (let rest = exponent; rest > 0n; rest >>= 1n) {
    if (rest & 1n) result = (result * square) % N;
    square = (square * square) % N;
  }
  return result;
}

export function createVerifier(poolName: string, username: string, password: string): Verifier {
  const salt = fromBytes(randomBytes(16));
  const identity = sha256(`${poolName}${username}:${password}`);
  return { salt, value: power(G, fromBytes(sha256(padded(salt), identity))) };
}

/** The server's half of an exchange; nothing when the client's half would give the key away. */
export function answerExchange(clientPublic: bigint, { value }: Verifier): Exchange | undefined {
  if (clientPublic % N === 0n) return undefined;
  const secret = fromBytes(randomBytes(32));
  return { clientPublic, serverPublic: (K * value + power(G, secret)) % N, secret, value };
}

/** Whether the client signed these parts with the key that only the right password gives. */
export function isSigned(
  { clientPublic, serverPublic, secret, value }: Exchange,
  parts: (Buffer | string)[],
  signature: string,
): boolean {
  const scramble = sha256(padded(clientPublic), padded(serverPublic));
  const shared = power(clientPublic * power(value, fromBytes(scramble)), secret);
  const key = hkdfSync(
    'sha256',
    padded(shared),
    padded(fromBytes(scramble)),
    'Caldera Derived Key',
    16,
  );
  const expected = createHmac('sha256', Buffer.from(key));
  for (const part of parts) expected.update(part);
  const actual = Buffer.from(signature, 'base64');
  return actual.length === 32 && timingSafeEqual(expected.digest(), actual);
}
