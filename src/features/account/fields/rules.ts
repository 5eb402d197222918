import { NAME_CHARACTERS } from '@/core/text';

/** Drops what the club's addresses never hold. */
export const keepEmailCharacters = (text: string) => text.replace(/[^a-zA-Z0-9@._-]/g, '');

/** Old records may lack the first name. */
export const greeting = (name: string) => (name ? `¡Hola, ${name}!` : '¡Hola!');

/** A password as the member pool wants it. */
export const strongRegex =
  /^(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])(?=.*[[\](){}"/\\|~`+'.,<>:;!=@#$%^&*_?-]).{8,}$/s;

const NAME_END = new RegExp(`[${NAME_CHARACTERS}]\\s?$`);

/** Whether a name may go on as it is being typed: it ends in a letter, or one blank after it. */
export const isNameSoFar = (text: string) => text === '' || NAME_END.test(text);

export const YOUNGEST = 14;
export const OLDEST = 100;
