/*
 * Confirms the applicant's place on the waitlist and offers to continue with UPI. The reservation
 * number is read from the route data once and goes both to the page text and to KnowMoreModal,
 * which the link opens through local state.
 */
import { useState } from 'react';
import { idAt } from '../../../core/helpers/lookups';
import { useParams } from '../../../core/navigation/useParams';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { Floating } from '../../../shared/decision/Floating';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { KnowMoreModal } from './KnowMoreModal';

export default function DirectCardReserved() {
  const data = useParams('DirectCardReserved')?.data;
  // The number is optional, because a card can be reserved without one. In that case the paragraph
  // list holds only the second text, and the modal leaves out its number row.
  const reservationNumber = idAt('preBookingId', data);
  // The modal stays in the tree and follows this flag, so it must be set to false by closeModal.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ApplicationStoppedPage
        picture={
          <Floating>
            <DecisionIllustration subject="card" mark="check" />
          </Floating>
        }
        title="You’re on the waitlist for a card"
        paragraphs={[
          ...(reservationNumber ? [`Reservation No. ${reservationNumber}`] : []),
          'We’ll tell you when you can get your card.',
        ]}
        link={
          <UnderlineButton
            text="How the waitlist works"
            fontStyle="semiBold"
            onPress={() => setIsOpen(true)}
          />
        }
      >
        <ContinueUPI isButton />
      </ApplicationStoppedPage>
      <KnowMoreModal
        isVisible={isOpen}
        closeModal={() => setIsOpen(false)}
        reservationNumber={reservationNumber}
      />
    </>
  );
}
