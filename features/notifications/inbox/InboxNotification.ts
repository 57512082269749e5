import { needed } from '../../../core/errors/basicValidators';
import { flagAt, listAt, recordAt, textAt } from '../../../core/helpers/lookups';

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
  if (!recordAt('', item)) return [];
  const read: InboxNotification = { read: flagAt('read', item) !== false };
  for (const name of texts) read[name] = textAt(name, item);
  read.paramMap = recordAt('paramMap', item);
  return read.title || read.body || read.ctaText1 || read.ctaText2 ? [read] : [];
}

/** The messages in the order to show them; what isn't one is left out. */
export const readInbox = (answer: unknown): InboxNotification[] =>
  needed(listAt('inboxNotificationResult.response', answer), 'inbox').flatMap(readItem);
