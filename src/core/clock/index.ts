let read = () => new Date();

/** The only place that asks the device for the time. */
export const clock = {
  now: () => read(),
  setForTests: (iso?: string) => {
    read = iso ? () => new Date(iso) : () => new Date();
  },
};
