export interface AlertButton {
  text: string;
  onPress?: () => void;
  /** "destructive" colours the button as a warning where the platform does so. */
  style?: 'default' | 'cancel' | 'destructive';
}

export interface SystemAlert {
  /**
   * The phone's own dialog. Only its buttons close it, neither a tap beside it nor the back button.
   * Without buttons it gets one "OK". Android shows three buttons at most.
   */
  show(title: string, message?: string, buttons?: AlertButton[]): void;
}
