/*
 * Starts an email to customer support about an order. The caller chooses a template by its key,
 * the order and the product type fill the placeholders in the subject and the body, and
 * `writeToSupport` receives the finished text. The date comes from `purchasedAt`, so it is empty
 * if the order has none.
 */
import { getFormattedDate } from '../../../core/helpers/dates';
import { toast } from '../../../platform/toast';
import type { Order } from '../../../shared/orders/Order';
import { fillLines } from '../../../shared/sharing/fillLines';
import { writeToSupport } from '../../../ui/errorPages/supportMail';

/**
 * Each name in angle brackets must match a key of `values` in `writeAboutOrder`. The keys of this
 * object form `LetterTemplate`.
 */
const templates = {
  Order: {
    subject: 'My Order Id <orderId> from Quorvel Store.',
    body: [
      'Hi Team,',
      '  ',
      'I have a query regarding my <productType> from Quorvel Store.',
      '',
      'Order ID : <orderId>',
      'Order Date : <purchasedDate>',
      '  ',
    ],
  },
  HomeServicePlan: {
    subject: 'Order Id <orderId> from OneAssist.',
    body: [
      'Hi Team,',
      '',
      'I have a query regarding my <productType> from OneAssist.',
      '',
      'Order ID : <orderId>',
      'Order Date : <purchasedDate>',
      '    ',
    ],
  },
};
export type LetterTemplate = keyof typeof templates;

/** Formats the date and time of a purchase: "Mar 05, 2026 04:30 PM". Returns "" if the date is unknown. */
export const purchasedAt = ({ createdAt }: Pick<Order, 'createdAt'>): string =>
  createdAt === undefined ? '' : getFormattedDate({ date: createdAt, format: 'MMM DD, YYYY hh:mm A' });

/** Opens an email to customer support that already contains the order number and the purchase date. */
export async function writeAboutOrder(
  order: Pick<Order, 'orderNo' | 'createdAt'>,
  productType: string,
  template: LetterTemplate = 'Order',
): Promise<void> {
  const { subject, body } = templates[template];
  const values = { orderId: order.orderNo, purchasedDate: purchasedAt(order), productType };
  toast.show('Please send this from registered email address only', 'long');
  // `fillLines` takes and returns a list of lines, so the subject goes in as a list of one and
  // comes out with `[0]`.
  await writeToSupport(fillLines([subject], values)[0], fillLines(body, values).join('\n'));
}
