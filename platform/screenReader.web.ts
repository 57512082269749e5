import type { HostInstance } from 'react-native';
import type { ScreenReader } from './screenReader';

/**
 * An announced text is removed from the page after this time. Otherwise screen reader users would find the text a
 * second time.
 */
const ANNOUNCEMENT_MS = 5000;

/**
 * Live region, whose new texts a screen reader reads aloud. The region is invisible and must exist before its first
 * text.
 */
const region = document.createElement('div');
region.ariaLive = 'polite';
region.style.cssText = 'position: fixed; width: 0; height: 0; overflow: hidden';
document.body.append(region);

export const screenReader: ScreenReader = {
  say(text) {
    const line = document.createElement('p');
    line.textContent = text;
    region.append(line);
    setTimeout(() => line.remove(), ANNOUNCEMENT_MS);
  },
  moveTo(view) {
    if (document.activeElement?.matches('input, textarea, iframe, [role=slider]')) return;
    // In a browser, a React Native view is an HTML element.
    const element = view as HostInstance & HTMLElement;
    element.tabIndex = -1;
    element.style.outline = 'none';
    element.focus({ preventScroll: true });
  },
  isOn: async () => false,
};
