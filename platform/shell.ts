import { applicationName, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { AppState, type AppStateStatus, BackHandler, Keyboard, Platform } from 'react-native';
import { optionalNativeModule } from './optionalNativeModule';
import type { Unsubscribe } from './Unsubscribe';

export interface Shell {
  /** The system's release as people say it: "13", "17.2". */
  release(): string;
  /** Android's API level (33); on iOS the number before the point of its release. */
  apiLevel(): number;
  appVersion(): string;
  /** Tells the builds of one version apart. */
  appBuild(): string;
  appName(): string;
  /** Android only; iOS has no such thing. */
  exitApp(): void;
  /** "killed": the process was started without a page, to take a message. */
  appState(): AppStateStatus | 'killed';
  onAppState(fn: (state: AppStateStatus) => void): Unsubscribe;
  /** The hardware back key. The newest handler is asked first; the first that answers true ends the press. */
  onBackKey(fn: () => boolean): Unsubscribe;
  /** How high the keyboard is, on iOS with the phone's own bar below it; 0 when it leaves. */
  onKeyboard(fn: (height: number) => void): Unsubscribe;
}

export const shell: Shell = {
  release: () => String(Platform.OS === 'android' ? Platform.constants.Release : Platform.Version),
  apiLevel: () => Number.parseInt(String(Platform.Version), 10),
  appVersion: () => nativeApplicationVersion ?? '0.0.0',
  appBuild: () => nativeBuildVersion ?? '0',
  appName: () => applicationName ?? 'Quorvel',
  exitApp() {
    // Up to Android 10 the system's own way leaves the process running.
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
    // Only iOS tells before the keyboard moves, and how: what is laid out for it moves along.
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
