const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppDelegate,
  withDangerousMod,
  withGradleProperties,
} = require('expo/config-plugins');
const screenSharingApps = require('./platform/screenSharingApps.json');
const replaceOnce = require('./scripts/native/replaceOnce');
const withAndroidActivities = require('./scripts/native/withAndroidActivities');

// Config plugins that change the native Android and iOS projects. app.json has no settings for these changes.

/**
 * URL schemes that the app checks with `canOpen`. For other schemes, phones always answer that no app can open them.
 */
const schemes = ['tel', 'telprompt', 'mailto', 'sms', 'whatsapp', 'upi', 'phonepe', 'tez', 'gpay', 'paytmmp'];

/**
 * Declares the URL schemes and the screen sharing apps that the app looks for on the phone. Without this declaration,
 * Android would report that no installed app supports them.
 */
const withQueries = (app) =>
  withAndroidManifest(app, (result) => {
    const { manifest } = result.modResults;
    manifest.queries ??= [];
    manifest.queries.push({
      intent: schemes.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        // Without a host, Android hides apps that only accept links with a host, such as "whatsapp://send". "*" matches
        // every host.
        data: [{ $: { 'android:scheme': scheme, 'android:host': '*' } }],
      })),
      package: screenSharingApps.map(({ packageName }) => ({ $: { 'android:name': packageName } })),
    });
    return result;
  });

/** Sets an empty task affinity, so that a malicious app can't show its own pages among the pages of this app. */
const withoutForeignPages = (app) =>
  withAndroidManifest(app, (result) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults);
    application.$['android:taskAffinity'] = '';
    application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
    return result;
  });

/** Turns off right-to-left layout, because Android would mirror the English pages on phones in Arabic or Urdu. */
const withoutMirroring = (app) =>
  withAndroidManifest(app, (result) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults);
    application.$['android:supportsRtl'] = 'false';
    return result;
  });

/**
 * Makes Android measure the width of texts as React Native does. Otherwise, a text such as "Ok" can lose its last
 * letter or word on Android 15 and later.
 */
const withUncutTexts = (app) =>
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

const domains = ['root', 'file', 'database', 'sharedpref', 'external'];
const excludeAll = [...domains, ...domains.slice(0, 4).map((domain) => `device_${domain}`)]
  .map((domain) => `<exclude domain="${domain}" />`)
  .join('');

/**
 * Excludes all data of the app from backups and from transfers to a new phone. `allowBackup` alone isn't enough,
 * because Android 12 and later ignore it for transfers.
 */
const withoutBackups = (app) =>
  withDangerousMod(app, [
    'android',
    (result) => {
      const folder = join(result.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      const rules = `<cloud-backup>${excludeAll}</cloud-backup><device-transfer>${excludeAll}</device-transfer>`;
      writeFileSync(
        join(folder, 'data_extraction_rules.xml'),
        `<?xml version="1.0" encoding="utf-8"?>\n<data-extraction-rules>${rules}</data-extraction-rules>\n`,
      );
      return result;
    },
  ]);

/** Gives Gradle enough memory for a release build. Expo's values are only enough for a debug build. */
const withMoreMemory = (app) =>
  withGradleProperties(app, (result) => {
    const memory = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(result.modResults, 'org.gradle.jvmargs', memory);
    return result;
  });

/**
 * Turns off the URL cache of iPhones. It stored responses in a file, and some responses contain the card number or the
 * CVV.
 */
const withoutResponseCache = (app) =>
  withAppDelegate(app, (result) => {
    const start = '    let delegate = ReactNativeDelegate()\n';
    const removeCache = `    URLCache.shared.removeAllCachedResponses()
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)
`;
    result.modResults.contents = replaceOnce(result.modResults.contents, start, removeCache + start);
    return result;
  });

/**
 * Links of the app's own host open the app instead of the browser. The phone only allows this if the verification files
 * on the host contain the app's id.
 */
const host = process.env.EXPO_PUBLIC_DYNAMIC_LINK_HOST;
const hostLinks = {
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [{ scheme: 'https', host }],
};

/** Path of `google-services.json`, which Android needs for push messages. */
const googleServicesFile = process.env.GOOGLE_SERVICES_FILE;

/** Android needs this key to show maps. */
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
    withoutForeignPages,
    withoutMirroring,
    withUncutTexts,
    withoutBackups,
    withMoreMemory,
    withAndroidActivities,
    withoutResponseCache,
  ],
});
