import { useCallback, useMemo, useState } from 'react';

/** What a field says that must not stay empty. */
export const REQUIRED = 'Este dato es obligatorio';

/** Passes or not, and what the field says when it doesn't. */
export type Rule<Values, Value> = [(value: Value, values: Values) => boolean, message: string];

export type Rules<Values> = { [Field in keyof Values]?: Rule<Values, Values[Field]>[] };

/** The message of each field's first failing rule; fields without one are valid. */
export function findErrors<Values extends object>(values: Values, rules: Rules<Values>) {
  const errors: { [Field in keyof Values]?: string } = {};
  for (const field of Object.keys(rules) as (keyof Values)[]) {
    const failing = rules[field]?.find(([passes]) => !passes(values[field], values));
    if (failing) errors[field] = failing[1];
  }
  return errors;
}

/**
 * A form's values and what is wrong with them. It starts from `initial`, and again whenever one
 * of those values changes. A field counts as touched from its first edit.
 */
export function useForm<Values extends object>(initial: Values, rules: Rules<Values>) {
  const start = JSON.stringify(initial);
  const fresh = { start, values: initial, touched: {} as { [Field in keyof Values]?: boolean } };
  const [held, setHeld] = useState(fresh);
  const { values, touched } = held.start === start ? held : fresh;
  if (held.start !== start) setHeld(fresh);

  const set = useCallback(<Field extends keyof Values>(field: Field, value: Values[Field]) => {
    setHeld(form => ({
      ...form,
      values: { ...form.values, [field]: value },
      touched: { ...form.touched, [field]: true },
    }));
  }, []);
  /** Empties a field as if it had never been edited. */
  const reset = useCallback(<Field extends keyof Values>(field: Field, value: Values[Field]) => {
    setHeld(form => ({
      ...form,
      values: { ...form.values, [field]: value },
      touched: { ...form.touched, [field]: false },
    }));
  }, []);

  const errors = useMemo(() => findErrors(values, rules), [values, rules]);
  return {
    values,
    touched,
    errors,
    isValid: Object.keys(errors).length === 0,
    /** Something differs from what the form started with. */
    isChanged: JSON.stringify(values) !== start,
    set,
    reset,
  };
}
