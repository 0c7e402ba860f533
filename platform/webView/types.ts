import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewNavigation {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface WebViewHandle {
  goBack(): void;
  goForward(): void;
  reload(): void;
  /** Leaves the present page, also a failed one, for this address. */
  load(url: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /**
   * The page to show. Only http and https addresses are loaded, any other counts as a page that
   * can't be. A change loads the new page.
   */
  url: string;
  /** "QuorviaNativeApp" unless given. The browser build can't set it. */
  userAgent?: string;
  /**
   * Called for every step of the page's navigation, several times for one page. In the browser build
   * the frame is closed to us: a page of another origin is followed only when it reports itself with
   * `parent.postMessage({ type: 'navigation', url: location.href, title: document.title }, '*')`.
   */
  onNavigationChange?: (state: WebViewNavigation) => void;
  /** The page can't be loaded. A browser's frame doesn't tell. */
  onError?: (description: string) => void;
  /**
   * A link asked for another app: whether one has opened. Numbers, mails and chats are handed to the
   * phone from every page. A browser doesn't tell.
   */
  onAppAsked?: (hasOpened: boolean) => void;
  /** Links may open any app, as a payment needs it; false unless given. */
  opensEveryApp?: boolean;
  /**
   * The page at this address has begun to send something (a form, a payment, also by another app), or it
   * stands and nothing is on its way from it. In the browser build only pages that tell it themselves are heard.
   */
  onSending?: (isSending: boolean, url: string) => void;
  /** Drawn in place of a page that can't be loaded. */
  renderError?: () => ReactElement;
  /** Colour of the spinner over the view until the page is there; without it there is none. */
  spinnerColor?: string;
  /** True unless given. */
  cacheEnabled?: boolean;
  /** True unless given. */
  showsVerticalScrollBar?: boolean;
  /** Also shows a file of the phone, as a video that was just picked; false unless given. */
  allowsLocalFile?: boolean;
  /** How Android draws the view: "hardware" for videos, "software" where acceleration is unwanted. */
  layer?: 'none' | 'hardware' | 'software';
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}
