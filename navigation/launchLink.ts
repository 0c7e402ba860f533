let handled: Promise<unknown> = Promise.resolve();

/** Called once at start with the work on the dynamic link that opened the app. */
export function setLaunchLinkWork(work: Promise<unknown>): void {
  handled = work;
}

/**
 * Resolves when the link that opened the app, if there was one, is parked under `deepLinkDetails`.
 * Asking for it takes longer than a sign-in from the stored session.
 */
export const waitForLaunchLink = async (): Promise<void> => {
  await handled.catch(() => undefined);
};
