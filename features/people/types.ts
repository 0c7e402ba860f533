export interface AlertsState {
  /** Last answer of the service; without a count there is nothing new. */
  alertsCount: { notificationsCount?: number };
  /** The inbox, as far as it was read. */
  myAlertsByPage: { id: string }[];
  /** The campaign that waits for the home screen's popup; empty when none does. */
  inAppNotification: { id?: string | null };
}

declare module '@/core/state/types' {
  interface RootState {
    alerts: AlertsState;
  }
}
