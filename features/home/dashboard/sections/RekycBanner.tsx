/*
 * Shows a row about repeating the KYC check while the session marks it as due. The status selects
 * the title, and the status and the days left select the text below it. A press opens the status
 * screen.
 */
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { ActionRow } from '../../../../ui/boxes/ActionRow';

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
 * `Object.hasOwn` keeps inherited names such as "toString" from matching. A missing or unknown
 * status reads as pending.
 */
const captionOf = (status: string | undefined): string =>
  status && Object.hasOwn(RekycBanerStatus, status)
    ? RekycBanerStatus[status as keyof typeof RekycBanerStatus]
    : RekycBanerStatus.PENDING;

/**
 * Missing days count as 0 and give the text without a deadline, as negative days do. 1 gives
 * "within a day" and 5 gives "within 5 days".
 */
function taskOf(status: string | undefined, daysLeft = 0): string {
  if (status === 'INPROGRESS' || status === 'UNDER_REVIEW') return 'The bank is checking your KYC details.';
  if (daysLeft <= 0) return 'Please confirm your KYC details to keep using your card.';
  return `Please confirm your KYC details within ${daysLeft === 1 ? 'a day' : `${daysLeft} days`}.`;
}

/** Asks the customer to repeat the KYC verification. Banks must repeat it every few years. */
export function RekycBanner({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const { kycDue, kycDueInDays, kycStatus } = useSession((data) => data.kycData);
  if (!kycDue) return null;
  // Day 0 isn't late yet, but -1 is. Being late changes the title just for the status PENDING, so
  // a check in progress or a rejection keeps its own title.
  const isLate = kycDueInDays !== undefined && kycDueInDays < 0;
  return (
    <ActionRow
      icon="person"
      tone="amber"
      title={captionOf(isLate && kycStatus === 'PENDING' ? 'EXPIRED' : kycStatus)}
      text={taskOf(kycStatus, kycDueInDays)}
      onPress={() => navigation.navigate('RekycStatusScreen')}
    />
  );
}
