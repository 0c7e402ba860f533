/*
 * Draws one row for two items in turn and presses its text, to see which item answers.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { Text } from 'react-native';

import { CardPart, RowKey } from './CardPart';

test('a reused row never acts on the item that it showed before', async () => {
  const pressed: string[] = [];
  function Card({ id }: { id: string }) {
    // The moment before the part of the new item is drawn.
    useLayoutEffect(() => {
      // On the first drawing `late` is false. On the second it is the old text if that still
      // stands there, otherwise null, and nothing is pressed.
      const late = id === 'second' && screen.queryByText('first');
      if (late) void fireEvent.press(late);
    }, [id]);
    return (
      <RowKey value={id}>
        <CardPart height={40}>
          <Text onPress={() => pressed.push(id)}>{id}</Text>
        </CardPart>
      </RowKey>
    );
  }
  await render(<Card id="first" />);
  await screen.rerender(<Card id="second" />);
  // The early press must have reached no handler, neither the old nor the new.
  expect(pressed).toEqual([]);
  await fireEvent.press(screen.getByText('second'));
  expect(pressed).toEqual(['second']);
});
