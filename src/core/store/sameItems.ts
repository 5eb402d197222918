type Fields = Record<string, unknown>;
const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

function isEqual(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (!isRecord(one) || !isRecord(other) || Array.isArray(one) !== Array.isArray(other))
    return false;
  const names = Object.keys(one);
  return (
    names.length === Object.keys(other).length &&
    names.every(name => name in other && isEqual(one[name], other[name]))
  );
}

/**
 * A list that was read again, with the records held of the last one where they say the same: what
 * shows those isn't drawn anew. `idOf` tells which record is which.
 */
export function withSameItems<Item>(
  held: readonly Item[] | undefined,
  list: Item[],
  idOf: (item: Item) => unknown,
): Item[] {
  const known = new Map(held?.map(item => [idOf(item), item]));
  return list.map(item => {
    const before = known.get(idOf(item));
    return before !== undefined && isEqual(before, item) ? before : item;
  });
}
