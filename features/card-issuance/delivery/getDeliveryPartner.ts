import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** Names of the couriers, by the length of their tracking numbers. */
const partners: Readonly<Record<number, string>> = { 11: 'Blue Dart', 13: 'Delhivery' };

export function getDeliveryPartner(): string | null {
  const partner = partners[String(GLOBAL_DATA.awbNumber ?? '').length];
  return partner ? `Shipping Partner - ${partner}` : null;
}
