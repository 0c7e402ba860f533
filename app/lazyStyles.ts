import { StyleSheet } from 'react-native';

/**
 * In the browser each style becomes rules of a style sheet. This makes them when the style is first
 * read, so that the start doesn't pay for components that aren't drawn.
 */
export function makeStylesWhenRead() {
  const create = StyleSheet.create as (styles: Record<string, object>) => Record<string, object>;
  StyleSheet.create = ((styles: Record<string, object>) => {
    const made = {};
    for (const name of Object.keys(styles)) {
      Object.defineProperty(made, name, {
        enumerable: true,
        configurable: true,
        get() {
          const value = create({ [name]: styles[name]! })[name];
          Object.defineProperty(made, name, { enumerable: true, value });
          return value;
        },
      });
    }
    return made;
  }) as typeof StyleSheet.create;
}
