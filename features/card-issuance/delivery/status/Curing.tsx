/*
 * Turns a KYC restriction into a banner and, if the KYC is due, a dialog on top of it. The
 * restriction comes from the parent, the due date from the session, and both children get the same
 * link.
 */
import { useState } from 'react';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { THEME } from '../../../../ui/theme/THEME';
import { CuringBanner } from './CuringBanner';
import { CuringModal } from './CuringModal';
import type { Restriction } from './useCuring';

const tags: Readonly<Record<string, [text: string, colour: string]>> = {
  UNDER_REVIEW: ['Under review', THEME.waitlist_blue],
  REJECTED: ['Declined', THEME.state_failed],
};
/**
 * Used for a status without an entry in `tags`.
 */
const pending: [string, string] = ['Pending', THEME.text_warn];

/**
 * Banner and dialog on the delivery page for customers with an incomplete KYC. "Curing" is the backend's name for
 * completing the KYC.
 */
export function Curing({ status, captureLink, details }: Restriction) {
  const { kycDue, kycDueInDays } = useSession((data) => data.kycData);
  // Kept only in this component, so a closed dialog can appear again after the component is
  // mounted anew.
  const [isClosed, setIsClosed] = useState(false);
  const [cardStatus, cardStattusColorCode] = tags[status] ?? pending;
  // Without `redirectCaptureLink` the link is dropped, which removes both the banner's button and
  // the dialog. The dialog compares `kycDueInDays` with undefined because 0, the last day, must
  // still show it.
  const link = details.redirectCaptureLink ? captureLink : undefined;
  return (
    <>
      <CuringBanner
        header={details.title ?? ''}
        subHeader={details.body ?? ''}
        cardStatus={cardStatus}
        cardStattusColorCode={cardStattusColorCode}
        link={link}
      />
      {link && kycDue && kycDueInDays !== undefined && (
        <CuringModal
          isVisible={!isClosed}
          onClose={() => setIsClosed(true)}
          daysLeft={kycDueInDays}
          link={link}
        />
      )}
    </>
  );
}
