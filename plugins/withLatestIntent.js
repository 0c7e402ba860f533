const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const forgetOldIntent = `    // Android hands over the first intent again when it brings back an app that it had ended.
    val isOld = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isOld) intent = android.content.Intent()`;

const keepNewIntent = `  override fun onNewIntent(intent: android.content.Intent) {
    // The app's own code may not run yet; it asks later for what opened the app.
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** The activity's intent is what opened the app last: a link or a shared text, each only once. */
module.exports = function withLatestIntent(config) {
  return withMainActivity(config, (result) => {
    const add = (tag, anchor, offset, newSrc) => {
      const src = result.modResults.contents;
      result.modResults.contents = CodeGenerator.mergeContents({
        src,
        newSrc,
        tag,
        anchor,
        offset,
        comment: '//',
      }).contents;
    };
    add('old-intent', /super\.onCreate\(/, 0, forgetOldIntent);
    add('new-intent', /^class MainActivity/, 1, keepNewIntent);
    return result;
  });
};
