import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { toast } from '../../../platform/toast';
import { autoPayStatus } from './autoPayStatus';

type AutoPayPage = 'AutoPay' | 'AutoPayDetails' | 'AutoPayStatus' | 'AutoPayFetching';

const pages: Readonly<Record<string, AutoPayPage>> = {
  '': 'AutoPay',
  incomplete: 'AutoPay',
  active: 'AutoPayDetails',
  expiring: 'AutoPayDetails',
  expired: 'AutoPayDetails',
  paused: 'AutoPayDetails',
  pause: 'AutoPayDetails',
  charged: 'AutoPayStatus',
  failed: 'AutoPayStatus',
  created: 'AutoPayStatus',
  inprogress: 'AutoPayStatus',
  fetching: 'AutoPayFetching',
};

/**
 * Returns the page for a mandate status. For a status that this app version doesn't know, the page with the mandate's
 * details opens.
 */
const pageOf = (status: string): AutoPayPage =>
  Object.hasOwn(pages, status) ? pages[status] : 'AutoPayDetails';

/**
 * Statuses without a running AutoPay mandate. "fetching" and "unread" mean that the app hasn't loaded the mandate. In
 * all other statuses, the customer can't set up a second mandate, because it would pay each bill again.
 */
const notRunning: readonly string[] = [
  '',
  'incomplete',
  'inactive',
  'failed',
  'expired',
  'fetching',
  'unread',
];

/** Refetches the AutoPay mandates. Call this function whenever a page with a link to AutoPay appears. */
export function refreshAutoPay(): void {
  autoPayStatus.fetch().catch(() => {});
}

/**
 * Returns the mandate's status in lower case. Returns "" if there is no mandate, "fetching" while the mandates are
 * loading, and "unread" if they couldn't be loaded.
 */
export function useMandateStatus(): string {
  return autoPayStatus.useData(({ data, hasFailed }) => {
    if (data) return data[0]?.cardholderRepaymentMandate?.status.toLowerCase() ?? '';
    return hasFailed ? 'unread' : 'fetching';
  });
}

/**
 * Returns true if the customer has an AutoPay mandate that is active, paused or pending. Returns false until the
 * mandates are loaded.
 */
export const useHasMandate = (): boolean => !notRunning.includes(useMandateStatus());

/**
 * Returns the page for the customer's AutoPay mandate, or undefined if no mandate is active, paused or pending. Always
 * refetches the mandates, because the customer may have set up AutoPay on another phone.
 */
export async function findRunningMandate(): Promise<AutoPayPage | undefined> {
  const [entry] = await autoPayStatus.fetch();
  const status = entry?.cardholderRepaymentMandate?.status.toLowerCase() ?? '';
  return notRunning.includes(status) ? undefined : pageOf(status);
}

export function openAutoPay(navigation: Pick<AppNavigation, 'navigate'>, status: string): void {
  if (status === 'unread') refreshAutoPay();
  else if (status === 'inactive') toast.show('Something went wrong. Please try again later!', 'long');
  else navigation.navigate(pageOf(status));
}
