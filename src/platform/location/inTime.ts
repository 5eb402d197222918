const PATIENCE = 15_000;

/** Devices may search for ever, and questions stay unanswered; people don't wait that long. */
export const inTime = <Found>(search: Promise<Found>): Promise<Found | undefined> => {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<undefined>(resolve => {
    timer = setTimeout(() => resolve(undefined), PATIENCE);
  });
  return Promise.race([search, end]).finally(() => clearTimeout(timer));
};
