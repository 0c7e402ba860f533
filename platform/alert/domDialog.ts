/*
 * Builds a modal from the browser's own `dialog` element and shows it at once. Each call makes a
 * new element with ids of its own, while the style sheet is shared and added on first use. Button
 * presses, Back and the returned function all go through one `close`, which also takes the element
 * out of the page. The caller's callback runs after that.
 */
import { coverScreen } from '../hardwareBack/browserHistory';
import type { AlertButton } from './types';

export interface DomDialogOptions {
  title: string;
  message?: string;
  /** Stands between the message and the buttons. */
  content?: HTMLElement;
  buttons: AlertButton[];
  /** Without it the back button does nothing. */
  onBackButton?: () => void;
}

const styleId = 'system-dialog-style';
const styles = `
.system-dialog {
  box-sizing: border-box; width: min(312px, calc(100vw - 48px)); max-height: calc(100vh - 48px);
  margin: auto; padding: 24px 24px 12px; border: 0; border-radius: 4px; overflow: auto;
  background: #fff; color: rgba(0, 0, 0, 0.87); color-scheme: light;
  font: 16px/1.5 "OpenSans-Regular", system-ui, sans-serif;
  box-shadow: 0 11px 15px -7px rgba(0,0,0,.2), 0 24px 38px 3px rgba(0,0,0,.14);
}
.system-dialog::backdrop { background: rgba(0, 0, 0, 0.5); }
.system-dialog h2 { margin: 0 0 12px; font: 20px/1.4 "OpenSans-Medium", system-ui, sans-serif; }
.system-dialog p { margin: 0 0 12px; color: rgba(0, 0, 0, 0.6); white-space: pre-line; overflow-wrap: anywhere; }
.system-dialog input { box-sizing: border-box; width: 100%; min-height: 44px; font: inherit; }
.system-dialog .date-field { position: relative; display: block; }
.system-dialog .date-field span { position: absolute; left: 12px; top: 10px; pointer-events: none; }
.system-dialog input::-webkit-datetime-edit { opacity: 0; }
.system-dialog footer { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin: 12px -12px 0; }
.system-dialog button {
  min-width: 64px; min-height: 44px; padding: 0 12px; border: 0; border-radius: 4px; cursor: pointer;
  background: transparent; color: #00695c; font: 14px "OpenSans-Medium", system-ui, sans-serif;
}
.system-dialog button:hover, .system-dialog button:focus-visible { background: rgba(0, 0, 0, 0.08); }
.system-dialog button.destructive { color: #b00020; }
`;

/**
 * Keeps ids unique when dialogs overlap: the first is "system-dialog-1" with the title
 * "system-dialog-1-title", and the labels for screen readers point to these ids.
 */
let count = 0;

function addStyles() {
  // The id marks the sheet as present, so later dialogs don't add it again.
  if (!document.getElementById(styleId)) {
    const style = document.createElement('style');
    style.id = styleId;
    style.textContent = styles;
    document.head.append(style);
  }
}

function addText(parent: HTMLElement, tag: 'h2' | 'p', text: string, id: string) {
  const element = document.createElement(tag);
  element.id = id;
  // Set as text, so markup in a title or message is shown as written and not interpreted.
  element.textContent = text;
  parent.append(element);
}

/**
 * A modal dialog in place of those that a phone draws itself. It lies over everything, keeps the
 * focus inside, and only its buttons close it, or Back where that means something. Returns the way to
 * close it without an answer.
 */
export function openDomDialog({
  title,
  message,
  content,
  buttons,
  onBackButton,
}: DomDialogOptions): () => void {
  addStyles();
  const id = `system-dialog-${(count += 1)}`;
  const dialog = document.createElement('dialog');
  dialog.className = 'system-dialog';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-modal', 'true');

  // An empty title gets neither a heading nor a label that would point to nothing.
  if (title) {
    addText(dialog, 'h2', title, `${id}-title`);
    dialog.setAttribute('aria-labelledby', `${id}-title`);
  }
  if (message) {
    addText(dialog, 'p', message, `${id}-message`);
    dialog.setAttribute('aria-describedby', `${id}-message`);
  }
  if (content) {
    dialog.append(content);
  }

  // Closing makes the browser fire the "close" event, which the listener at the end depends on;
  // removing the element alone would not be enough.
  const close = () => {
    dialog.close();
    dialog.remove();
  };
  const footer = document.createElement('footer');
  for (const { text, style, onPress } of buttons) {
    const button = document.createElement('button');
    button.type = 'button';
    button.textContent = text;
    button.className = style ?? 'default';
    button.addEventListener('click', () => {
      // Closes before the callback runs, so a button may open the next dialog without this one
      // still lying there, and an error in the callback can't leave it open.
      close();
      onPress?.();
    });
    footer.append(button);
  }
  dialog.append(footer);

  // The browser sends "cancel" when the user asks to dismiss the dialog, as with Escape.
  // Preventing it leaves the dialog open until a button or `onBackButton` closes it.
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  dialog.addEventListener('keydown', (event) => {
    // A second Escape would close the dialog in spite of the line above.
    if (event.key === 'Escape') {
      event.preventDefault();
    }
  });
  // What lies underneath hears nothing of the keys pressed here.
  dialog.addEventListener('keyup', (event) => event.stopPropagation());

  // `showModal` throws on an element that isn't in the document, so the dialog is appended first.
  document.body.append(dialog);
  dialog.showModal();
  // Stays undefined without `onBackButton`, which tells `coverScreen` that Back has no meaning
  // here.
  const onBack =
    onBackButton &&
    (() => {
      close();
      onBackButton();
    });
  // `coverScreen` is called now, while the dialog opens; the function it returns runs once at the
  // close, whichever way that comes about.
  dialog.addEventListener('close', coverScreen(onBack), { once: true });
  return close;
}
