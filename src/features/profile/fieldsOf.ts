import { type useForm } from '@/core/forms';

import { edited } from './rules';

type Form<Values extends object> = ReturnType<typeof useForm<Values>>;
type TextOf<Values> = {
  [Name in keyof Values]-?: Values[Name] extends string ? Name : never;
}[keyof Values];

/**
 * What the text fields of a form of stored data need. A check mark shows what has been changed
 * and is right; the blanks around a text go when its field is left.
 */
export const fieldsOf =
  <Values extends object>(
    { values, touched, errors, isChanged, set }: Form<Values>,
    stored: Values,
  ) =>
  (name: TextOf<Values>, allows: (text: string) => boolean = () => true) => {
    const value = values[name] as string;
    const change = (text: string) => set(name, text as Values[typeof name]);
    const problem = errors[name];
    return {
      value,
      problem,
      // What is stored can be wrong already. Whoever wants to save has to learn of it.
      touched: touched[name] || (isChanged && !!value),
      checked: problem === undefined && !!value && value !== stored[name],
      onChange: (text: string) => change(edited(allows, value, text)),
      onBlur: () => change(value.trim()),
    };
  };
