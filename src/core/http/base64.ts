const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

/** Base64 over texts of which each character is one byte. */
export const Base64Utils = {
  btoa(text = '') {
    let result = '';
    for (let i = 0; i < text.length; i += 3) {
      const bytes = [...text.slice(i, i + 3)].map(character => character.charCodeAt(0));
      if (bytes.some(byte => byte > 255)) {
        throw new Error(
          "'btoa' failed: The string to be encoded contains characters outside of the Latin1 range.",
        );
      }
      const [a = 0, b = 0, c = 0] = bytes;
      const group = (a << 16) | (b << 8) | c;
      const digits = [18, 12, 6, 0].map(shift => ALPHABET.charAt((group >> shift) & 63)).join('');
      result += digits.slice(0, bytes.length + 1).padEnd(4, '=');
    }
    return result;
  },

  atob(text = '') {
    const digits = text.replace(/=+$/, '');
    if (digits.length % 4 === 1) {
      throw new Error("'atob' failed: The string to be decoded is not correctly encoded.");
    }
    let result = '';
    let held = 0;
    let bits = 0;
    for (const digit of digits) {
      const value = ALPHABET.indexOf(digit);
      if (value < 0) continue;
      held = ((held << 6) | value) & 0xffff;
      bits += 6;
      if (bits >= 8) {
        bits -= 8;
        result += String.fromCharCode((held >> bits) & 255);
      }
    }
    return result;
  },
};

interface Claims {
  /** When it ends, in seconds. */
  exp?: number;
  /** Whose it is. */
  sub?: string;
}

/** What a JSON Web Token says, whether or not a scheme word stands before it; nothing when unreadable. */
export function claimsOf(token: string): Claims {
  try {
    const payload = token.split('.')[1] ?? '';
    const json = Base64Utils.atob(payload.replace(/-/g, '+').replace(/_/g, '/'));
    return JSON.parse(json) as Claims;
  } catch {
    return {};
  }
}
