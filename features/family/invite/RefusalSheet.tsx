/*
 * Tells the customer why an invitation was refused and offers a way on. If the person has another
 * offer, the customer can override it or send a reminder; the other refusals can only be
 * acknowledged. Visibility follows `refusal` itself, while text and buttons come from the last
 * refusal that wasn't null.
 */
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import type { Refusal } from './postFamilyInvite';
import { WarningSheet } from './WarningSheet';

interface RefusalSheetProps {
  /** Reason why the backend refused the invitation. The sheet is hidden while `refusal` is null. */
  refusal: Refusal | null;
  fName: string;
  onClose: () => void;
  onRemind: () => void;
  onOverride: () => void;
}

/**
 * Covers every kind of `Refusal`, so it needs no default. If a kind is added without a text,
 * strict TypeScript reports the missing return.
 */
function messageOf(refusal: Refusal, fName: string): string {
  switch (refusal.is) {
    case 'invitedBefore':
      return `You have already sent an invite to add ${fName} to your Family.`;
    case 'memberAlready':
      return `${fName} is already a Quorvel holder or may have an existing Quorvel offer.`;
    case 'hasOtherOffer':
      return `This will cancel the ${refusal.oldOfferBank} Quorvel offer available for ${fName} and add them as an add-on cardholder for your account.`;
  }
}

export function RefusalSheet({ refusal, fName, onClose, onRemind, onOverride }: RefusalSheetProps) {
  // Lets the sheet keep its text and buttons after the parent sets `refusal` back to null to hide
  // it.
  const shown = useLastNonNull(refusal);
  if (!shown) return null;
  const sheet = { isVisible: refusal !== null, onClose, text: messageOf(shown, fName) };
  return shown.is === 'hasOtherOffer' ? (
    <WarningSheet {...sheet}>
      <VynButton text="Add to family" onPress={onOverride} />
      <VynButton text="Remind to Onboard" {...tinted} onPress={onRemind} />
    </WarningSheet>
  ) : (
    <WarningSheet {...sheet} title="Sorry!">
      <VynButton text="Okay" onPress={onClose} />
    </WarningSheet>
  );
}
