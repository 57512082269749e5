import { bankDay } from './bankDay';
import type { Bill } from './records/bill';
import { closeMonth } from './records/billing';
import type { Person } from './records/person';
import { accountOf, shareOf } from './records/sharedAccount';
import { allPeople, keptOf } from './state';

/** By then the banks and the courier have done what they were at. */
const WORKING_DAYS = 5;

/** A month goes by for an account and everybody with a card on it. Answers its bill. */
export function passMonth(person: Person): Bill {
  const holder = accountOf(person);
  const relatives = allPeople().filter((each) => shareOf(each)?.holder === holder);
  const everybody = [holder, ...relatives];
  for (let day = 0; day < WORKING_DAYS; day++) everybody.forEach(bankDay);
  closeMonth(holder, relatives, everybody.map(keptOf));
  return holder.bill;
}
