/** What an alert tells of; the service may know more kinds than this version. */
export type UserAlertType =
  | 'comment'
  | 'clap'
  | 'follower'
  | 'followerpost'
  | 'followercomment'
  | 'user-mention'
  | 'ad-comment'
  | 'ad-user-mention'
  | 'Text'
  | 'Url';

export interface UserAlert {
  id: string;
  /** Names the alert when it is deleted. */
  notificationId: string;
  type: UserAlertType | (string & {});
  /** Whoever has answered, clapped, followed, asked or mentioned. */
  firstName?: string | null;
  /** Headline of the types "Text" and "Url", and of any that this version doesn't know. */
  title?: string | null;
  /** "Text": what is to be read. "Url": the address. */
  message?: string | null;
  /** The question, or the ad, that it is about. */
  postId?: string | null;
  commentId?: string | null;
}

/** A campaign that the home screen shows in a popup. */
export interface InAppNotification {
  /** Null when there is none. */
  id?: string | null;
  notificationCriteriaId?: string;
  type?: 'type_1' | 'type_2' | 'type_3' | 'type_4' | 'type_5' | (string & {});
  title?: string;
  mediaUrl?: string;
  buttonText?: string;
  /** The feature ("type_1") or the page of the store ("type_2") that the button opens. */
  redirectLink?: string;
  /** What is opened there, or the products that are shown. */
  handleName?: string;
}

/** The answer to a campaign: the offer was taken, or the popup closed. */
export type NotificationAction = 'ACT' | 'CNL';

export interface AlertsState {
  /** Last answer of the service; without a count there is nothing new. */
  alertsCount: { notificationsCount?: number };
  /** The inbox, as far as it was read. */
  myAlertsByPage: UserAlert[];
  /** The campaign that waits for the home screen's popup; empty when none does. */
  inAppNotification: InAppNotification;
}

declare module '@/core/state/types' {
  interface RootState {
    alerts: AlertsState;
  }
}
