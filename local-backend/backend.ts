import { type FastifyInstance } from 'fastify';

import { type callers } from './access';
import { type Config } from './config';
import { type State } from './state';

/** What every service shares. `state` keeps its identity over a reset. */
export type Backend = { config: Config; state: State; only: ReturnType<typeof callers> };

/** Adds one back end's routes; the server puts them under the back end's name. */
export type Service = (app: FastifyInstance, backend: Backend) => void;
