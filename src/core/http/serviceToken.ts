import axios from 'axios';

import { clock } from '../clock';
import { config } from '../config';
import { handleError } from '../errors';
import { JWT_TOKEN, loadString, saveString } from '../storage';
import { claimsOf } from './base64';
import { REQUEST_TIMEOUT } from './constants';

/** Asks the token endpoint for a new service token: a scheme word, a blank and a JSON Web Token. */
export async function getJWT(): Promise<string> {
  try {
    const { data } = await axios.post<{ token?: string } | undefined>(
      `${config('AUTH_BASE_URL')}/token`,
      { username: config('APP_USER'), password: config('APP_PWD') },
      { timeout: REQUEST_TIMEOUT },
    );
    if (!data?.token) throw { code: 'ERROR' };
    return data.token;
  } catch (failure) {
    throw handleError(failure);
  }
}

const expiresAt = (token: string) => Number(claimsOf(token).exp ?? 0) * 1000;

let refused: string | undefined;

/** A back end doesn't take the token, whatever its date and this phone's clock say. */
export const refuseServiceToken = (token: string) => {
  refused = token;
};

let fetching: Promise<string> | undefined;

async function fetchAndKeep() {
  const token = await getJWT();
  await saveString(JWT_TOKEN, token);
  return token;
}

/** The cached service token while it lasts. Requests that find it over share one new one. */
export async function serviceToken(): Promise<string> {
  const cached = await loadString(JWT_TOKEN);
  if (cached && cached !== refused && expiresAt(cached) > clock.now().getTime()) return cached;
  fetching ??= fetchAndKeep().finally(() => {
    fetching = undefined;
  });
  return fetching;
}
