import { View, type ViewProps } from 'react-native';

/**
 * The box that the list gives a row. Its size may be told after the row has gone from the list, which
 * then throws outside of all that could catch it.
 */
export const RowCell = ({ onLayout, ...box }: ViewProps) => (
  <View
    {...box}
    onLayout={(event) => {
      try {
        onLayout?.(event);
      } catch {
        // There is nothing to arrange any more.
      }
    }}
  />
);
