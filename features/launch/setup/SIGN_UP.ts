import { createGlobalState } from '../../../core/records/createGlobalState';

/** What the sign-up under way has proven. With the PIN it becomes this phone's own. */
export const SIGN_UP = createGlobalState(() => ({ authToken: null as string | null }));
