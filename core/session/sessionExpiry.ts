import { createStore } from '../stores/createStore';

/** True while the app's own dialog asks to sign in again. Screens have one of their own. */
export const useSessionExpiry = createStore(() => ({ isExpired: false }));

/** For requests that belong to no screen. */
export const showSessionExpired = (): void => useSessionExpiry.setState({ isExpired: true });
