import { createGlobalState } from '../../../core/records/createGlobalState';

/** Data of the current sign-up. After the customer has set the PIN, the token is stored on the phone. */
export const SIGN_UP = createGlobalState(() => ({ authToken: null as string | null }));
