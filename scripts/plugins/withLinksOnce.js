const { withMainActivity } = require('expo/config-plugins');

const START = 'super.onCreate(null)';

/**
 * After the system has ended the app, a start from the recents brings along what the app was opened with
 * at first, and a link that is tapped then only comes behind it.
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
  // From the last time, in a project that is still there.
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
