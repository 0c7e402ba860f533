import type { TextStyle } from 'react-native';

export interface HtmlProps {
  /** Text with markup. Scripts, styles, forms and event attributes are left out. */
  html: string;
  /** The width there is for pictures and videos; the window's width less 32 unless given. */
  contentWidth?: number;
  /** The style of plain text; headings, bold text and links build on it. */
  textStyle?: TextStyle;
  /** Cuts every element of a kind to so many lines, its text then being plain: for previews. */
  lines?: Partial<Record<'p' | 'ol' | 'li', number>>;
  /** Gets the address of a tapped link. Without it links are drawn but do nothing. */
  onLinkPress?: (url: string) => void;
}
