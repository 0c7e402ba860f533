import type { LaunchMessages } from './types';

const KEY = 'quorvia.doors';
/** `?door.dynamicLink=…` in the page's address does the same as the stored messages. */
const PREFIX = 'door.';

export function writeLaunchMessages(messages: LaunchMessages): void {
  sessionStorage.setItem(KEY, JSON.stringify(messages));
}

function fromAddress(): LaunchMessages {
  const address = new URL(window.location.href);
  const messages: Record<string, unknown> = {};
  for (const [name, value] of [...address.searchParams]) {
    if (name.startsWith(PREFIX)) {
      messages[name.slice(PREFIX.length)] = value.startsWith('{') ? JSON.parse(value) : value;
      address.searchParams.delete(name);
    }
  }
  if (Object.keys(messages).length > 0) {
    window.history.replaceState(window.history.state, '', address);
  }
  return messages;
}

/** Gives each message once: a later restart starts clean. */
export function takeLaunchMessages(): LaunchMessages {
  const stored = sessionStorage.getItem(KEY);
  sessionStorage.removeItem(KEY);
  return { ...(stored ? (JSON.parse(stored) as LaunchMessages) : {}), ...fromAddress() };
}
