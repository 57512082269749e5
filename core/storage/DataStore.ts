import { keyValueStore } from '../../platform/keyValueStore';
import { onSessionEnd } from '../session/endSession';

type Values = Record<string, unknown>;

/**
 * What a service has fetched once, by key, until the session ends. Make one for each service, not for each
 * use: it lives as long as the app.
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

  // Offered, and used by no page.

  deleteData(key: keyof Held): void {
    delete this.held[key];
  }
}
