import { required } from '../../../core/errors/basicValidators';
import { arrayAt, booleanAt, objectAt, stringAt } from '../../../core/helpers/lookups';

/** Message in the customer's inbox. The app shows the texts exactly as the backend sends them. */
export interface InboxNotification {
  title?: string;
  body?: string;
  /** Age of the message, as text from the backend: "2h ago". */
  time?: string;
  read?: boolean;
  /** Image URL. */
  categoryIcon?: string;
  ctaText1?: string;
  ctaLink1?: string;
  cta1RedirectType?: string;
  ctaText2?: string;
  ctaLink2?: string;
  cta2RedirectType?: string;
  analyticsLabel?: string;
  campaignId?: string;
  /** Parameters for the page that a button of the message opens. */
  paramMap?: Record<string, unknown>;
}

const texts = [
  'title',
  'body',
  'time',
  'categoryIcon',
  'ctaText1',
  'ctaLink1',
  'cta1RedirectType',
  'ctaText2',
  'ctaLink2',
  'cta2RedirectType',
  'analyticsLabel',
  'campaignId',
] as const;

function readItem(item: unknown): InboxNotification[] {
  if (!objectAt('', item)) return [];
  const read: InboxNotification = { read: booleanAt('read', item) !== false };
  for (const name of texts) read[name] = stringAt(name, item);
  read.paramMap = objectAt('paramMap', item);
  return read.title || read.body || read.ctaText1 || read.ctaText2 ? [read] : [];
}

/** Returns the messages in the order of the response. Invalid messages are left out. */
export const readInbox = (answer: unknown): InboxNotification[] =>
  required(arrayAt('inboxNotificationResult.response', answer), 'inbox').flatMap(readItem);
