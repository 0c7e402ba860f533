import { act, render } from '@testing-library/react-native';
import { Linking } from 'react-native';

import type { WebViewProps } from './types';

interface PageEvents {
  source: { uri: string };
  onShouldStartLoadWithRequest(request: { url: string }): boolean;
  onRenderProcessGone(event: { nativeEvent: { didCrash: boolean } }): void;
  onMessage(event: { nativeEvent: { data: string } }): void;
  onNavigationStateChange(state: { url: string }): void;
}

let mockPage: PageEvents;
jest.mock('react-native-webview', () => ({
  WebView: (page: PageEvents) => {
    mockPage = page;
    return null;
  },
}));
const { WebView } = jest.requireActual<{ WebView: (props: WebViewProps) => React.ReactNode }>('.');

test('a payment link goes to its app, and the page is still there after it', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const [onAppAsked, onSending] = [jest.fn(), jest.fn()];
  render(<WebView url="https://shop.test/pay" opensEveryApp {...{ onAppAsked, onSending }} />);
  const follow = (url: string) =>
    act(async () => {
      expect(mockPage.onShouldStartLoadWithRequest({ url })).toBe(false);
    });

  await follow('tel:18001234');
  expect(onSending).not.toHaveBeenCalled();
  await follow('upi://pay?pa=a@b');
  expect(open).toHaveBeenCalledWith('upi://pay?pa=a@b');
  open.mockRejectedValue(new Error('No Activity found'));
  await follow('phonepe://pay');
  expect(onAppAsked.mock.calls).toEqual([[true], [true], [false]]);
  expect(onSending.mock.calls).toEqual([[true, 'https://shop.test/pay']]);

  // The phone needed the page's memory for the payment app.
  act(() => mockPage.onNavigationStateChange({ url: 'https://shop.test/pay/2' }));
  act(() => mockPage.onRenderProcessGone({ nativeEvent: { didCrash: false } }));
  expect(mockPage.source.uri).toBe('https://shop.test/pay/2');
});

test("a page's word that it is sending arrives, and none of its other messages", () => {
  const onSending = jest.fn();
  render(<WebView url="https://shop.test/pay" onSending={onSending} />);
  for (const data of ['{"isSending":true,"url":"https://shop.test/pay"}', 'ready', 'null', '{}']) {
    mockPage.onMessage({ nativeEvent: { data } });
  }
  expect(onSending.mock.calls).toEqual([[true, 'https://shop.test/pay']]);
});
