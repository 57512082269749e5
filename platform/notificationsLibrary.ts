/**
 * Loads the notifications library at the first call, because the import already starts its listeners. Uses `require`
 * instead of `import()`, because background handlers must be registered before the entry file ends.
 */
export const notificationsLibrary = (): typeof import('expo-notifications') => require('expo-notifications');
