import type { HttpBindings } from '@hono/node-server';
import { Hono, type Context } from 'hono';
import { cors } from 'hono/cors';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

import { deployment } from '@/core/config/deployment';

import { createState, type ServiceState } from './state';
import { findOrAddUser, type ServiceUser } from './state/identity';
import { readToken } from './tokens';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** What a reply is made from. */
export interface Call {
  state: ServiceState;
  /** Every parameter of the address, decoded; a missing one is an empty text. */
  query: Record<string, string>;
  /** The JSON body, or the parts of an upload. Some calls send a list: read it as what it is. */
  body: Record<string, unknown>;
  language: string;
  /** The one whose token came with the call; only there where the route asks for a token. */
  user: ServiceUser;
  /** Address under which this service was reached, ending in "/". */
  origin: string;
  context: Context;
}

export interface Route {
  method: Method;
  /** Path below the service's base address. */
  path: string;
  /**
   * Who may call: a signed-in user (the default), the app itself by its `apiKey`, either of them,
   * or anybody.
   */
  access?: 'token' | 'apiKey' | 'either' | 'none';
  /** The only `api-version` that is answered. */
  version?: string;
  /** Parameters and body fields without which the call is refused. */
  requires?: { query?: string[]; body?: string[] };
  reply: (call: Call) => unknown;
}

/** Ends a call with this status and reply. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly reply: object,
  ) {
    super(`Refused with ${status}`);
  }
}

/** A refusal for the developer to read. The app has words of its own for its user. */
export const refusal = (status: ContentfulStatusCode, message: string) =>
  new Refusal(status, { message });

/** The user whom a call names by id: anybody may be looked at. */
export function userNamed({ identity }: ServiceState, id: unknown): ServiceUser {
  const user = identity.users.get(String(id));
  if (!user) throw refusal(404, 'There is no such user');
  return user;
}

function findUser(state: ServiceState, context: Context): ServiceUser {
  const token = context.req.header('authorization')?.replace(/^Bearer /, '') ?? '';
  const claims = readToken(token);
  if (!claims) throw refusal(401, 'No valid access token');
  if (claims.expiresAt < Date.now()) throw refusal(401, 'The access token has expired');
  return findOrAddUser(state.identity, claims.phone);
}

/** The user, where the call speaks for one. */
function checkAccess(route: Route, state: ServiceState, context: Context) {
  const { access = 'token' } = route;
  if (access === 'none') return undefined;
  const apiKey = context.req.header('apikey');
  if (access === 'apiKey' || (access === 'either' && apiKey !== undefined)) {
    if (apiKey !== deployment.liveApiKey) throw refusal(401, 'No valid apiKey');
    return undefined;
  }
  return findUser(state, context);
}

async function readBody(context: Context): Promise<Record<string, unknown>> {
  if (context.req.method === 'GET') return {};
  const type = context.req.header('content-type') ?? '';
  try {
    if (type.includes('multipart/form-data')) return await context.req.parseBody();
    return JSON.parse((await context.req.text()) || '{}') ?? {};
  } catch {
    throw refusal(400, 'The body cannot be read');
  }
}

function checkFields(route: Route, query: Record<string, string>, body: Record<string, unknown>) {
  if (route.version && query['api-version'] !== route.version) {
    throw refusal(400, `This call needs api-version=${route.version}`);
  }
  const missing = [
    ...(route.requires?.query ?? []).filter((name) => query[name] === undefined),
    ...(route.requires?.body ?? []).filter((name) => body[name] === undefined),
  ];
  if (missing.length) throw refusal(400, `Missing: ${missing.join(', ')}`);
}

/** How a path is told to misbehave; see `/control/faults`. */
export interface Fault {
  /** Any part of the path. */
  path: string;
  delayMs?: number;
  status?: number;
  reply?: unknown;
  /** Breaks the connection, as a lost network does. */
  drop?: boolean;
  /** How many calls it lasts for; without it, until it is removed. */
  times?: number;
}

/** What this machine plays: the eight services below one address, and their neighbours. */
const serviceNames = [
  'identity',
  'crop',
  'ravko-pranel',
  'crop-advisory',
  'buy-sell',
  'dorozaru',
  'native-service',
  'stream',
  'loans',
  'text-to-speech',
  'store',
  'checkout-store',
];

export function createService(routes: Route[]) {
  const app = new Hono<{ Bindings: HttpBindings }>();
  let state = createState();
  let faults: Fault[] = [];
  let calls: { method: string; path: string; query: string; status: number }[] = [];

  app.use('*', cors({ origin: (origin) => origin, allowHeaders: ['*', 'Authorization'] }));

  // What a journey, or a developer with curl, steers the service by.
  app.post('/control/reset', (context) => {
    state = createState();
    faults = [];
    calls = [];
    return context.json({});
  });
  app.post('/control/settings', async (context) => {
    Object.assign(state.settings, await context.req.json());
    return context.json(state.settings);
  });
  app.post('/control/faults', async (context) => {
    faults.push(await context.req.json<Fault>());
    return context.json({});
  });
  app.delete('/control/faults', (context) => {
    faults = [];
    return context.json({});
  });
  app.get('/control/calls', (context) => context.json(calls));
  app.get('/control/otp/:number', (context) =>
    context.json({ otp: state.identity.otps.get(context.req.param('number'))?.code ?? null }),
  );

  async function misbehave(context: Context): Promise<Response | undefined> {
    const fault = faults.find(({ path }) => context.req.path.includes(path));
    if (!fault) return undefined;
    if (fault.times !== undefined && --fault.times <= 0) {
      faults = faults.filter((other) => other !== fault);
    }
    if (fault.delayMs) await new Promise((done) => setTimeout(done, fault.delayMs));
    if (fault.drop) {
      context.env.incoming.socket.destroy();
      return new Response(null, { status: 503 });
    }
    if (fault.status === undefined && fault.reply === undefined) return undefined;
    return context.json(
      fault.reply ?? { message: 'Told to fail' },
      (fault.status ?? 200) as ContentfulStatusCode,
    );
  }

  app.use('*', async (context, next) => {
    const told = await misbehave(context);
    if (told) context.res = told;
    else await next();
    const { method, path, url } = context.req;
    if (!serviceNames.includes(path.split('/')[1] ?? '')) return;
    const query = new URL(url).search;
    calls.push({ method, path: path.slice(1), query, status: context.res.status });
  });

  for (const route of routes) {
    app.on(route.method, `/${route.path}`, async (context) => {
      const query = context.req.query();
      const user = checkAccess(route, state, context) as ServiceUser;
      const body = await readBody(context);
      checkFields(route, query, body);
      const reply = await route.reply({
        state,
        query: new Proxy(query, { get: (target, name: string) => target[name] ?? '' }),
        body,
        user,
        // A call that doesn't name one gets the farmer's own.
        language:
          context.req.header('user-language') ??
          (user as ServiceUser | undefined)?.language ??
          'en',
        origin: `${new URL(context.req.url).origin}/`,
        context,
      });
      return reply instanceof Response ? reply : context.json((reply ?? {}) as object);
    });
  }

  app.onError((error, context) => {
    if (error instanceof Refusal) return context.json(error.reply, error.status);
    console.error(`${context.req.method} ${context.req.path}:`, error);
    return context.json({ message: 'The local service has a fault; see its terminal' }, 500);
  });

  return app;
}

export type ServiceApp = ReturnType<typeof createService>;

/** What is missing below the services is told by name. */
export function answerUnbuilt(app: ServiceApp) {
  for (const name of serviceNames) {
    app.all(`/${name}/*`, (context) =>
      context.json({ message: `Not built yet: ${context.req.method} ${context.req.path}` }, 501),
    );
  }
}
