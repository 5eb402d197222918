import { type Address } from './types';

export const address: Address = {
  read: () => {
    const query = new URLSearchParams(window.location.search);
    return { story: query.get('story') ?? undefined, theme: query.get('theme') ?? undefined };
  },
  write: ({ story, theme }) => {
    // Slashes may stand in a query as they are, and read better so.
    const path = encodeURIComponent(story).replaceAll('%2F', '/');
    window.history.replaceState(null, '', `?story=${path}&theme=${encodeURIComponent(theme)}`);
  },
};
