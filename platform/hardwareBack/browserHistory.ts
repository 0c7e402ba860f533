/**
 * Gives the browser's history one entry for each step that the app can go back, so that its Back
 * button does what the phone's does. Entries are made when the farmer has pressed something: the
 * browser passes over those that a page makes by itself.
 */

interface Entry {
  appDepth?: number;
}

/** Long enough for the app to have moved after a press. */
const SETTLING_MS = 100;

const readDepth = () => (window.history.state as Entry | null)?.appDepth ?? 0;

let onBack: (() => void) | undefined;
/** Steps that the app can go back, as it said last. */
let wanted = 0;
/** Where the history stands, as far as this module has moved it. */
let reached = 0;
let isMoving = false;

function moveBy(steps: number) {
  isMoving = true;
  window.history.go(steps);
}

function follow() {
  if (isMoving) return;
  if (wanted < reached) return moveBy(wanted - reached);
  while (reached < wanted) {
    reached += 1;
    window.history.pushState({ appDepth: reached } satisfies Entry, '');
  }
}

function onMoved() {
  const depth = readDepth();
  if (isMoving) {
    isMoving = false;
    reached = depth;
    return follow();
  }
  // What was left can't be opened again: Forward does nothing.
  if (depth > reached) return moveBy(reached - depth);
  const presses = reached - depth;
  reached = depth;
  for (let press = 0; press < presses; press++) onBack?.();
  // Whoever has taken the press without leaving the screen keeps the screen's entry.
  setTimeout(follow, SETTLING_MS);
}

export function followScreens(depth: number, goBack: () => void): void {
  if (!onBack) {
    // A reload begins at the first screen, wherever the history stood.
    reached = readDepth();
    window.addEventListener('popstate', onMoved);
  }
  onBack = goBack;
  wanted = depth;
  follow();
}
