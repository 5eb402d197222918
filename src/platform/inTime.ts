/** Devices may search for ever, and questions stay unanswered; people wait for so many ms. */
export const inTime = <Found>(
  search: Promise<Found>,
  patience = 15_000,
): Promise<Found | undefined> => {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<undefined>(resolve => {
    timer = setTimeout(() => resolve(undefined), patience);
  });
  return Promise.race([search, end]).finally(() => clearTimeout(timer));
};
