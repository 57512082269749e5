import type { IconName } from '../../ui/icons/Icon';
import { RoundIcon } from '../../ui/icons/RoundIcon';

const icons: Readonly<Record<string, IconName>> = { home: 'home', office: 'account-balance' };

/** Shows an icon for the rented property, such as a home or an office. */
export const RentIcon = ({ paidFor = '' }: { paidFor?: string }) => (
  <RoundIcon name={icons[paidFor.toLowerCase()] ?? 'location-on'} size={44} />
);
