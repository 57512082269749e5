import { keyValueStore } from '../../platform/keyValueStore';
import { onSessionEnd } from '../session/endSession';

type Values = Record<string, unknown>;

/**
 * In-memory cache for the data of a service, which is cleared when the session ends. Create one instance for each
 * service, because an instance is never garbage collected.
 */
export class DataStore<Held extends Values = Values> {
  private held: Partial<Held> = {};

  constructor() {
    onSessionEnd(() => {
      this.held = {};
    });
  }

  getData<Key extends keyof Held>(
    keys: readonly Key[],
  ): { isMissing: boolean; data: Partial<Pick<Held, Key>> } {
    const data: Partial<Pick<Held, Key>> = {};
    const present = keys.filter((key) => Object.hasOwn(this.held, key));
    for (const key of present) data[key] = this.held[key];
    return { isMissing: present.length < keys.length, data };
  }

  setData(values: Partial<Held>): void {
    Object.assign(this.held, values);
  }

  static getDataFromLocalStorage(key: string): Promise<string | null> {
    return keyValueStore.get(key);
  }

  static setDataInLocalStorage(key: string, text: string): Promise<void> {
    return keyValueStore.set(key, text);
  }

  // No page uses the method below yet.

  deleteData(key: keyof Held): void {
    delete this.held[key];
  }
}
