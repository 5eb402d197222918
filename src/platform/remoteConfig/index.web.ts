import { storage } from '../storage';
import type { RemoteConfig } from './types';

const KEPT = 'REMOTE_CONFIG';

let values: Record<string, unknown> = {};

export const remoteConfig: RemoteConfig = {
  start: async ({ address, defaults }) => {
    const activate = (published: string) => {
      values = { ...defaults, ...JSON.parse(published) };
    };
    // As on a phone, what was fetched last holds until there is something newer.
    activate((await storage.getItem(KEPT)) ?? '{}');
    const answer = await fetch(address);
    if (!answer.ok) throw new Error(`${address} answers ${answer.status}`);
    const published = await answer.text();
    activate(published);
    await storage.setItem(KEPT, published);
  },
  read: key => String(values[key] ?? ''),
};
