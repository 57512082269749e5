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

/** A state that this version of the app doesn't know is shown with the details of the mandate. */
const pageOf = (status: string): AutoPayPage =>
  Object.hasOwn(pages, status) ? pages[status] : 'AutoPayDetails';

/** States without a mandate that pays the bills. In any other state, a second mandate would pay each bill twice. */
const notRunning: readonly string[] = [
  '',
  'incomplete',
  'inactive',
  'failed',
  'expired',
  'fetching',
  'unread',
];

/** Each time a page with a way to automatic payment shows. */
export function refreshAutoPay(): void {
  autoPayStatus.fetch().catch(() => {});
}

/**
 * The state of the customer's mandate in small letters: empty without one, "fetching" until it is known, "unread" when
 * it couldn't be asked for.
 */
export function useMandateStatus(): string {
  return autoPayStatus.use(({ data, hasFailed }) => {
    if (data) return data[0]?.cardholderRepaymentMandate?.status.toLowerCase() ?? '';
    return hasFailed ? 'unread' : 'fetching';
  });
}

/** Whether a mandate pays the bills, or soon will; false while nobody has asked. */
export const useHasMandate = (): boolean => !notRunning.includes(useMandateStatus());

/**
 * The page of the mandate that pays the bills or soon will; undefined where a new one can be set up. What was known may
 * be from before another phone has set one up.
 */
export async function findRunningMandate(): Promise<AutoPayPage | undefined> {
  const [entry] = await autoPayStatus.fetch();
  const status = entry?.cardholderRepaymentMandate?.status.toLowerCase() ?? '';
  return notRunning.includes(status) ? undefined : pageOf(status);
}

/** Opens the page of automatic payment that fits the state of the mandate. */
export function openAutoPay(navigation: Pick<AppNavigation, 'navigate'>, status: string): void {
  if (status === 'unread') refreshAutoPay();
  else if (status === 'inactive') toast.show('Something went wrong. Please try again later!', 'long');
  else navigation.navigate(pageOf(status));
}
