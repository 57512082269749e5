import type { InboxNotification } from '../../features/notifications/inbox/InboxNotification';

export type InboxMessage = InboxNotification & { read: boolean };

/** Returns an inbox message. By default, the message was already read and has no button. */
export const inboxMessage = (details: Partial<InboxMessage> = {}): InboxMessage => ({
  title: 'Welcome to Quorvel',
  body: 'Your card is ready to use.',
  time: '1w ago',
  read: true,
  categoryIcon: '',
  ...details,
});
