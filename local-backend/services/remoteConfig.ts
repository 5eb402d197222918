import { type Service } from '../backend';

/** Each value as a text, as the vendor's service publishes them. */
export const remoteConfig: Service = (app, { state }) => {
  app.get('/', async () =>
    Object.fromEntries(
      Object.entries(state.remoteValues).map(([key, value]) => [key, JSON.stringify(value)]),
    ),
  );
};
