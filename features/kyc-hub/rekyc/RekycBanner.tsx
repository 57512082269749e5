/*
 * Turns the KYC data of the session into a row that leads to `RekycStatusScreen`, or into nothing
 * while no KYC is due.
 */
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { ActionRow } from '../../../ui/boxes/ActionRow';

const RekycBanerStatus = {
  EXPIRED: 'KYC Expired',
  BLOCKED: 'Card Blocked',
  REJECTED: 'KYC Failed',
  INPROGRESS: 'In Progress',
  APPROVED: 'KYC Approved',
  PENDING: 'KYC Pending',
  UNDER_REVIEW: 'KYC Under Review',
};

/**
 * A missing or unknown status gets the caption of `PENDING`. `Object.hasOwn` keeps inherited names
 * such as `toString` from counting as a status.
 */
const captionOf = (status: string | undefined): string =>
  status && Object.hasOwn(RekycBanerStatus, status)
    ? RekycBanerStatus[status as keyof typeof RekycBanerStatus]
    : RekycBanerStatus.PENDING;

/** A bank must know its card holders: every few years they say who they are. */
export function RekycBanner({ navigation }: { navigation: Pick<AppNavigator, 'navigate'> }) {
  const { kycDue, kycDueInDays, kycStatus } = useSession((data) => data.kycData);
  if (!kycDue) return null;
  // Day 0 isn't late yet: with `PENDING`, -1 gives the title "KYC Expired" and 0 gives "KYC
  // Pending". An unknown number of days never counts as late.
  const isLate = kycDueInDays !== undefined && kycDueInDays < 0;
  const text =
    kycDueInDays === undefined || kycDueInDays <= 0
      ? 'Please confirm your details to keep using your card.'
      : `Please confirm your details within ${kycDueInDays === 1 ? 'a day' : `${kycDueInDays} days`}.`;
  return (
    <ActionRow
      icon="person"
      tone="amber"
      title={captionOf(isLate && kycStatus === 'PENDING' ? 'EXPIRED' : kycStatus)}
      text={text}
      onPress={() => navigation.navigate('RekycStatusScreen')}
    />
  );
}
