/*
 * Calls a row's layout handler after its item has left the list, and passes only if nothing is
 * thrown.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ZUDList } from './ZUDList';

test('a row that tells its size while the list takes it away does not end the app', () => {
  const list = (...data: string[]) => (
    <ZUDList data={data} keyExtractor={String} renderItem={({ item }) => <Text>{item}</Text>} />
  );
  const { rerender } = render(list('first', 'last'));
  const row = screen.UNSAFE_getAllByProps({ index: 1 }).at(-1)!;
  // Taken before the list shrinks, since the row can't be looked up once it is gone.
  const tellSize = row.props.onLayout as (event: object) => void;
  rerender(list('first'));
  tellSize({ nativeEvent: { layout: { width: 100, height: 100 } } });
  expect(screen.queryByText('last')).toBeNull();
});
