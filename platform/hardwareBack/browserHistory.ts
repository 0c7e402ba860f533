/**
 * Gives the browser's history one entry for each step that the app can go back, so that its Back
 * button does what the phone's does. Entries are made when the farmer has pressed something: the
 * browser passes over those that a page makes by itself.
 */

interface Entry {
  appDepth?: number;
}

const readDepth = () => (window.history.state as Entry | null)?.appDepth ?? 0;

interface App {
  /** How many steps it can go back now. */
  countSteps: () => number;
  goBack: () => void;
}

let app: App | undefined;
/** What Back does in each dialog that lies over the screen. */
let dialogs: { onBack: (() => void) | undefined }[] = [];
/** Where the history stands, as far as this module has moved it. */
let reached = 0;
let isMoving = false;

function onArrived() {
  isMoving = false;
  reached = readDepth();
  follow();
}

/**
 * Moves to the entry that lies there now. `history.go` would count anew when it gets its turn: with a
 * move from before a reload still on its way, both would be taken, which leaves the app.
 */
function moveBy(steps: number) {
  const { navigation } = window as { navigation?: Navigation };
  if (!navigation) {
    isMoving = true;
    window.history.go(steps);
    return;
  }
  const entry = navigation.entries()[(navigation.currentEntry?.index ?? 0) + steps];
  if (!entry?.sameDocument) {
    // A reload in the middle of a move can leave an entry with its neighbour's depth.
    reached = readDepth() + steps;
    window.history.replaceState({ appDepth: reached } satisfies Entry, '');
    return;
  }
  isMoving = true;
  // One that is refused, as while the page closes, is not tried again in the same breath.
  const onRefused = () => setTimeout(onArrived);
  void navigation.traverseTo(entry.key).finished?.then(onArrived, onRefused);
}

function follow() {
  if (isMoving || !app) return;
  // On the first screen Back would leave the app, but a dialog over it takes the press.
  const wanted = Math.max(app.countSteps(), dialogs.length > 0 ? 1 : 0);
  if (wanted < reached) return moveBy(wanted - reached);
  while (reached < wanted) {
    reached += 1;
    window.history.pushState({ appDepth: reached } satisfies Entry, '');
  }
}

function onMoved() {
  if (isMoving) {
    if (!('navigation' in window)) onArrived();
    return;
  }
  const depth = readDepth();
  // What was left can't be opened again: Forward does nothing.
  if (depth > reached) return moveBy(reached - depth);
  const presses = reached - depth;
  reached = depth;
  for (let press = 0; press < presses; press++) {
    const dialog = dialogs.at(-1);
    if (dialog) dialog.onBack?.();
    else app?.goBack();
  }
  // A press that was taken without leaving the screen leaves the screen its entry.
  follow();
}

export function coverScreen(onBack?: () => void): () => void {
  const dialog = { onBack };
  dialogs.push(dialog);
  follow();
  return () => {
    dialogs = dialogs.filter((other) => other !== dialog);
    follow();
  };
}

export function followScreens(countSteps: () => number, goBack: () => void): void {
  if (!app) {
    // A reload begins at the first screen, wherever the history stood.
    reached = readDepth();
    window.addEventListener('popstate', onMoved);
    // A swipe sideways moves rails and the side menu; the browser would go back by it.
    document.documentElement.style.overscrollBehaviorX = 'none';
  }
  app = { countSteps, goBack };
  follow();
}
