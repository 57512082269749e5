/*
 * Turns plain facts about the customer into the rows of the profile page, grouped in sections. It
 * loads nothing itself: the caller passes the facts, and missing ones remove a row or its text.
 * Each row carries an action that `ProfileTab` carries out, so a new kind of action must be added
 * there too. `memberSince` stands apart and only formats a text.
 */
import { formatDate, nthForDate } from '../../../core/helpers/dates';
import { getMoney } from '../../../ui/money/getMoney';
import type { ProfileTile } from './ProfileTab';

/** Formats the month in which the customer got the card: "Member since Jan '24". Returns "" if the month is unknown. */
export function memberSince(month: string | null, year: string | null): string {
  // `Number(null)` is 0 and unreadable text gives NaN. The negated range check rejects both,
  // whereas `number < 1 || number > 12` would let NaN through.
  const number = Number(month);
  if (!year || !(number >= 1 && number <= 12)) return '';
  // The year 2000 only completes the date, as just the month name is taken from it. For "01" and
  // "24", month index 0 gives "Jan", and '24 comes from the argument.
  return `Member since ${formatDate(new Date(2000, number - 1), 'MMM')} '${year}`;
}

interface ProfileFacts {
  /** True while the EMI charges are loading. Their response also contains the bill day. */
  isPlanLoading: boolean;
  /**
   * Undefined after loading leaves out the row for the bill day.
   */
  billDay?: number;
  /** True for the main card holder, who pays the bill for the whole family. */
  ownsBill: boolean;
  /**
   * Days between the bill date and the payment date. Undefined after loading leaves out the row.
   */
  dueDays?: number;
  /**
   * Null leaves out the row, whereas 0 is shown as an amount.
   */
  creditLimit: number | null;
  /**
   * Adds the hint about earlier limits and makes the row for the credit limit open them. Without
   * it, the row can't be pressed.
   */
  hasLimitHistory: boolean;
  hasAccounts: boolean;
  /**
   * Null leaves only the text empty. The row stays, because it also leads to the rewards page.
   */
  points: number | null;
}

interface Section {
  /**
   * Empty for the last section, which holds the rows for deletion and logout.
   */
  title: string;
  tiles: ProfileTile[];
}

/**
 * Returns a list so that spreading it adds one row or none. The tile is built even if it isn't
 * shown, so its texts must cope with missing values, as `creditLimit ?? 0` does.
 */
const only = (isShown: boolean, tile: ProfileTile): ProfileTile[] => (isShown ? [tile] : []);

/** Returns the rows of the profile page, in sections. Rows without data are left out. */
export function profileSections(facts: ProfileFacts): Section[] {
  const { isPlanLoading, billDay, ownsBill, dueDays, creditLimit, hasLimitHistory, hasAccounts, points } =
    facts;
  // While the plan is loading, the rows for the bill day and the payment date are present with
  // `isLoading` set. `ProfileTab` then draws a placeholder and ignores their text, so "undefined
  // days" never appears. Once loading ends, each row stays only if its own value is known.
  return [
    {
      title: 'My card',
      tiles: [
        ...only(isPlanLoading || billDay !== undefined, {
          title: 'Bill generation day',
          icon: 'calendar-today',
          text: billDay ? `${billDay}${nthForDate(billDay)} of every month` : undefined,
          isLoading: isPlanLoading,
          options: { action: ownsBill ? 'openEditModal' : 'none' },
        }),
        ...only(isPlanLoading || dueDays !== undefined, {
          title: 'Payment due',
          icon: 'schedule',
          text: `${dueDays} days after your bill date`,
          isLoading: isPlanLoading,
          options: { action: 'none' },
        }),
        ...only(creditLimit !== null, {
          title: 'Credit limit',
          icon: 'insert-chart',
          text: getMoney(creditLimit ?? 0, true) + (hasLimitHistory ? ' · See earlier limits' : ''),
          options: hasLimitHistory
            ? { action: 'redirect', redirectTo: 'PreviousLimitRequests' }
            : { action: 'none' },
        }),
        {
          title: 'Charges',
          icon: 'receipt',
          text: 'See the fees for your card',
          options: { action: 'redirect', redirectTo: 'QuorvelCharges' },
        },
        {
          title: 'Quick actions',
          icon: 'warning',
          text: 'Block your card or report fraud',
          options: { action: 'redirect', redirectTo: 'QuickActionsScreen' },
        },
      ],
    },
    {
      title: 'My account',
      tiles: [
        ...only(hasAccounts, {
          title: 'Bank accounts',
          icon: 'account-balance',
          text: 'Your bank accounts for refunds',
          options: { action: 'redirect', redirectTo: 'MultipleBanks' },
        }),
        {
          title: 'Reward points',
          icon: 'star',
          text: points === null ? undefined : getMoney(points, true, true),
          options: { action: 'redirect', redirectTo: 'Rewards' },
        },
      ],
    },
    {
      title: 'Help',
      tiles: [
        {
          title: 'Help centre',
          icon: 'help-outline',
          options: { action: 'redirect', redirectTo: 'CustomerSupport' },
        },
        {
          title: 'My tickets',
          icon: 'confirmation-number',
          options: { action: 'redirect', redirectTo: 'OpenClosedTicket' },
        },
        { title: 'Secure App Usage Tips', icon: 'security', options: { action: 'appUsageTips' } },
      ],
    },
    {
      title: '',
      tiles: [
        { title: 'Delete account', icon: 'delete', options: { action: 'delete' } },
        { title: 'Log out', icon: 'person', options: { action: 'logout' } },
      ],
    },
  ];
}
