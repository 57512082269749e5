/*
 * Picks the icon by `paidFor` in any letter case: "Office" gives `account-balance`, a missing
 * value `location-on`.
 */
import type { IconName } from '../../ui/icons/Icon';
import { RoundIcon } from '../../ui/icons/RoundIcon';

const icons: Readonly<Record<string, IconName>> = { home: 'home', office: 'account-balance' };

export const RentIcon = ({ paidFor = '' }: { paidFor?: string }) => (
  <RoundIcon name={icons[paidFor.toLowerCase()] ?? 'location-on'} size={44} />
);
