import { dataValidator } from '../../../core/errors/basicValidators';
import { formatDate, localDay, shortMonthOf } from '../../../core/helpers/dates';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { BONANZA } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { shortMoney } from '../../../ui/money/getMoney';
import { momentAt } from '../prizes/Prize';

/** Purchase that has won the prize on one day of the festival, or the date when the winner will be announced. */
export interface BigWinner {
  /** Day of the purchase, such as "24 Dec". */
  day: string;
  merchantName: string;
  amount?: string;
  location?: string;
  /** Date when the winner will be announced. Undefined if the winner is already known. */
  announcedOn?: string;
}

/** Returns the short name of a date's month, as the backend spells it: "Febr" instead of "Feb". */
const monthOf = (date: Date) => (date.getMonth() === 1 ? 'Febr' : shortMonthOf(date));

export function bigWinnerOf(record: Record<string, unknown>): BigWinner {
  const date = localDay(momentAt('campaignDate', record) ?? Number.NaN);
  const isDated = !Number.isNaN(date.getTime());
  const name = stringAt('merchantName', record) ?? '';
  const noon = new Date(date);
  noon.setDate(noon.getDate() + 1);
  noon.setHours(12, 0, 0, 0);
  const amount = amountAt('transactionAmount', record);
  const isOpen = amountAt('wonRewards', record) === undefined;
  return {
    day: isDated ? `${date.getDate()} ${monthOf(date)}` : '',
    merchantName: name.length > 30 ? `${name.slice(0, 30)}...` : name,
    amount: amount === undefined ? undefined : shortMoney(amount),
    location: stringAt('location', record),
    ...(isOpen && {
      announcedOn: isDated
        ? `${shortMonthOf(noon)} ${noon.getDate()}, ${formatDate(noon, 'YYYY h:mm A')}`
        : '',
    }),
  };
}

export const bigWinners = createQuery({
  request: () =>
    new APIService(API_URLS.highestSpenders + BONANZA, {
      validator: (answer) => (objectsAt('leaderboard', dataValidator(answer)) ?? []).map(bigWinnerOf),
    }).sendRequest(),
});
