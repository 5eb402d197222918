/** How long what is unmounted takes to leave: it can't report it. */
const LEAVING = 600;
/** How long the system has to report a move; then the next modal gets its turn all the same. */
const PATIENCE = 2000;

/** A mounted modal. */
export interface Place {
  /** The modal that it stands in. */
  outer?: Place;
  /** Coming or going: the system takes no other request meanwhile. */
  isMoving?: boolean;
  timer?: ReturnType<typeof setTimeout>;
  draw: (isVisible: boolean) => void;
}

/** Those that are to be shown, the longest wanted first. */
const wanted = new Set<Place>();
/** What the system has on screen, each one inside the one before. */
const shown: Place[] = [];

const mayStay = (place: Place): boolean =>
  wanted.has(place) && (!place.outer || mayStay(place.outer));

function move(place: Place, isVisible: boolean) {
  place.isMoving = true;
  place.timer = setTimeout(() => (isVisible ? hasCome(place) : hasGone(place)), PATIENCE);
  place.draw(isVisible);
}

/** One move at a time: what is no longer wanted goes, innermost first, and then the next one comes. */
function settle() {
  const front = shown.at(-1);
  if (front?.isMoving) return;
  if (front && !mayStay(front)) return move(front, false);
  const next = [...wanted].find(
    place => place.outer === front && !shown.includes(place) && mayStay(place),
  );
  if (!next) return;
  shown.push(next);
  move(next, true);
}

export function want(place: Place, isWanted: boolean) {
  if (isWanted) wanted.add(place);
  else wanted.delete(place);
  settle();
}

export function hasCome(place: Place) {
  clearTimeout(place.timer);
  place.isMoving = false;
  settle();
}

export function hasGone(place: Place) {
  clearTimeout(place.timer);
  place.isMoving = false;
  if (shown.includes(place)) shown.splice(shown.indexOf(place), 1);
  settle();
}

/** The system takes what is unmounted away by itself. */
export function leave(place: Place) {
  wanted.delete(place);
  if (!shown.includes(place)) return;
  clearTimeout(place.timer);
  place.isMoving = true;
  place.timer = setTimeout(() => hasGone(place), LEAVING);
}

/** Keeps modals waiting while a screen leaves that was presented like one of them. */
export function leaveScreen() {
  const place = { draw: () => undefined };
  shown.push(place);
  leave(place);
}
