// Android may end an app in the background and restore it later. When a link or a push message restores it, Android
// first repeats the intent of the app's first start, and delivers the new one before the app can listen for it. The
// list of recent apps repeats the old intent too. So this plugin drops old intents, and keeps the newest for the app.
const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const keepNewIntent = `  override fun onNewIntent(newest: android.content.Intent) {
    intent = newest
    super.onNewIntent(newest)
  }
`;
const forgetOldIntent = `    val isFromRecentApps = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)`;

const insert = (src, tag, anchor, newSrc) =>
  CodeGenerator.mergeContents({ src, tag, anchor, newSrc, offset: 0, comment: '//' }).contents;

module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    const keeping = insert(contents, 'keep-new-intent', /override fun onCreate\(/, keepNewIntent);
    mod.modResults.contents = insert(
      keeping,
      'forget-old-intent',
      /super\.onCreate\(null\)/,
      forgetOldIntent,
    );
    return mod;
  });
