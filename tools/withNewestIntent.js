// Android may end an app that was left, and keep its place: the next link or message starts it there anew, with the link
// or message of its first start, and names the new one before anything of the app could hear of it. The list of recent apps
// starts it with the old one too.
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
