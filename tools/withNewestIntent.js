// Android may end an app that was left, and keep its place: the next link or message starts it there anew, with the link
// or message of its first start, and names the new one before anything of the app could hear of it.
const { withMainActivity } = require('expo/config-plugins');

const head = 'class MainActivity : ReactActivity() {';
const start = 'super.onCreate(null)';

const forgetOldIntent = `if (savedInstanceState != null) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    ${start}`;
const keepNewIntent = `${head}
  override fun onNewIntent(newest: android.content.Intent) {
    intent = newest
    super.onNewIntent(newest)
  }
`;

module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (![head, start].every((line) => contents.includes(line)))
      throw new Error('MainActivity has changed: look at tools/withNewestIntent.js again.');
    mod.modResults.contents = contents.replace(start, forgetOldIntent).replace(head, keepNewIntent);
    return mod;
  });
