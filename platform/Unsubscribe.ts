/**
 * Ends a listener's registration, such as one made with `onInstallStatus`.
 */
export type Unsubscribe = () => void;
