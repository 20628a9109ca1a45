const { withMainActivity } = require('expo/config-plugins');

const START = 'super.onCreate(null)';

/**
 * When the system has ended the app, a start from the recents delivers the app's first link or
 * notification again, and a link that is tapped then only comes after that.
 */
const forgetFormerIntent = `val isFromRecents =
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) {
      intent = android.content.Intent(this, MainActivity::class.java)
    }
    `;
const takeNewIntent = `

  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`;

const CLASS = 'class MainActivity : ReactActivity() {';

function change(source) {
  // The project is still there from an earlier run, with these lines in it.
  if (source.includes(forgetFormerIntent)) return source;
  if (!source.includes(START) || !source.includes(CLASS) || source.includes('onNewIntent')) {
    throw new Error('Expo starts the app differently now: see scripts/plugins/withLinksOnce.js');
  }
  return source.replace(CLASS, CLASS + takeNewIntent).replace(START, forgetFormerIntent + START);
}

/** Opens each link and each notification once. */
module.exports = (config) =>
  withMainActivity(config, ({ modResults, ...rest }) => ({
    ...rest,
    modResults: { ...modResults, contents: change(modResults.contents) },
  }));
module.exports.change = change;
