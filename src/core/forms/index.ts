import { useState } from 'react';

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

/** The fields of a form that are typed. */
export type TextOf<Values> = {
  [Name in keyof Values]-?: Values[Name] extends string ? Name : never;
}[keyof Values];

const asTyped = (text: string) => text;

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

  const change = <Field extends keyof Values>(
    field: Field,
    value: Values[Field],
    isEdit: boolean,
  ) =>
    setHeld(form => ({
      ...form,
      values: { ...form.values, [field]: value },
      touched: { ...form.touched, [field]: isEdit },
    }));
  const set = <Field extends keyof Values>(field: Field, value: Values[Field]) =>
    change(field, value, true);

  const errors = findErrors(values, rules);
  return {
    values,
    touched,
    errors,
    isValid: Object.keys(errors).length === 0,
    /** Something differs from what the form started with. */
    isChanged: JSON.stringify(values) !== start,
    set,
    /** Empties a field as if it had never been edited. */
    reset: <Field extends keyof Values>(field: Field, value: Values[Field]) =>
      change(field, value, false),
    /** What a field that is typed needs; `clean` keeps of the text what it may hold. */
    field: (name: TextOf<Values>, clean = asTyped) => ({
      value: values[name] as string,
      problem: errors[name],
      touched: touched[name],
      onChange: (text: string) => set(name, clean(text) as Values[typeof name]),
    }),
  };
}

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;
