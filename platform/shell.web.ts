import { AppState } from 'react-native';
import { expo as app } from '../app.json';
import { os } from './os';
import type { Shell } from './shell';

const backHandlers: (() => boolean)[] = [];

const pressBack = () => [...backHandlers].reverse().some((handler) => handler());

/**
 * Treats the browser's Back button and the Escape key as the hardware back button. An extra entry in the browser
 * history prevents Back from leaving the app.
 */
function listenForBack() {
  const stay = () => history.pushState({ staysInApp: true }, '');
  stay();
  window.addEventListener('popstate', () => {
    stay();
    pressBack();
  });
  // Listens in the capture phase, because text fields stop the propagation of key events.
  window.addEventListener(
    'keydown',
    (event) => {
      if (event.key === 'Escape' && !event.defaultPrevented) pressBack();
    },
    { capture: true },
  );
}

let listening = false;

export const shell: Shell = {
  release: () => (os.name === 'android' ? '13' : '17.2'),
  apiLevel: () => (os.name === 'android' ? 33 : 17),
  appVersion: () => app.version,
  appBuild: () => '0',
  appName: () => app.name,
  exitApp: () => window.close(),
  appState: () => AppState.currentState,
  onAppState(fn) {
    const subscription = AppState.addEventListener('change', fn);
    return () => subscription?.remove();
  },
  onBackKey(fn) {
    if (!listening) listenForBack();
    listening = true;
    backHandlers.push(fn);
    return () => {
      const at = backHandlers.lastIndexOf(fn);
      if (at >= 0) backHandlers.splice(at, 1);
    };
  },
  onKeyboard(fn) {
    const view = window.visualViewport;
    if (!view) return () => {};
    let height = 0;
    const measure = () => {
      // The browser's address bar can cover up to 100 pixels. Only a larger covered area is a keyboard.
      const covered = Math.round(window.innerHeight - view.height * view.scale);
      const next = covered > 100 ? covered : 0;
      if (next !== height) fn(next);
      height = next;
    };
    view.addEventListener('resize', measure);
    return () => view.removeEventListener('resize', measure);
  },
};
