import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { KydStatusCases } from '../../../../shared/kyc-hub/KydStatusCases';
import { readCuring } from '../../../../shared/kyc-hub/readCuring';
import { THEME } from '../../../../ui/theme/THEME';
import { CuringBanner } from './CuringBanner';
import { CuringModal } from './CuringModal';

const tags: Readonly<Record<string, [text: string, colour: string]>> = {
  UNDER_REVIEW: ['Under review', THEME.waitlist_blue],
  REJECTED: ['Declined', THEME.state_failed],
};
const pending: [string, string] = ['Pending', THEME.text_warn];

/** What a customer whose KYC isn't in order reads beside the card on its way. Nothing for all others. */
export function Curing() {
  const { kycDue, kycDueInDays } = useSession((data) => data.kycData);
  const [curing, setCuring] = useState<Awaited<ReturnType<typeof readCuring>>>();
  const [isClosed, setIsClosed] = useState(false);

  useEffect(() => {
    readCuring().then(setCuring, (error) => {
      if (!isSessionExpired(error)) sendErrorToFirebase(error);
    });
  }, []);

  const details = curing && KydStatusCases[curing.status]?.additionalDetails;
  if (!details || details.show === false) return null;
  const [cardStatus, cardStattusColorCode] = tags[curing.status] ?? pending;
  const link = details.redirectCaptureLink ? curing.captureLink : undefined;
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
