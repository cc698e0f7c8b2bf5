const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

/**
 * The scripts ask the activity which link has started the app. Android ends an app in the background and brings it back
 * with the link of its first start: that one must not be followed again, and one that is tapped now must not get lost.
 */
const FORGET_OLD_LINK = `    val isFromRecents =
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }`;

const KEEP_NEW_LINK = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`;

module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { modResults } = activity;
    const add = (tag, newSrc, anchor, offset) => {
      const place = { src: modResults.contents, tag, newSrc, anchor, offset, comment: '//' };
      modResults.contents = CodeGenerator.mergeContents(place).contents;
    };
    add('forget-old-link', FORGET_OLD_LINK, /super\.onCreate\(/, 0);
    add('keep-new-link', KEEP_NEW_LINK, /^class MainActivity/, 1);
    return activity;
  });
