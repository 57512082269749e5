import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { answerOfPhone } from './answerOfPhone';
import { SecuredStore } from './SecuredStore';

/** Null for a text that makes no sense, as it never will. */
async function readRecord(key: string): Promise<{ customerNo?: unknown } | null> {
  try {
    return await answerOfPhone(SecuredStore.get(key));
  } catch (error) {
    if (error instanceof SyntaxError) return null;
    throw error;
  }
}

/**
 * What the phone keeps for the signed-in customer, encrypted. Another one neither reads nor inherits it. `valueIn` finds
 * it in what another version of the app may have written; without a value that is removed.
 */
export const customersRecord = <Value extends object>(
  key: string,
  valueIn: (kept: unknown) => Value | undefined,
) => ({
  /** Null where there is none. Rejects where the phone doesn't say: then there may be one, and nothing may replace it. */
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

  /** Where the phone can't keep it, it is as safe as the app's process. */
  async write(value: Value, customerNo = GLOBAL_DATA.customerNo[0]): Promise<void> {
    if (customerNo) await SecuredStore.set(key, { customerNo, ...value }).catch(() => {});
  },

  remove: (): Promise<void> => SecuredStore.remove(key).catch(() => {}),
});
