import { useEffect, useState } from 'react';
import { analytics } from '../../../platform/analytics';
import { IncorrectPanModal } from '../kit/IncorrectPanModal';
import { IdentityForm } from './IdentityForm';
import { identity, reportIncorrectPan } from './identity';
import { reportFailure } from './reportFailure';

/** The bank isn't sure of the applicant's identity: what it has is confirmed, corrected, or reported as wrong. */
export default function VerifyBasicDetails() {
  const { data, hasFailed } = identity.use();
  const [inCorrectPanVisible, setInCorrectPanVisible] = useState(false);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [submitted, setSubmitted] = useState(false);

  useEffect(() => {
    analytics.event('Page_PanConfirm');
    identity.refresh();
  }, []);

  async function report(): Promise<void> {
    setIsSubmitting(true);
    await reportIncorrectPan().then(
      () => setSubmitted(true),
      (error) => reportFailure('report', error),
    );
    setIsSubmitting(false);
  }

  return (
    <>
      <IdentityForm
        // A form begins with what is known.
        key={data ? 'known' : 'unknown'}
        known={data}
        hasFailed={hasFailed}
        onWrongPan={() => setInCorrectPanVisible(true)}
      />
      <IncorrectPanModal
        isVisible={inCorrectPanVisible}
        closeModal={() => setInCorrectPanVisible(false)}
        submitted={submitted}
        isSubmitting={isSubmitting}
        onReportPressHandler={report}
      />
    </>
  );
}
