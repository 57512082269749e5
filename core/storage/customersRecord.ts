import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { SecuredStore } from './SecuredStore';

/** What the phone keeps for the signed-in customer, encrypted. Another one neither reads nor inherits it. */
export const customersRecord = <Value extends object>(key: string) => ({
  /** Null where there is none, or where it can't be read. */
  async read(): Promise<Value | null> {
    const customerNo = GLOBAL_DATA.customerNo[0];
    if (!customerNo) return null;
    const kept = await SecuredStore.get<Value & { customerNo: string }>(key).catch(() => null);
    if (!kept || GLOBAL_DATA.customerNo[0] !== customerNo) return null;
    if (kept.customerNo === customerNo) return kept;
    await SecuredStore.remove(key).catch(() => {});
    return null;
  },

  /** Where the phone can't keep it, it is as safe as the app's process. */
  async write(value: Value, customerNo = GLOBAL_DATA.customerNo[0]): Promise<void> {
    if (customerNo) await SecuredStore.set(key, { customerNo, ...value }).catch(() => {});
  },

  remove: (): Promise<void> => SecuredStore.remove(key).catch(() => {}),
});
