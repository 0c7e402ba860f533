import { wasWithdrawn } from '@/core/requests/withdrawn';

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

/** Shows a toast, or with none takes away the one that stands. */
type ShowToast = (toast?: Toast) => void;
/** The newest one lies over the others: a dialog of the phone covers the app's own banner. */
let hosts: ShowToast[] = [];
let last: { toast: Toast; host: ShowToast; endsAt: number } | undefined;

function show(toast: Toast) {
  const host = hosts.at(-1);
  if (!host) return;
  last = { toast, host, endsAt: Date.now() + toast.duration };
  host(toast);
}

/** Called by a banner while it is mounted. Returns the way to withdraw. */
export function registerToastHost(host: ShowToast): () => void {
  hosts = [...hosts, host];
  return () => {
    hosts = hosts.filter((other) => other !== host);
    // A dialog that closes with its last word leaves it to the banner beneath.
    if (last?.host === host && last.endsAt > Date.now()) show(last.toast);
  };
}

/** Whether a dialog lies over the app: each brings a banner of its own. */
export const isDialogOpen = (): boolean => hosts.length > 1;

/** Tells the user something without blocking. Dropped while there is no banner to show it. */
export function showToaster(
  message: string | null | undefined,
  duration?: ToastDuration,
  _position?: ToastPosition,
  kind?: ToasterKind,
): void {
  show({
    title: kind ?? '',
    description: typeof message === 'string' ? message : '',
    duration: displayTimes.get(duration) ?? usualDisplayTime,
  });
}

/** A new try has begun: what the last one said is no longer true. */
export function forgetFailure(): void {
  if (last?.toast.title !== 'ERROR') return;
  last.host();
  last = undefined;
}

/** Tells why an action has failed. Its message is worded for the user. */
export function showFailure(error: unknown): void {
  if (wasWithdrawn(error)) return;
  showToaster((error as Error | undefined)?.message, 'LONG', 'TOP', 'ERROR');
}
