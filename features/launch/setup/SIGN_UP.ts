import { createGlobalState } from '../../../core/records/createGlobalState';

/**
 * Token of the current sign-up, which is needed to set the app PIN. It is then stored on the phone for the next login.
 */
export const SIGN_UP = createGlobalState(() => ({ authToken: null as string | null }));
