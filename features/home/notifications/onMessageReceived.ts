import type { PushMessage } from '../../../platform/push';

/** Handles a push message; `inBackground` tells whether the app was behind or not running. */
export async function onMessageReceived(_message: PushMessage, _inBackground: boolean): Promise<void> {}
