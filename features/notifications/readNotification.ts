import { checkForKey } from '../../core/helpers/lookups';
import type { AppNotification, NotificationAction } from '../../platform/notifications';
import { os } from '../../platform/os';
import type { PushMessage } from '../../platform/push';
import { thirdPartyConfig } from '../../platform/thirdPartyConfig';
import { paramsOf } from '../../shared/links/paramsOf';
import { isDeclined } from '../../shared/notifications/isDeclined';
import { pushFieldsOf, textIn } from '../../shared/notifications/pushFields';
import { colours } from '../../ui/theme/colours';

/** Number of characters that fit in one line. Android cuts off longer texts unless the notification is expandable. */
const MAX_LINE_LENGTH = 45;

type Block<Name extends 'android' | 'ios'> = NonNullable<AppNotification[Name]>;

const textsIn = (record: unknown) => ({ title: textIn(record, 'title'), body: textIn(record, 'body') });

function pressActionIn(holder: unknown): NotificationAction['pressAction'] | undefined {
  const action = checkForKey('pressAction', holder, true);
  const id = textIn(action, 'id');
  return id ? { id, mainComponent: textIn(action, 'mainComponent') } : undefined;
}

/**
 * Returns the buttons of a notification. If the backend sends three buttons, the last ones can be placeholders without
 * a title. They are left out.
 */
function actionsIn(block: unknown): NotificationAction[] {
  const list = checkForKey('actions', block, true);
  if (!Array.isArray(list)) return [];
  const untitled = list.length === 3 ? list.findIndex((action) => !textIn(action, 'title')) : -1;
  return list.slice(0, untitled < 0 ? undefined : untitled).flatMap((action) => {
    const pressAction = pressActionIn(action);
    return pressAction ? [{ title: textIn(action, 'title') ?? '', pressAction }] : [];
  });
}

function androidBlock(block: unknown, body = ''): Block<'android'> {
  return {
    channelId: textIn(block, 'channelId') ?? 'default',
    sound: textIn(block, 'sound'),
    largeIcon: textIn(block, 'largeIcon'),
    smallIcon: 'notification',
    color: colours.bg_button,
    style: body.length > MAX_LINE_LENGTH ? { type: 'BIGTEXT', text: body } : undefined,
    pressAction: pressActionIn(block),
    actions: actionsIn(block),
  };
}

function iosBlock(block: unknown, categoryId?: string): Block<'ios'> {
  const picture = textIn(checkForKey<unknown[]>('attachments', block, true)?.[0], 'url');
  return {
    // On iOS, the notification category determines which buttons the notification has.
    categoryId: categoryId ?? textIn(block, 'categoryId'),
    critical: checkForKey('critical', block, true) === true,
    sound: textIn(block, 'sound'),
    attachments: picture ? [{ url: picture, thumbnailHidden: false }] : undefined,
    foregroundPresentationOptions: { alert: true, sound: true },
  };
}

/**
 * Converts a push message to a notification that the phone can show. Missing and invalid fields are left out. Returns
 * undefined if the message contains no text.
 */
export function readNotification({ data, notification: own }: PushMessage): AppNotification | undefined {
  const record = paramsOf(textIn(data, 'notifee'));
  const fields = pushFieldsOf(data);
  const declined = isDeclined(fields.notificationType);

  // For a declined purchase, the push message's own title and body are more up to date than the texts in its field
  // `notifee`.
  const choices = declined ? [textsIn(own), textsIn(record)] : [textsIn(record), textsIn(own)];
  const texts = choices.find(({ title, body }) => title || body);
  if (!texts) return undefined;

  const shown = {
    id: textIn(record, 'id'),
    ...texts,
    data: { ...paramsOf(record.data), ...fields },
  };
  const isPurchase = fields.notificationType === 'purchase';
  if (os.name === 'android') {
    const android = androidBlock(declined ? { channelId: 'transactional' } : record.android, texts.body);
    if (isPurchase) Object.assign(android, { channelId: 'transactional-approved', sound: 'metal' });
    return { ...shown, android };
  }
  const { declinedPictureUrl: url } = thirdPartyConfig;
  const ios = iosBlock(
    declined ? { critical: true, attachments: [{ url }] } : record.ios,
    fields.notificationType,
  );
  if (isPurchase) Object.assign(ios, { critical: true, sound: 'metal.wav' });
  return { ...shown, ios };
}
