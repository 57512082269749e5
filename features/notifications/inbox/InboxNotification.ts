import { required } from '../../../core/errors/basicValidators';
import { arrayAt, booleanAt, objectAt, stringAt } from '../../../core/helpers/lookups';

/** One message of the inbox. Texts are shown as they come. */
export interface InboxNotification {
  title?: string;
  body?: string;
  /** "2h ago": the backend writes it. */
  time?: string;
  read?: boolean;
  /** The address of a picture. */
  categoryIcon?: string;
  ctaText1?: string;
  ctaLink1?: string;
  cta1RedirectType?: string;
  ctaText2?: string;
  ctaLink2?: string;
  cta2RedirectType?: string;
  analyticsLabel?: string;
  campaignId?: string;
  /** What the button's target is told. */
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

/** The messages in the order to show them; what isn't one is left out. */
export const readInbox = (answer: unknown): InboxNotification[] =>
  required(arrayAt('inboxNotificationResult.response', answer), 'inbox').flatMap(readItem);
