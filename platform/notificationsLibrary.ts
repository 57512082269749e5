/**
 * Loaded at the first call, not with the app's modules: it starts listening when it is merely imported. Not
 * `import()`, because the background handlers must stand before the entry file ends.
 */
export const notificationsLibrary = (): typeof import('expo-notifications') => require('expo-notifications');
