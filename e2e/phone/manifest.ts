/*
 * Lets Expo's command line work out the Android manifest from the app's configuration and compares
 * it with a fixed table of needs. The manifest is flattened into strings such as "permission
 * CAMERA", and a need is met only by exactly the same string. Entries beyond the needs aren't
 * reported, and an empty result means that nothing is lacking.
 */
import { execFile } from 'node:child_process';
import path from 'node:path';
import { promisify } from 'node:util';

const root = path.resolve(__dirname, '../..');

/** An element as the configuration's plugins see it: its attributes, and its children by name. */
interface Element {
  /**
   * Attributes keep their prefix in the key, as in "android:name" or "tools:node".
   */
  $?: Record<string, string>;
  [child: string]: Element[] | Record<string, string> | undefined;
}

/** Settings of the build, so that the hosts are seen to arrive. */
const linkSettings = {
  EXPO_PUBLIC_STORE_BASE_URL: 'https://store.phone.example/en',
  EXPO_PUBLIC_SHORT_LINKS_URL: 'https://links.phone.example',
};

/** What the app can't do without, and what for. */
const needs: Record<string, string> = {
  'permission INTERNET': 'everything',
  'permission ACCESS_NETWORK_STATE': 'telling that the network is gone',
  'permission ACCESS_WIFI_STATE': 'the details of the network',
  'permission ACCESS_FINE_LOCATION': 'weather, farmers and ads nearby',
  'permission ACCESS_COARSE_LOCATION': 'asking for the position at all, from Android 12 on',
  'permission CAMERA': 'photos of diseased plants',
  'permission RECORD_AUDIO': 'searching by voice',
  'permission POST_NOTIFICATIONS': 'answers and orders',
  'query VIEW whatsapp': 'writing to a seller',
  'query android.speech.RecognitionService': 'searching by voice',
  'filter SEND text/plain': 'asking about a video that another app shares',
  'filter VIEW quorvia': "the app's own links",
  ...Object.fromEntries(
    ['store.phone.example', 'links.phone.example'].map((host) => [
      `filter VIEW https ${host}`,
      'links of the store and to its products',
    ]),
  ),
};

/**
 * An absent child gives an empty list, so callers can chain through levels that a manifest may not
 * have.
 */
const childrenOf = (element: Element, name: string) => (element[name] as Element[]) ?? [];
const valueOf = ({ $ = {} }: Element, name: string) => $[`android:${name}`];

/** "VIEW https store.example.com": one for each combination of an action and what it is done to. */
function describeIntent(intent: Element): string[] {
  // Only the usual prefix is cut: "android.intent.action.VIEW" becomes "VIEW", while
  // "android.speech.RecognitionService" stays whole. The keys of the needs are written the same
  // way.
  const actions = childrenOf(intent, 'action').map((action) =>
    valueOf(action, 'name')!.replace('android.intent.action.', ''),
  );
  // The order scheme, host, mimeType is part of the format, and absent values leave no gap: https
  // with a host gives "https links.phone.example", a mere type gives "text/plain".
  const objects = childrenOf(intent, 'data').map((data) =>
    ['scheme', 'host', 'mimeType'].map((name) => valueOf(data, name) ?? '').filter(Boolean),
  );
  // Two actions with three data elements give six strings. An intent without data is described by
  // its action alone.
  return actions.flatMap((action) =>
    objects.length ? objects.map((object) => [action, ...object].join(' ')) : action,
  );
}

function describeManifest(manifest: Element): string[] {
  // An entry marked tools:node="remove" takes a permission out of the merged manifest, so it must
  // not count as held.
  const permissions = childrenOf(manifest, 'uses-permission')
    .filter(({ $ }) => $?.['tools:node'] !== 'remove')
    .map((permission) => valueOf(permission, 'name')!.replace('android.permission.', ''));
  const queries = childrenOf(manifest, 'queries').flatMap((query) => childrenOf(query, 'intent'));
  const filters = childrenOf(manifest, 'application')
    .flatMap((application) => childrenOf(application, 'activity'))
    .flatMap((activity) => childrenOf(activity, 'intent-filter'));
  return [
    ...permissions.map((permission) => `permission ${permission}`),
    ...queries.flatMap(describeIntent).map((query) => `query ${query}`),
    ...filters.flatMap(describeIntent).map((filter) => `filter ${filter}`),
  ];
}

/** Says what is missing in the Android manifest that the app's configuration makes. */
export async function checkManifest(): Promise<string[]> {
  // The link settings are spread last and so win over the same variables of the surrounding
  // environment; the needs name exactly these hosts.
  const { stdout } = await promisify(execFile)(
    process.execPath,
    ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'],
    { cwd: root, env: { ...process.env, ...linkSettings }, maxBuffer: 1e8 },
  );
  const { manifest } = JSON.parse(stdout)._internal.modResults.android.manifest;
  const held = new Set(describeManifest(manifest));
  return Object.entries(needs)
    .filter(([need]) => !held.has(need))
    .map(([need, purpose]) => `The Android manifest lacks the ${need}, for ${purpose}`);
}
