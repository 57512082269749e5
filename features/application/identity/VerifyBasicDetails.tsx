import { useEffect, useState } from 'react';
import { useTask } from '../../../core/navigation/useTask';
import { analytics } from '../../../platform/analytics';
import { IncorrectPanModal } from '../kit/IncorrectPanModal';
import { IdentityForm } from './IdentityForm';
import { identity, reportIncorrectPan } from './identity';
import { reportFailure } from './reportFailure';

/**
 * Shows the applicant's name, PAN and date of birth, because the bank couldn't verify them. The applicant confirms or
 * corrects them, or reports a wrong PAN.
 */
export default function VerifyBasicDetails() {
  const { data, hasFailed } = identity.useData();
  const [inCorrectPanVisible, setInCorrectPanVisible] = useState(false);
  const { isBusy, run } = useTask();
  const [submitted, setSubmitted] = useState(false);

  useEffect(() => {
    analytics.event('Page_PanConfirm');
    identity.fetchIfNeeded();
  }, []);

  const report = () =>
    run(() =>
      reportIncorrectPan().then(
        () => setSubmitted(true),
        (error) => reportFailure('report', error),
      ),
    );

  return (
    <>
      <IdentityForm
        // Remounts the form when the details are loaded, because the form only reads them once, as its initial values.
        key={data ? 'known' : 'unknown'}
        known={data}
        hasFailed={hasFailed}
        onWrongPan={() => setInCorrectPanVisible(true)}
      />
      <IncorrectPanModal
        isVisible={inCorrectPanVisible}
        closeModal={() => setInCorrectPanVisible(false)}
        submitted={submitted}
        isSubmitting={isBusy}
        onReportPressHandler={report}
      />
    </>
  );
}
