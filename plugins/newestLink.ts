import type { ConfigPlugin } from 'expo/config-plugins';
import { CodeGenerator, withMainActivity } from 'expo/config-plugins';

/** Each stands before the line that fits its `anchor`. */
const additions = [
  { tag: 'intent', anchor: /^import android\.os\.Build$/, newSrc: 'import android.content.Intent' },
  {
    tag: 'new-link',
    anchor: /fun onCreate\(/,
    newSrc: `  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  },
  {
    tag: 'old-link',
    anchor: /super\.onCreate\(/,
    newSrc: `    val isFromRecentApps = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) intent = Intent(Intent.ACTION_MAIN)`,
  },
];

/**
 * Android starts an app that it had put away with its old link again, and hands over the tapped one before anybody
 * listens: the old one goes, and the newest is what the app finds.
 */
const withNewestLink: ConfigPlugin = (config) =>
  withMainActivity(config, ({ modResults: code, ...rest }) => {
    for (const addition of additions)
      Object.assign(
        code,
        CodeGenerator.mergeContents({ src: code.contents, ...addition, offset: 0, comment: '//' }),
      );
    return { modResults: code, ...rest };
  });

export default withNewestLink;
