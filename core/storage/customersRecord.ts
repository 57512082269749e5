import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { answerOfPhone } from './answerOfPhone';
import { SecuredStore } from './SecuredStore';

/** Returns the stored record, or null if nothing is stored or the stored text isn't valid JSON. */
async function readRecord(key: string): Promise<{ customerNo?: unknown } | null> {
  try {
    return await answerOfPhone(SecuredStore.get(key));
  } catch (error) {
    if (error instanceof SyntaxError) return null;
    throw error;
  }
}

/**
 * Creates an encrypted storage entry that belongs to the logged-in customer. Other customers can't read the entry.
 * `valueIn` validates the stored data, because another version of the app may have written it. Invalid data is deleted.
 */
export const customersRecord = <Value extends object>(
  key: string,
  valueIn: (kept: unknown) => Value | undefined,
) => ({
  /**
   * Returns the stored value, or null if nothing is stored for this customer. Rejects if the storage can't be read.
   * Don't store a new value then, because it could overwrite an existing one.
   */
  async read(): Promise<Value | null> {
    const customerNo = GLOBAL_DATA.customerNo[0];
    if (!customerNo) return null;
    const kept = await readRecord(key);
    if (!kept || GLOBAL_DATA.customerNo[0] !== customerNo) return null;
    const value = kept.customerNo === customerNo ? valueIn(kept) : undefined;
    if (value) return value;
    await SecuredStore.remove(key).catch(() => {});
    return null;
  },

  /** Stores the value. Storage errors are ignored, so the value may be lost when the app closes. */
  async write(value: Value, customerNo = GLOBAL_DATA.customerNo[0]): Promise<void> {
    if (customerNo) await SecuredStore.set(key, { customerNo, ...value }).catch(() => {});
  },

  remove: (): Promise<void> => SecuredStore.remove(key).catch(() => {}),
});
