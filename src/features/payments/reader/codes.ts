import { BrandTypeIdEnum } from '@/core/brands';

const lines = Object.values<string>(BrandTypeIdEnum);

/** The value of a parameter that the text's query holds once. */
export function parameterOf(text: string, name: string): string {
  const query = text.slice(text.indexOf('?') + 1).split('#', 1)[0];
  const [value = '', ...others] = new URLSearchParams(query).getAll(name);
  return others.length ? '' : value;
}

/** A table's code: "…?A#KR1001&u=101&s=890" is business line and restaurant, unit, and ticket. */
export function onParseURL(text: string) {
  const named = text.replaceAll('A#', '').replace('?', '?c=');
  const place = parameterOf(named, 'c');
  const _brand = place.slice(0, 2);
  const _ceco = place.slice(2);
  const _unit = parameterOf(named, 'u');
  const _ticket = parameterOf(named, 's');
  const dataOk = lines.includes(_brand) && !!(_ceco && _unit && _ticket);
  return { _unit, _ticket, _brand, _ceco, dataOk };
}
