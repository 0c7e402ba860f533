/** On a phone a screen beneath another one stays as it is. */
export const keepHiddenScreens = (): void => undefined;
