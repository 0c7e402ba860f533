/** What a link asks of the phone, and the page to show when no app does it. */
export interface AppLink {
  app?: string;
  page?: string;
}

const web = /^https?:/i;
/** Ways to reach somebody. */
const contact = /^(tel|mailto|whatsapp):/i;
const anyApp = /^[a-z][\w+.-]*:/i;
/** The phone's own files, and what has a meaning only inside of a page. */
const noApp = /^(file|content|javascript|data|blob|about|intent):/i;
/** A browser's way to name an app: "intent://pay?pa=…#Intent;scheme=upi;package=…;end". */
const intent = /^intent:(.*)#Intent(;.*)$/i;

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

/** Whether an app is asked for a call or a message: nobody pays there. */
export const isForTalk = (app: string): boolean =>
  /^(tel:|sms:|mailto:|whatsapp:\/\/send)/i.test(app);

function readIntent(address: string): AppLink {
  const [, target = '', fields = ''] = intent.exec(address) ?? [];
  const [, scheme] = /;scheme=([^;]+)/.exec(fields) ?? [];
  const [, fallback = ''] = /;S\.browser_fallback_url=([^;]+)/.exec(fields) ?? [];
  return { app: scheme && `${scheme}:${target}`, page: decode(fallback) };
}

/** Reads a link that the web view can't follow itself. One that isn't allowed asks for nothing. */
export function readAppLink(address: string, opensEveryApp: boolean): AppLink {
  const { app = '', page = '' } = intent.test(address) ? readIntent(address) : { app: address };
  if (web.test(app)) return { page: app };
  const isAllowed = opensEveryApp ? anyApp.test(app) && !noApp.test(app) : contact.test(app);
  return { app: isAllowed ? app : undefined, page: web.test(page) ? page : undefined };
}
