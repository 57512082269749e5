import { registerRootComponent } from 'expo';
import { I18nManager, LogBox } from 'react-native';
import { checkSettings } from '../core/settings';
import { notifications } from '../platform/notifications';
import { push } from '../platform/push';
import { App } from './App';

checkSettings();
// Warnings go to the console: drawn over the page they cover its buttons.
LogBox.ignoreAllLogs();
// The app is in English: an iPhone in Arabic or Urdu would mirror its pages. Android's manifest says the same.
I18nManager.allowRTL(false);

// Only builds that talk to the sandbox hold it; it plays the phone, so it comes before the handlers.
let Root = App;
if (process.env.EXPO_PUBLIC_SANDBOX === '1') {
  Root = require('../sandbox/sandboxRoot').sandboxRoot(App);
}

// A message or a tap can start the process without any screen; the handlers' code loads when one comes.
// The promise goes back to the platform, which keeps the app awake until it settles.
const messages = () => import('../features/notifications/onMessageReceived');
const events = () => import('../shared/notifications/notificationEvents');

push.onBackgroundMessage(async (message) => (await messages()).onMessageReceived(message, true));
notifications.onBackgroundEvent(async (event) => (await events()).onBackgroundNotificationEvent(event));
push.onMessage(async (message) => (await messages()).onMessageReceived(message, false));
notifications.onForegroundEvent(async (event) => (await events()).onForegroundNotificationEvent(event));

registerRootComponent(Root);
