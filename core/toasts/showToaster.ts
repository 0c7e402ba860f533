export type ToastDuration = 'SHORT' | 'LONG' | 'EXTRALONG' | 'EXTRATOOLONG';
/** Accepted for the callers' sake: every toast shows at the top. */
export type ToastPosition = 'TOP' | 'CENTER';
export type ToasterKind = 'NOTE' | 'SUCCESS' | 'WARNING' | 'ERROR';

export interface Toast {
  /** The kind word. It selects icon and colour and is never shown as text. */
  title: string;
  description: string;
  /** Milliseconds, counted from the start of the slide-in. */
  duration: number;
}

const usualDisplayTime = 3000;
const displayTimes = new Map<string | undefined, number>([
  ['SHORT', 2000],
  ['LONG', 3500],
  ['EXTRALONG', 5000],
  ['EXTRATOOLONG', 10000],
]);

type ShowToast = (toast: Toast) => void;
let host: ShowToast | undefined;

/** Called by the banner while it is mounted. Returns the way to withdraw. */
export function registerToastHost(show: ShowToast): () => void {
  host = show;
  return () => {
    if (host === show) host = undefined;
  };
}

/** Tells the user something without blocking. Dropped while there is no banner to show it. */
export function showToaster(
  message: string | null | undefined,
  duration?: ToastDuration,
  _position?: ToastPosition,
  kind?: ToasterKind,
): void {
  host?.({
    title: kind ?? '',
    description: typeof message === 'string' ? message : '',
    duration: displayTimes.get(duration) ?? usualDisplayTime,
  });
}
