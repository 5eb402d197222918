import { inMadrid, readMadrid } from '@/core/dates';

/** Drops what the club's addresses never hold. */
export const keepEmailCharacters = (text: string) => text.replace(/[^a-zA-Z0-9@._-]/g, '');

/** Old records may lack the first name. */
export const greeting = (name: string) => (name ? `¡Hola, ${name}!` : '¡Hola!');

/** A password as the member pool wants it. */
export const strongRegex =
  /^(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])(?=.*[[\](){}"/\\|~`+'.,<>:;!=@#$%^&*_?-]).{8,}$/s;

const NAME_END =
  /[a-zA-ZÁÀÄÂÃÅĄÆĀáàäâãåąæāÉÈËÊĘĖĒéèëêęėēĪĮÎÌÏÍīįîìïíŌŒØÕÔÖÒÓōœøõôöòóŪÛÙÜÚūûùüúÇĆČçćčĐđŠšñÑ’'‘-]\s?$/;

/** Whether a name may go on as it is being typed: it ends in a letter, or one blank after it. */
export const isNameSoFar = (text: string) => text === '' || NAME_END.test(text);

const readBirthDate = (text: string) => {
  const [, day, month, year] = /^(\d\d)[/-]?(\d\d)[/-]?(\d{4})$/.exec(text) ?? [];
  return readMadrid(`${day}/${month}/${year}`, 'DD/MM/YYYY');
};

/** A real day, "DD/MM/YYYY". */
export const isDay = (text: string) => readBirthDate(text).isValid();

/** Full years between a day, "DD/MM/YYYY", and now. */
export const ageOf = (text: string, now: Date) => inMadrid(now).diff(readBirthDate(text), 'year');

export const YOUNGEST = 14;
export const OLDEST = 100;
