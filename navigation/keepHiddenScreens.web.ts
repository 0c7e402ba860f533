const styleId = 'hidden-screens';

/**
 * A screen beneath another one is taken out of the page, and all of it measures as nothing: a list
 * would lose its rows and its place. So it stays in the page with its size, unseen.
 */
export function keepHiddenScreens(): void {
  if (document.getElementById(styleId)) return;
  const style = document.createElement('style');
  style.id = styleId;
  style.textContent = `[aria-hidden="true"][style*="display: none"] {
    display: flex !important;
    visibility: hidden;
  }`;
  document.head.append(style);
}
