const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppDelegate,
  withDangerousMod,
} = require('expo/config-plugins');
const screenSharingApps = require('./platform/screenSharingApps.json');
const replaceOnce = require('./scripts/native/replaceOnce');
const withAndroidActivities = require('./scripts/native/withAndroidActivities');

// What the native projects need beyond app.json.

/** Kinds of links that the app asks about. A phone answers "no app" for any that isn't named here. */
const schemes = ['tel', 'telprompt', 'mailto', 'sms', 'whatsapp', 'upi', 'phonepe', 'tez', 'gpay', 'paytmmp'];

/** Names the links and the screen sharing apps that the app asks about, because Android hides all others. */
const withQueries = (app) =>
  withAndroidManifest(app, (result) => {
    const { manifest } = result.modResults;
    manifest.queries ??= [];
    manifest.queries.push({
      intent: schemes.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        // Without a host, Android hides apps that only accept links with a host, such as "whatsapp://send".
        data: [{ $: { 'android:scheme': scheme, 'android:host': '*' } }],
      })),
      package: screenSharingApps.map(({ packageName }) => ({ $: { 'android:name': packageName } })),
    });
    return result;
  });

/** No other app's page can lie among this app's own, as if it belonged to them. */
const withOwnTask = (app) =>
  withAndroidManifest(app, (result) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults);
    application.$['android:taskAffinity'] = '';
    application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
    return result;
  });

/** The app is in English: on a phone in Arabic or Urdu Android would mirror its pages. */
const withoutMirroring = (app) =>
  withAndroidManifest(app, (result) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults);
    application.$['android:supportsRtl'] = 'false';
    return result;
  });

/**
 * Android 15 and later can find a text such as "Ok" wider than React Native has measured it, and drop its last word or
 * letter. The style makes Android measure as React Native does.
 */
const withWholeTexts = (app) =>
  withAndroidStyles(app, (result) => {
    const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
    const text = { name: 'AppText', parent: 'android:Widget.Material.TextView' };
    const items = [
      { parent: getAppThemeGroup(), name: 'android:textViewStyle', value: '@style/AppText' },
      { parent: text, name: 'android:useBoundsForWidth', value: 'false', targetApi: '35' },
    ];
    for (const item of items)
      result.modResults = assignStylesValue(result.modResults, { add: true, ...item });
    return result;
  });

const places = ['root', 'file', 'database', 'sharedpref', 'external'];
const nothing = [...places, ...places.slice(0, 4).map((place) => `device_${place}`)]
  .map((place) => `<exclude domain="${place}" path="." />`)
  .join('');

/** `allowBackup` doesn't keep Android 12 and later from copying all that the app has stored to a new phone. */
const withoutCopies = (app) =>
  withDangerousMod(app, [
    'android',
    (result) => {
      const folder = join(result.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      const rules = `<cloud-backup>${nothing}</cloud-backup><device-transfer>${nothing}</device-transfer>`;
      writeFileSync(
        join(folder, 'data_extraction_rules.xml'),
        `<?xml version="1.0" encoding="utf-8"?>\n<data-extraction-rules>${rules}</data-extraction-rules>\n`,
      );
      return result;
    },
  ]);

/** Turns off the iPhone's URL cache, which stored responses in a file, the card number and CVV among them. */
const withoutResponseCache = (app) =>
  withAppDelegate(app, (result) => {
    const start = '    let delegate = ReactNativeDelegate()\n';
    const removeCache = `    URLCache.shared.removeAllCachedResponses()
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)
`;
    result.modResults.contents = replaceOnce(result.modResults.contents, start, removeCache + start);
    return result;
  });

/** Links of the app's own host open the app itself, once the host's files name it. */
const host = process.env.EXPO_PUBLIC_DYNAMIC_LINK_HOST;
const hostLinks = {
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [{ scheme: 'https', host }],
};

/** Names the app to the service that brings Android's push messages. */
const googleServicesFile = process.env.GOOGLE_SERVICES_FILE;

/** Draws Android's maps. */
const apiKey = process.env.EXPO_PUBLIC_ANDROID_MAPS_KEY;

module.exports = ({ config: { ios, android, plugins, ...app } }) => ({
  ...app,
  ios: {
    ...ios,
    infoPlist: { ...ios.infoPlist, LSApplicationQueriesSchemes: schemes },
    associatedDomains: host ? [`applinks:${host}`] : [],
  },
  android: {
    ...android,
    intentFilters: host ? [hostLinks] : [],
    ...(googleServicesFile && { googleServicesFile }),
    ...(apiKey && { config: { googleMaps: { apiKey } } }),
  },
  plugins: [
    ...plugins,
    withQueries,
    withOwnTask,
    withoutMirroring,
    withWholeTexts,
    withoutCopies,
    withAndroidActivities,
    withoutResponseCache,
  ],
});
