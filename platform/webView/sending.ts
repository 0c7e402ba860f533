interface Sending {
  isSending: boolean;
  /** The page that says so. */
  url: string;
}

/**
 * Runs in every page. Android reports a new page only when its answer begins, so the page itself tells
 * that it has sent something, and the next one that it stands. It is put in twice, as the page begins
 * and when it is there: the first can come too early. A link to an app unloads nothing, though the browser
 * says so before; what that app does, the view tells itself.
 */
export const sendingScript = `
  if (!window.tellsSending && /^http/.test(location.protocol)) {
    window.tellsSending = true;
    var tell = function (isSending) {
      var text = JSON.stringify({ isSending: isSending, url: location.href });
      window.ReactNativeWebView.postMessage(text);
    };
    tell(false);
    var isForApp = false;
    if (window.navigation) {
      navigation.addEventListener('navigate', function (event) {
        isForApp = !/^http/.test(event.destination.url);
      });
    }
    addEventListener('submit', function () { tell(true); }, true);
    addEventListener('beforeunload', function () {
      if (!isForApp) tell(true);
      isForApp = false;
    });
    addEventListener('pageshow', function (event) { if (event.persisted) tell(false); });
  }
  true;`;

/** Any other message of a page is none of ours. */
export function readSending(message: unknown): Sending | undefined {
  try {
    const { isSending, url } = JSON.parse(String(message)) as Sending;
    return typeof isSending === 'boolean' ? { isSending, url: String(url) } : undefined;
  } catch {
    return undefined;
  }
}
