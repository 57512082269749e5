import { createRecord } from '../../../core/records/createRecord';

/** What the sign-up under way has proven. With the PIN it becomes this phone's own. */
export const SIGN_UP = createRecord(() => ({ authToken: null as string | null }));
