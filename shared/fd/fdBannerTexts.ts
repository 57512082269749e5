import { formatDate, parseDate, twoDigits } from '../../core/helpers/dates';
import { THEME } from '../../ui/theme/THEME';
import type { FdAccount } from './deposits';

/**
 * Types of the FD banner. "FED_FD_BANNER" is for banks that report the status of each deposit, such as the bank FED.
 * "SBM_FD_BANNER" is for all other banks.
 */
export const BannerType = Object.freeze({
  FED_FD_BANNER: 'FED_FD_BANNER',
  SBM_FD_BANNER: 'SBM_FD_BANNER',
});

const look = (textColor: string, backgroundColor: string) => ({ textColor, badgeColor: { backgroundColor } });

export const BannerStatus = Object.freeze({
  PENDING: {
    title: 'Processing Your FD',
    subTitle: 'We have received your money & \nare processing FD creation request.',
    status: 'Pending',
    style: look(THEME.pl_text_status_pending, THEME.pl_bg_status_pending),
  },
  FAILED: {
    title: 'FD creation failed',
    subTitle: 'Your FD amount will be credited to your \naccount within 5 working days.',
    status: 'Failed',
    style: look(THEME.pl_text_status_failed, THEME.pl_bg_status_failed),
  },
  SUCCESS: {
    title: 'Success',
    subTitle: 'Success status description',
    status: 'Success',
    style: look('#19aa8e', '#bdf0cd'),
  },
});

/**
 * Statuses for which a notice is shown, because the deposit isn't active. The name is misleading: a pending deposit
 * hasn't failed.
 */
export const FD_FailedStatus: readonly string[] = ['PENDING', 'FAILED'];

const amountOf = ({ maturityAmount }: FdAccount) => Math.round(Number(maturityAmount || 0) * 100) || 0;

export function getFDBannerType(records: readonly FdAccount[] = []) {
  const known = records.filter(({ status }) => status !== undefined && Object.hasOwn(BannerStatus, status));
  const grown = known.filter(({ status }) => status === 'SUCCESS');
  return {
    banner: known.length > 0 ? BannerType.FED_FD_BANNER : BannerType.SBM_FD_BANNER,
    maturityAmount: totalOf(grown),
  };
}

/** Returns the sum of the maturity amounts. The amounts are added in paise to avoid rounding errors. */
export const totalOf = (records: readonly FdAccount[]): number =>
  records.reduce((total, record) => total + amountOf(record), 0) / 100;

export function getBannerText(status = '') {
  if (status === 'PENDING' || status === 'FAILED') return copyOf(BannerStatus[status]);
  return { title: '', subTitle: '', status: '', style: copyOf(BannerStatus.PENDING.style) };
}

/** Returns a deep copy, so that callers can change it. */
const copyOf = <T>(record: T): T => JSON.parse(JSON.stringify(record));

interface LooseDay {
  year?: number;
  monthValue?: number;
  dayOfMonth?: number;
}

/** Formats a date: "March 5, 2024", or "03/05/2024" with the format "/". Returns "-" if the date is invalid. */
export function getFdDate(date?: LooseDay | null, format = 'mdy'): string {
  const { year, monthValue, dayOfMonth } = date ?? {};
  if (!year || !monthValue || !dayOfMonth) return '-';
  const day = parseDate(
    `${String(year).padStart(4, '0')}-${twoDigits(monthValue)}-${twoDigits(dayOfMonth)}`,
    'YYYY-MM-DD',
  );
  if (!day) return '-';
  if (format === '/') return formatDate(day, 'MM/DD/YYYY');
  return day.toLocaleDateString('en-US', { month: 'long', day: 'numeric', year: 'numeric' });
}
