import { isAsyncThunkAction, type Middleware, type UnknownAction } from '@reduxjs/toolkit';

import type { AppDispatch, AppThunk, RootState, Services } from '.';
import { currentMember, tooLate } from './member';
import { isEqual } from './sameItems';

type AsyncOperation = { typePrefix: string };
type Subject = (state: RootState) => unknown;

const latest = new Set<string>();
const latestKept = new Set<string>();
const everybodys = new Set<string>();
const subjects = new Map<string, Subject>();
const plainSubjects = new WeakMap<object, Subject>();

/** Marks an operation of which only the newest start counts: with the next one, its turn is over. */
export function latestOnly<T extends AsyncOperation>(thunk: T): T {
  latest.add(thunk.typePrefix);
  return thunk;
}

/**
 * The same for the state alone: whoever asked earlier still gets their answer. For operations of one
 * call, which several may need at a time.
 */
export function latestInState<T extends AsyncOperation>(thunk: T): T {
  latestKept.add(thunk.typePrefix);
  return thunk;
}

/** Marks an operation that reads what everybody is told: it goes on when the member leaves. */
export function ofEverybody<T extends AsyncOperation>(thunk: T): T {
  everybodys.add(thunk.typePrefix);
  return thunk;
}

/**
 * Marks an operation that is about one brand, basket or the like: once `subject` reads otherwise, and
 * not through the operation itself, its turn is over.
 */
export function whileSame<T extends AsyncOperation | AppThunk<unknown>>(
  subject: Subject,
  thunk: T,
): T {
  if ('typePrefix' in thunk) subjects.set(thunk.typePrefix, subject);
  else plainSubjects.set(thunk, subject);
  return thunk;
}

/** What an operation whose turn is over meets in place of its next answer. It ends as if called off. */
const OVER = { code: 'TURN_OVER', message: 'People have turned away', name: 'AbortError' };

/** Whether a failure says no more than that people have turned away: nobody needs to hear of it. */
export const isOver = (failure: unknown) =>
  (failure as Partial<typeof OVER> | undefined)?.code === OVER.code;

/** For whoever awaits a plain operation from outside: nothing comes of one whose turn is over. */
export const unlessOver = <Answer>(running: Promise<Answer>): Promise<Answer | undefined> =>
  running.catch(failure => {
    if (!isOver(failure)) throw failure;
    return undefined;
  });

interface Turn {
  /** That of the operation which started this one. */
  parent?: Turn;
  /** How many members had left by then. */
  departures: number;
  subject?: { read: Subject; value: unknown };
  /** The asynchronous operation, and which start of it. */
  operation?: string;
  requestId?: string;
  /** It has run to its end. What people answer to a dialog of its may still do what it says. */
  isDone?: boolean;
}

/**
 * Runs operations, each in a turn of its own. The turn is over when a newer start has taken its place,
 * when the member has left, or when people have turned from what it was about. From then on the operation
 * changes nothing: its next answer fails, and it can neither dispatch nor call a service. Whatever it
 * has started ends with it.
 */
export const turns =
  (services: Services): Middleware<AppDispatch, RootState, AppDispatch> =>
  ({ dispatch: send, getState }) => {
    let departures = 0;
    const newest = new Map<string, string>();

    const isSame = ({ read, value }: NonNullable<Turn['subject']>) =>
      isEqual(read(getState()), value);

    const isOutrun = ({ operation = '', requestId }: Turn, ofKind = latest) =>
      ofKind.has(operation) && newest.get(operation) !== requestId;

    const isGivenUp = (turn: Turn): boolean =>
      isOutrun(turn) ||
      (!!turn.subject && !isSame(turn.subject)) ||
      (!!turn.parent && isGivenUp(turn.parent));

    const isEverybodys = ({ operation = '', parent }: Turn): boolean =>
      everybodys.has(operation) || (!!parent && isEverybodys(parent));

    const hasLeft = (turn: Turn) => turn.departures !== departures && !isEverybodys(turn);
    const hasEnded = (turn: Turn) => isGivenUp(turn) || hasLeft(turn);

    /** What an operation changes itself ends neither its turn nor those of the ones that started it. */
    const sendFor = (turn: Turn, action: UnknownAction) => {
      const own: Turn[] = [];
      for (let one: Turn | undefined = turn; one; one = one.parent) own.push(one);
      const valid = own.flatMap(({ subject }) => (subject && isSame(subject) ? subject : []));
      const before = departures;
      // Whoever comes after the member gets nothing that was asked for them.
      const result = send(turn.departures === before ? action : tooLate(action));
      for (const one of own) one.departures += departures - before;
      for (const subject of valid) subject.value = subject.read(getState());
      return result;
    };

    const begin = (turn: Turn, action: UnknownAction, requestId: string) => {
      turn.operation = action.type.slice(0, -'/pending'.length);
      turn.requestId = requestId;
      newest.set(turn.operation, requestId);
      const result = sendFor(turn, action);
      const read = subjects.get(turn.operation);
      if (read) turn.subject = { read, value: read(getState()) };
      return result;
    };

    const end = (turn: Turn, action: UnknownAction) =>
      // What waits for the answer now waits for that of the newer start.
      isOutrun(turn) || isOutrun(turn, latestKept)
        ? action
        : sendFor(turn, hasEnded(turn) ? calledOff(action) : action);

    const run = (operation: AppThunk<unknown>, parent?: Turn): unknown => {
      const turn: Turn = { parent, departures };
      const read = plainSubjects.get(operation);
      if (read) turn.subject = { read, value: read(getState()) };

      const goOn = () => {
        if (turn.isDone ? hasLeft(turn) : hasEnded(turn)) throw OVER;
      };
      const finish = () => void (turn.isDone = !hasEnded(turn));
      const dispatch = (action: UnknownAction | AppThunk<unknown>) => {
        if (typeof action === 'function') {
          goOn();
          return answerOf(run(action, turn.isDone ? undefined : turn), goOn);
        }
        if (isAsyncThunkAction(action)) {
          const { requestId, requestStatus } = action.meta;
          return requestStatus === 'pending' ? begin(turn, action, requestId) : end(turn, action);
        }
        goOn();
        return sendFor(turn, action);
      };
      const result = operation(dispatch as AppDispatch, getState, inTurn(services, goOn));
      if (!isRunning(result)) {
        finish();
        return result;
      }
      result.then(finish, finish);
      return parent || result.unwrap ? result : passOn(result);
    };

    return next => action => {
      if (typeof action === 'function') return run(action as AppThunk<unknown>);
      const member = currentMember(getState());
      const result = next(action);
      if (member !== undefined && currentMember(getState()) !== member) departures += 1;
      return result;
    };
  };

/** The end of an operation whose answer nobody wants any more. */
const calledOff = (action: UnknownAction): UnknownAction => ({
  ...action,
  type: action.type.replace(/fulfilled$/, 'rejected'),
  payload: undefined,
  error: OVER,
  meta: { ...(action.meta as object), requestStatus: 'rejected', aborted: true },
});

type Running = Promise<unknown> & { unwrap?: () => Promise<unknown> };

const isRunning = (value: unknown): value is Running =>
  typeof (value as Running | undefined)?.then === 'function';

/** Passes an answer on. Nobody has to listen for a turn's end; any other failure comes as it is. */
function passOn(given: Promise<unknown>, check?: () => void): Promise<unknown> {
  const outcome = given.then(
    value => {
      check?.();
      return value;
    },
    failure => {
      check?.();
      throw failure;
    },
  );
  const heard = new Promise((resolve, reject) => {
    outcome.then(resolve, failure => {
      if (isOver(failure)) heard.catch(() => undefined);
      reject(failure);
    });
  });
  return heard;
}

/** What an operation waits for, which reaches it only if it may still go on by then. */
function answerOf(given: unknown, goOn: () => void): unknown {
  if (!isRunning(given)) return given;
  const { unwrap } = given;
  // An asynchronous operation's promise has its number and ways to call it off on it.
  return Object.assign(
    passOn(given, goOn),
    { ...given },
    unwrap && { unwrap: () => passOn(unwrap(), goOn) },
  );
}

const own = new WeakMap<Services, Services>();

/** The store's own services, whichever operation asks for them. */
export const servicesOfStore = (services: Services) => own.get(services) ?? services;

/** The services as an operation reaches them: only while it may go on, and their answers likewise. */
function inTurn(services: Services, goOn: () => void) {
  const reached = new Proxy(services, {
    get: (_, name: keyof Services) => {
      const service: unknown = services[name];
      if (typeof service !== 'object' || !service) return service;
      return new Proxy(service as Record<string, unknown>, {
        get: (target, method: string) => {
          const call = target[method];
          if (typeof call !== 'function') return call;
          return (...given: unknown[]) => {
            goOn();
            return answerOf(call.apply(target, given), goOn);
          };
        },
      });
    },
  });
  own.set(reached, services);
  return reached;
}
