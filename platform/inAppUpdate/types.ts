export interface InAppUpdateModule {
  /** Starts the store's own update dialog when a newer version is there. Gives no result. */
  checkUpdate(): void;
}
