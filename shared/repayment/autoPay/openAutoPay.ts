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
  fetching: 'AutoPayFetching',
};

/**
 * Returns the page for a mandate status. Statuses that this app version doesn't know open the details of the mandate.
 */
const pageOf = (status: string): AutoPayPage =>
  Object.hasOwn(pages, status) ? pages[status] : 'AutoPayDetails';

/**
 * Statuses in which no mandate pays the bills, so that the customer can set up a new one. In all other statuses, a
 * second mandate would pay each bill twice.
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

/** Refetches the mandates. Call this function each time a page with a link to AutoPay appears. */
export function refreshAutoPay(): void {
  autoPayStatus.fetch().catch(() => {});
}

/**
 * Returns the status of the customer's mandate in lower case: "" without a mandate, "fetching" while it loads, and
 * "unread" if it couldn't be loaded.
 */
export function useMandateStatus(): string {
  return autoPayStatus.use(({ data, hasFailed }) => {
    if (data) return data[0]?.cardholderRepaymentMandate?.status.toLowerCase() ?? '';
    return hasFailed ? 'unread' : 'fetching';
  });
}

/** Returns true if a mandate pays the bills now or soon. Returns false until the mandates are loaded. */
export const useHasMandate = (): boolean => !notRunning.includes(useMandateStatus());

/**
 * Returns the page of the mandate that pays the bills now or soon, or undefined if the customer can set up a new one.
 * Always fetches the mandates, because the customer may have set one up on another phone.
 */
export async function findRunningMandate(): Promise<AutoPayPage | undefined> {
  const [entry] = await autoPayStatus.fetch();
  const status = entry?.cardholderRepaymentMandate?.status.toLowerCase() ?? '';
  return notRunning.includes(status) ? undefined : pageOf(status);
}

/** Opens the AutoPay page for the status of the mandate. */
export function openAutoPay(navigation: Pick<AppNavigation, 'navigate'>, status: string): void {
  if (status === 'unread') refreshAutoPay();
  else if (status === 'inactive') toast.show('Something went wrong. Please try again later!', 'long');
  else navigation.navigate(pageOf(status));
}
