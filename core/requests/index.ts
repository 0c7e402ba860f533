import { deployment } from '@/core/config/deployment';
import { getSession, isStillHere } from '@/core/state/session';

import { fit, noteSent, type Shape } from './fit';
import { buildQuery, type QueryValues } from './query';
import { beginRead } from './saved';
import { Withdrawn } from './withdrawn';

export { buildQuery, encodeQueryValue, type QueryValues } from './query';
export { countSent, fit, type Shape } from './fit';
export { inTurn } from './inTurn';
export { newestOnly } from './newestOnly';
export { beginRead, noteSaved, type Saved } from './saved';
export { startAndForget } from './startAndForget';
export { wasWithdrawn, Withdrawn } from './withdrawn';
export { withFailureText } from './withFailureText';

/** A picked file as an upload needs it. */
export interface UploadFile {
  fileName: string;
  fileType: string;
  filePath: string;
}

export interface RequestOptions {
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** Who the call speaks for: the signed-in user, the app itself, or nobody. */
  credentials?: 'token' | 'apiKey' | 'none';
  /** The token to send when it isn't (or not yet) the one in the store. */
  accessToken?: string;
  /** Parameters in the order in which they go on the wire; `version` is added last. */
  query?: QueryValues;
  /** The endpoint's `api-version`. */
  version?: string;
  body?: unknown;
  upload?: UploadFile;
  /** `true` sends the app's language, a code sends that one. */
  language?: boolean | string;
  /** Sends the signed-in user's id as a header too. */
  sendUserId?: boolean;
  headers?: Record<string, string>;
  /**
   * A reply with `result` "Error" fails the call, with the service's own text. `false` hands the
   * reply over.
   */
  failOnErrorResult?: boolean;
  /**
   * The answer tells only that something was done, and counts also when the farmer has signed out
   * meanwhile.
   */
  outlivesSignOut?: boolean;
  /** Only that it was done counts: the service may answer with nothing, which comes as null. */
  mayBeEmpty?: boolean;
  /** The caller reads the refusals of a one-time password and shows their words. */
  readsOtpRefusals?: boolean;
  signal?: AbortSignal;
  /** How many milliseconds the farmer can be kept waiting; without an answer it is a lost network. */
  patience?: number;
}

/** The service answered, and its answer is no result. */
export class ServiceError extends Error {
  constructor(
    message: string,
    readonly status: number,
    readonly reply?: unknown,
  ) {
    super(message);
    this.name = 'ServiceError';
  }
}

/** The service won't take what was sent: the same again gets the same answer. */
export const isRefusedForGood = (error: unknown): boolean =>
  error instanceof ServiceError && [400, 413, 415, 422].includes(error.status);

/** The service has no such thing, or no longer. Any other failure says nothing about it. */
export const isGone = (error: unknown): boolean =>
  error instanceof ServiceError && [204, 404, 410].includes(error.status);

export const NETWORK_FAILED = 'Network request failed';

/** The whole address of a call, as error reports quote it. */
export const requestAddress = (url: string, { query, version }: RequestOptions = {}): string =>
  url + buildQuery({ ...query, 'api-version': version });

function buildHeaders(options: RequestOptions): Record<string, string> {
  const { credentials = 'token', language, sendUserId, upload, body } = options;
  const session = getSession();
  const headers: Record<string, string> = {};
  if (credentials === 'token') {
    headers.Authorization = `Bearer ${options.accessToken ?? session.accessToken}`;
  }
  if (credentials === 'apiKey') headers.apiKey = deployment.liveApiKey;
  if (upload) headers.Accept = 'application/json';
  else if (body !== undefined) headers['Content-Type'] = 'application/json';
  if (language) headers['user-language'] = language === true ? session.language : language;
  if (sendUserId) headers.userId = session.userId;
  return { ...headers, ...options.headers };
}

async function buildBody({ body, upload }: RequestOptions): Promise<BodyInit | undefined> {
  if (!upload) return body === undefined ? undefined : JSON.stringify(body);
  const form = new FormData();
  if (typeof document !== 'undefined') {
    // A browser sends the content itself; the phone's client reads the file from its address.
    const content = await (await fetch(upload.filePath)).blob();
    form.append('formFile', new File([content], upload.fileName, { type: upload.fileType }));
  } else {
    form.append('formFile', {
      uri: upload.filePath,
      name: upload.fileName,
      type: upload.fileType,
    } as unknown as Blob);
  }
  return form;
}

/** Refusals of a one-time password. Their text stands beside the code. */
const otpRefusals: unknown[] = ['INVALID_OTP', 'EXCEEDED_LIMIT'];

/**
 * A refusal that tells the farmer what to do. It goes to the caller whatever the status, because the
 * caller shows its text. No other error reply does: a caller that reads no text would take it for
 * data, or tell the farmer of a success.
 */
function isWordedRefusal(reply: unknown, { readsOtpRefusals }: RequestOptions): boolean {
  if (!reply || typeof reply !== 'object') return false;
  const { ErrorCode, message } = reply as Record<string, unknown>;
  const isLeadReply = 'Response' in reply || 'DecryptedResponse' in reply;
  return (
    (readsOtpRefusals && otpRefusals.includes(ErrorCode)) ||
    message === 'IMAGE_INVALID' ||
    isLeadReply
  );
}

/**
 * A phone that has lost its signal may never learn that no answer will come, and its client waits
 * for good. A video takes its time on a slow network.
 */
const PATIENCE_MS = 60_000;
const UPLOAD_PATIENCE_MS = 15 * 60_000;

/** Ends a call when its caller does or when the patience is over. */
function limitCall({ signal, upload, patience }: RequestOptions) {
  const call = new AbortController();
  const end = () => call.abort();
  const timer = setTimeout(end, patience ?? (upload ? UPLOAD_PATIENCE_MS : PATIENCE_MS));
  signal?.addEventListener('abort', end);
  if (signal?.aborted) end();
  const release = () => {
    clearTimeout(timer);
    signal?.removeEventListener('abort', end);
  };
  return { signal: call.signal, release };
}

async function send(
  address: string,
  options: RequestOptions,
  signal: AbortSignal,
): Promise<Response> {
  const init: RequestInit = {
    method: options.method ?? 'GET',
    headers: buildHeaders(options),
    body: await buildBody(options),
    signal,
  };
  try {
    return await fetch(address, init);
  } catch (error) {
    // Clients word a lost connection in their own ways; callers compare this one text.
    throw new Error(NETWORK_FAILED, { cause: error });
  }
}

async function readReply(response: Response, { mayBeEmpty }: RequestOptions): Promise<unknown> {
  if (!mayBeEmpty) return response.json();
  const text = await response.text();
  return text ? JSON.parse(text) : null;
}

async function exchange(address: string, options: RequestOptions) {
  const { signal, release } = limitCall(options);
  try {
    const response = await send(address, options, signal);
    const reply = await readReply(response, options).catch(() => {
      throw new ServiceError(`Unreadable reply (status ${response.status})`, response.status);
    });
    return { response, reply };
  } finally {
    release();
  }
}

/**
 * The one way to call a service directly. Resolves to the parsed reply; rejects when the call could
 * not be sent, the reply is no JSON, or the service answered with a failure it has no words for.
 */
export async function request<Reply = unknown>(
  url: string,
  options: RequestOptions = {},
): Promise<Reply> {
  const isForUser = (options.credentials ?? 'token') === 'token' && !options.outlivesSignOut;
  const { userId } = getSession();
  const answer = await exchange(requestAddress(url, options), options).catch(
    (error: Error) => error,
  );
  // Also an answer that came in the moment before: nobody has to look whether it is still wanted.
  if (options.signal?.aborted) throw new Withdrawn('The call was withdrawn');
  // Nothing of a farmer may come into the store after she has signed out, nor is the next one told of it.
  if (isForUser && userId && !isStillHere(userId)) throw new Withdrawn('The farmer has signed out');
  if (answer instanceof Error) throw answer;
  const { response, reply } = answer;
  if (isWordedRefusal(reply, options)) return reply as Reply;

  const { result, ErrorCode, message } = (reply ?? {}) as Record<string, unknown>;
  if (result === 'Error') {
    if (options.failOnErrorResult === false) return reply as Reply;
    throw new ServiceError(String(message || 'Error'), response.status, reply);
  }
  if (!response.ok || ErrorCode) {
    throw new ServiceError(`Refused with status ${response.status}`, response.status, reply);
  }
  return reply as Reply;
}

/**
 * As `request`, for a deletion. What is no longer there counts as deleted: the answer to an earlier
 * try can have been lost.
 */
export const requestDeletion = (url: string, options: RequestOptions): Promise<unknown> =>
  request(url, options).catch((error) => {
    if (!isGone(error)) throw error;
  });

interface ListOptions<Item> extends RequestOptions {
  /** Where the list stands in the reply. */
  listField?: string;
  /** Makes each record whole; what is no record is left out. */
  shape?: Shape<Item>;
}

/**
 * As `request`, for calls whose reply must be a list, or hold one in `listField`: anything else is a
 * failed read.
 */
export async function requestList<Item>(
  url: string,
  { listField, shape, ...options }: ListOptions<Item> = {},
): Promise<Item[]> {
  const bringUpToDate = beginRead(shape);
  const reply = await request<Record<string, unknown> | null>(url, options);
  const list = listField ? reply?.[listField] : reply;
  if (!Array.isArray(list)) throw new ServiceError('A list was expected', 200, reply);
  if (!shape) return list as Item[];
  return noteSent(bringUpToDate(fit<Item[]>([shape] as never, list)), list.length);
}

/** As `request`, for calls whose reply must be a record: anything else is a failed read. */
export async function requestRecord<Item extends object>(
  url: string,
  { shape, ...options }: RequestOptions & { shape: Shape<Item> },
): Promise<Item> {
  const bringUpToDate = beginRead(shape);
  const reply = await request<unknown>(url, options);
  if (!reply || typeof reply !== 'object' || Array.isArray(reply)) {
    throw new ServiceError('A record was expected', 200, reply);
  }
  const [record] = bringUpToDate([fit<Item>(shape, reply)]);
  if (!record) throw new ServiceError('It was deleted meanwhile', 410, reply);
  return record;
}
