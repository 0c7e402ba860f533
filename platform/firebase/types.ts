export interface AnalyticsItem {
  item_id: string;
  item_name: string;
  item_category: string;
  item_brand: string;
  item_variant: string;
  price: number;
  quantity: number;
}

export interface ItemEvent {
  currency: string;
  value: number;
  items: AnalyticsItem[];
}

export interface CheckoutEvent extends ItemEvent {
  coupon: string;
}

export interface PurchaseEvent extends CheckoutEvent {
  transaction_id: string;
  tax: number;
  shipping: number;
}

export interface Analytics {
  logEvent(name: string, attributes: Record<string, unknown>): Promise<void>;
  logScreenView(screen: { screen_name: string; screen_class: string }): Promise<void>;
  logViewItem(event: ItemEvent): Promise<void>;
  logAddToCart(event: ItemEvent): Promise<void>;
  logRemoveFromCart(event: ItemEvent): Promise<void>;
  logBeginCheckout(event: CheckoutEvent): Promise<void>;
  logPurchase(event: PurchaseEvent): Promise<void>;
  setUserId(id: string): Promise<void>;
  setUserProperty(name: string, value: string): Promise<void>;
}

export interface Crashlytics {
  recordError(error: Error): void;
  setAttributes(attributes: Record<string, string>): Promise<void>;
  setUserId(id: string): Promise<void>;
}

export interface DynamicLink {
  url: string;
}

export interface DynamicLinks {
  /** With what the short links begin. They are asked for the dynamic link to which they lead. */
  setShortLinks(baseUrl: string): void;
  /**
   * The link that started the app; the same answer however often it is asked. Rejects when a short link
   * couldn't be asked.
   */
  getInitialLink(): Promise<DynamicLink | null>;
  /**
   * Links that arrive while the app runs; `onFailure` hears of a short link that couldn't be asked. Returns
   * the end of the subscription.
   */
  onLink(listener: (link: DynamicLink) => void, onFailure?: (error: unknown) => void): () => void;
}
