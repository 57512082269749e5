const { withAndroidManifest } = require('expo/config-plugins');

// What the native projects need beyond app.json.

/** Kinds of links that the app asks about. A phone answers "no app" for any that isn't named here. */
const schemes = ['tel', 'telprompt', 'mailto', 'sms', 'whatsapp', 'upi', 'phonepe', 'tez', 'gpay', 'paytmmp'];

const withSchemes = (app) =>
  withAndroidManifest(app, (result) => {
    const { manifest } = result.modResults;
    manifest.queries ??= [];
    manifest.queries.push({
      intent: schemes.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      })),
    });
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
  plugins: [...plugins, withSchemes],
});
