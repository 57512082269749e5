import type { HostInstance } from 'react-native';
import type { ScreenReader } from './screenReader';

/** How long a text stays, in milliseconds. Later on nobody comes across it a second time. */
const SAID = 5000;

/** A reader says what comes into it. It takes no room, and was there before the first text. */
const region = document.createElement('div');
region.ariaLive = 'polite';
region.style.cssText = 'position: fixed; width: 0; height: 0; overflow: hidden';
document.body.append(region);

export const screenReader: ScreenReader = {
  say(text) {
    const line = document.createElement('p');
    line.textContent = text;
    region.append(line);
    setTimeout(() => line.remove(), SAID);
  },
  moveTo(view) {
    if (document.activeElement?.matches('input, textarea, iframe, [role=slider]')) return;
    // Here a view is an element of the page.
    const element = view as HostInstance & HTMLElement;
    element.tabIndex = -1;
    element.style.outline = 'none';
    element.focus({ preventScroll: true });
  },
  isOn: async () => false,
};
