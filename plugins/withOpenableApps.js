const { withAndroidManifest } = require('expo/config-plugins');

/** Android tells whether an app for an address is there only about the schemes listed here. */
module.exports = function withOpenableApps(config, schemes) {
  return withAndroidManifest(config, (result) => {
    const { manifest } = result.modResults;
    const [queries = {}] = manifest.queries ?? [];
    const intents = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [{ ...queries, intent: [...(queries.intent ?? []), ...intents] }];
    return result;
  });
};
