import { checkInNested } from '../../../core/helpers/lookups';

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

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function readItem(item: unknown): InboxNotification[] {
  if (!isRecord(item)) return [];
  const read: InboxNotification = { read: item.read !== false };
  for (const name of texts) {
    const value = item[name];
    if (typeof value === 'string' && value.trim() !== '') read[name] = value;
  }
  if (isRecord(item.paramMap)) read.paramMap = item.paramMap;
  return read.title || read.body || read.ctaText1 || read.ctaText2 ? [read] : [];
}

/** The messages in the order to show them; what isn't one is left out. */
export function readInbox(answer: unknown): InboxNotification[] {
  const list = checkInNested('inboxNotificationResult.response', answer, true);
  return Array.isArray(list) ? list.flatMap(readItem) : [];
}
