export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppStateEvents {
  current(): AppStateName;
  /** Calls back at every change. Returns the way to stop. */
  subscribe(listener: (state: AppStateName) => void): () => void;
}
