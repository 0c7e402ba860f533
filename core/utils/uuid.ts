/** A random (version 4) identifier. Not for secrets: it comes from the ordinary random source. */
export function uuid(): string {
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (letter) => {
    const digit = Math.floor(Math.random() * 16);
    // "y" is one of 8, 9, a, b.
    return (letter === 'x' ? digit : 8 + (digit % 4)).toString(16);
  });
}
