import { applicationName, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { AppState, type AppStateStatus, BackHandler, Keyboard, Platform } from 'react-native';
import { optionalNativeModule } from './optionalNativeModule';
import type { Unsubscribe } from './Unsubscribe';

export interface Shell {
  /** Returns the version of the operating system: "13", "17.2". */
  release(): string;
  /** Returns Android's API level, such as 33. On iOS, returns the major version: 17 for "17.2". */
  apiLevel(): number;
  appVersion(): string;
  /** Returns the build number, which differs between builds of one version. */
  appBuild(): string;
  appName(): string;
  /** Closes the app. Works only on Android. */
  exitApp(): void;
  /** Returns the state of the app. "killed" means that a push message started the process without opening a page. */
  appState(): AppStateStatus | 'killed';
  onAppState(fn: (state: AppStateStatus) => void): Unsubscribe;
  /**
   * Handles the hardware back button. The newest handler is called first; a handler that returns true stops the others.
   */
  onBackKey(fn: () => boolean): Unsubscribe;
  /**
   * Calls `fn` with the keyboard's height when the keyboard opens, and with 0 when it closes. On iOS, the height
   * includes the home indicator's area.
   */
  onKeyboard(fn: (height: number) => void): Unsubscribe;
}

export const shell: Shell = {
  release: () => String(Platform.OS === 'android' ? Platform.constants.Release : Platform.Version),
  apiLevel: () => Number.parseInt(String(Platform.Version), 10),
  appVersion: () => nativeApplicationVersion ?? '0.0.0',
  appBuild: () => nativeBuildVersion ?? '0',
  appName: () => applicationName ?? 'Quorvel',
  exitApp() {
    // Up to Android 10, `BackHandler.exitApp` doesn't end the process, so a native module ends the process.
    if (shell.apiLevel() <= 29) optionalNativeModule<{ exitApp(): void }>('androidExitApp')?.exitApp();
    BackHandler.exitApp();
  },
  appState: () => (AppState.currentState === 'unknown' ? 'killed' : AppState.currentState),
  onAppState(fn) {
    const subscription = AppState.addEventListener('change', fn);
    return () => subscription.remove();
  },
  onBackKey(fn) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', fn);
    return () => subscription.remove();
  },
  onKeyboard(fn) {
    // Only iOS reports the keyboard before it moves. `scheduleLayoutAnimation` moves the layout together with the
    // keyboard.
    const ios = Platform.OS === 'ios';
    const shown = Keyboard.addListener(ios ? 'keyboardWillShow' : 'keyboardDidShow', (event) => {
      Keyboard.scheduleLayoutAnimation(event);
      fn(event.endCoordinates.height);
    });
    const hidden = Keyboard.addListener(ios ? 'keyboardWillHide' : 'keyboardDidHide', (event) => {
      Keyboard.scheduleLayoutAnimation(event);
      fn(0);
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  },
};
