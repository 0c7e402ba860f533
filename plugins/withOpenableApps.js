const { withAndroidManifest } = require('expo/config-plugins');

/** Android tells whether an app for an address is there only about the schemes listed here. */
module.exports = function withOpenableApps(config, schemes) {
  return withAndroidManifest(config, (result) => {
    const { manifest } = result.modResults;
    const ours = {
      intent: schemes.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      })),
    };
    // Other plugins have lists of their own, and an earlier run may have left all of it.
    const all = {};
    for (const [kind, entries] of [...(manifest.queries ?? []), ours].flatMap(Object.entries)) {
      const known = (all[kind] ??= new Map());
      for (const entry of entries) known.set(JSON.stringify(entry), entry);
    }
    manifest.queries = [
      Object.fromEntries(Object.entries(all).map(([kind, known]) => [kind, [...known.values()]])),
    ];
    return result;
  });
};
