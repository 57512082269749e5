const { copyFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withMainActivity } = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

const sources = ['AppActivity.kt', 'LinkActivity.kt'];

const withSources = (app) =>
  withMainActivity(app, (result) => {
    const { modResults } = result;
    for (const name of sources) copyFileSync(join(__dirname, name), join(dirname(modResults.path), name));
    const onCreate = 'override fun onCreate(savedInstanceState: Bundle?) {\n';
    modResults.contents = replaceOnce(
      replaceOnce(modResults.contents, ': ReactActivity()', ': AppActivity()'),
      onCreate,
      `${onCreate}    removeOldLink(savedInstanceState)\n`,
    );
    return result;
  });

const linkActivity = {
  $: {
    'android:name': '.LinkActivity',
    'android:exported': 'true',
    'android:theme': '@android:style/Theme.Translucent.NoTitleBar',
    // Hides payment links from Android's list of recent apps, because the customer could open an old payment again from
    // there.
    'android:excludeFromRecents': 'true',
  },
  'intent-filter': [
    {
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      category: ['DEFAULT', 'BROWSABLE'].map((name) => ({
        $: { 'android:name': `android.intent.category.${name}` },
      })),
      data: [{ $: { 'android:scheme': 'upi' } }],
    },
  ],
};

/**
 * Phone settings that can change while the app runs. Android must not restart the activity then, because the JavaScript
 * code would continue to run without the activity.
 */
const settings = ['density', 'fontScale', 'fontWeightAdjustment', 'locale', 'layoutDirection'];

/** Keeps the app in portrait mode on tablets with Android 16, because the app's pages measure their width only once. */
const staysUpright = {
  $: {
    'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
    'android:value': 'true',
  },
};

const withActivities = (app) =>
  withAndroidManifest(app, (result) => {
    const main = AndroidConfig.Manifest.getMainActivityOrThrow(result.modResults);
    const handled = main.$['android:configChanges'].split('|');
    main.$['android:configChanges'] = [...new Set([...handled, ...settings])].join('|');
    main.property = [staysUpright];
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults);
    const others = application.activity.filter(
      ({ $ }) => $['android:name'] !== linkActivity.$['android:name'],
    );
    application.activity = [...others, linkActivity];
    return result;
  });

/**
 * Configures the Android activities: the links that open them, and the phone settings that can change without
 * restarting them.
 */
module.exports = (app) => withActivities(withSources(app));
