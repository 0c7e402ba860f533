/*
 * Presses both links of one rendered text, then checks the handler's calls and the drawn text.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Html } from '.';

test('links hand over their addresses, and scripts neither run nor show', () => {
  const onLinkPress = jest.fn();
  const html =
    '<p>Use <a href="https://shop.test/neem?a=1&amp;b=2">neem oil</a>' +
    ' or <a href="javascript:alert(1)">this</a></p><script>alert(2)</script>' +
    '<iframe src="javascript:alert(3)"></iframe>';
  render(<Html html={html} onLinkPress={onLinkPress} />);

  fireEvent.press(screen.getByText('neem oil'));
  fireEvent.press(screen.getByText('this'));

  // The whole list is compared, so a call for the `javascript:` link would fail too; `&amp;`
  // arrives decoded as `&`.
  expect(onLinkPress.mock.calls).toEqual([['https://shop.test/neem?a=1&b=2']]);
  expect(screen.queryByText(/alert/)).toBeNull();
});
