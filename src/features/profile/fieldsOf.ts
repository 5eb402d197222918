import type { Form, TextOf } from '@/core/forms';

import { edited } from './rules';

/**
 * What the text fields of a form of stored data need. A check mark shows what has been changed
 * and is right; the blanks around a text go when its field is left.
 */
export const fieldsOf =
  <Values extends object>(form: Form<Values>, stored: Values) =>
  (name: TextOf<Values>, allows: (text: string) => boolean = () => true) => {
    const field = form.field(name, text => edited(allows, field.value, text));
    const { value, problem } = field;
    return {
      ...field,
      // What is stored can be wrong already. Whoever wants to save has to learn of it.
      touched: field.touched || (form.isChanged && !!value),
      checked: problem === undefined && !!value && value !== stored[name],
      onBlur: () => form.set(name, value.trim() as Values[typeof name]),
    };
  };
