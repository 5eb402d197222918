import { AppState } from 'react-native';

import { clock } from '../clock';

const MINUTE = 60_000;

type Held = Map<string, { answer: unknown; readAt: number }>;

/** What everybody is told, and what belongs to whoever uses the phone. */
const held = { everybodys: new Map() as Held, ones: new Map() as Held };
const LASTS = { everybodys: 5 * MINUTE, ones: MINUTE };

async function recent<Answer>(
  whose: keyof typeof held,
  question: string,
  read: () => Promise<Answer>,
): Promise<Answer> {
  // Should all be forgotten while this one is read, it is kept where nobody looks any more.
  const answers = held[whose];
  const known = answers.get(question);
  const age = clock.now().getTime() - (known?.readAt ?? 0);
  if (known && age >= 0 && age < LASTS[whose]) return known.answer as Answer;
  const answer = await read();
  answers.set(question, { answer, readAt: clock.now().getTime() });
  return answer;
}

/** The answer that came a moment ago, or else a new one. For what people can't change themselves. */
export const recently = <Answer>(question: string, read: () => Promise<Answer>) =>
  recent('everybodys', question, read);

/** The same for one's own orders and baskets: whatever the app sends may have changed them. */
export const sinceOwnAction = <Answer>(question: string, read: () => Promise<Answer>) =>
  recent('ones', question, read);

export function forgetOwnAnswers() {
  held.ones = new Map();
}

/** From here on everything is read anew: somebody asks for it, or comes back to the app. */
export function forgetAnswers() {
  held.everybodys = new Map();
  forgetOwnAnswers();
}

AppState.addEventListener('change', state => {
  if (state === 'active') forgetAnswers();
});
