import { registerRootComponent } from 'expo';
import { I18nManager, LogBox } from 'react-native';
import { checkSettings } from '../core/settings';
import { notifications } from '../platform/notifications';
import { push } from '../platform/push';
import { App } from './App';

checkSettings();
// Shows warnings only in the console. React Native would show them above the app's buttons otherwise.
LogBox.ignoreAllLogs();
// The app is in English, so its layout must not be mirrored on an iPhone in Arabic or Urdu. On Android, `app.config.js`
// sets this in the manifest.
I18nManager.allowRTL(false);

// Only sandbox builds contain the sandbox. The sandbox simulates the phone, so it must be loaded before the handlers
// below are registered.
let Root = App;
if (process.env.EXPO_PUBLIC_SANDBOX === '1') {
  Root = require('../sandbox/sandboxRoot').sandboxRoot(App);
}

// Push messages and taps on notifications can start the app in the background, so their handlers are registered here.
// The code of the handlers is loaded on demand. Each handler returns its promise, because the phone keeps the app
// running until the promise settles.
const messages = () => import('../features/notifications/onMessageReceived');
const events = () => import('../shared/notifications/notificationEvents');

push.onBackgroundMessage(async (message) => (await messages()).onMessageReceived(message, true));
notifications.onBackgroundEvent(async (event) => (await events()).onBackgroundNotificationEvent(event));
push.onMessage(async (message) => (await messages()).onMessageReceived(message, false));
notifications.onForegroundEvent(async (event) => (await events()).onForegroundNotificationEvent(event));

registerRootComponent(Root);
