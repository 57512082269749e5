/*
 * Holds the fixed content of the payments page as plain data. The helpers `bill` and `screen` fill
 * in the redirect type, so an entry names just a category code or a screen.
 */
import type { IconName } from '../../../ui/icons/Icon';

/** Parameters of `redirectTo`, which is called when the customer presses a tile. */
interface Redirection {
  redirectType: string;
  /**
   * Its meaning depends on `redirectType`: a screen name for "SCREEN", a category code for
   * "VYNSTORE_BBPS".
   */
  redirectValue: string;
}

interface PaymentTile extends Redirection {
  name: string;
  icon: IconName;
}

export interface PaymentSectionData {
  /** "GIFT_CARDS": the tiles are loaded from the store, and `items` is empty. */
  type: 'TILES' | 'GIFT_CARDS';
  title: string;
  /**
   * If missing, the section has no "View All" button.
   */
  viewAll?: Redirection;
  items: readonly PaymentTile[];
}

/**
 * For example, `bill('TV', 'tv', 'DTH')` gives a tile labelled "TV" that redirects with
 * "VYNSTORE_BBPS" and "DTH".
 */
const bill = (name: string, icon: IconName, code: string): PaymentTile => ({
  name,
  icon,
  redirectType: 'VYNSTORE_BBPS',
  redirectValue: code,
});
/**
 * Returns only the redirect, so it fits `viewAll` directly and can be spread into a tile, as for
 * Rent.
 */
const screen = (redirectValue: string): Redirection => ({ redirectType: 'SCREEN', redirectValue });

export const paymentDashboardData: { title: string; sections: readonly PaymentSectionData[] } = {
  title: 'Payments',
  sections: [
    {
      type: 'TILES',
      title: 'Recharge',
      items: [
        bill('Prepaid mobile', 'sim-card', 'MOBILE_PREPAID'),
        bill('Postpaid mobile', 'call', 'MOBILE_POSTPAID'),
        bill('TV', 'tv', 'DTH'),
        bill('FASTag', 'directions-car', 'FASTAG'),
      ],
    },
    {
      type: 'TILES',
      title: 'Bills',
      viewAll: screen('BBPSEntry'),
      items: [
        bill('Electricity', 'flash-on', 'ELECTRICITY'),
        bill('Water', 'water-drop', 'WATER'),
        bill('Gas', 'local-fire-department', 'GAS'),
        bill('School', 'school', 'EDUCATION'),
      ],
    },
    {
      type: 'TILES',
      title: 'Rent',
      items: [{ name: 'Rent', icon: 'home', ...screen('RentDashboard') }],
    },
    { type: 'GIFT_CARDS', title: 'Gift Cards', viewAll: screen('VynStoreVouchers'), items: [] },
  ],
};
