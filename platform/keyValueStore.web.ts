/*
 * Stores texts in the browser's `localStorage`, where the prefix `plain.` marks the keys of this
 * store.
 */
import type { KeyValueStore } from './keyValueStore';

const nameOf = (key: string) => `plain.${key}`;

export const keyValueStore: KeyValueStore = {
  get: async (key) => localStorage.getItem(nameOf(key)),
  set: async (key, text) => localStorage.setItem(nameOf(key), text),
  remove: async (key) => localStorage.removeItem(nameOf(key)),
};
