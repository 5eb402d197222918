type Fields = Record<string, unknown>;
const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** Whether two values of plain data say the same. Written for speed: it compares long lists. */
export function isEqual(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (!isRecord(one) || !isRecord(other)) return Object.is(one, other);
  if (Array.isArray(one) !== Array.isArray(other)) return false;
  let unseen = Object.keys(other).length;
  for (const name in one) {
    if (!(name in other) || !isEqual(one[name], other[name])) return false;
    unseen--;
  }
  return unseen === 0;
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
