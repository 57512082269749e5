/*
 * Both handlers ignore the event and resolve at once, without doing anything.
 */
import type { NotificationEvent } from '../../../platform/notifications';

export async function onBackgroundNotificationEvent(_event: NotificationEvent): Promise<void> {}

export async function onForegroundNotificationEvent(_event: NotificationEvent): Promise<void> {}
