/*
 * Picks an explanation by the `reason` route parameter and shows it on the shared stopped page,
 * with a button that opens the status page. The reason is also logged as received, even if no text
 * exists for it, so the log can show reasons that the table lacks.
 */
import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { Floating } from '../../../shared/decision/Floating';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';

/** Texts that explain what the bank is checking and how long the check takes, by reason. */
const reasons: Readonly<Record<string, readonly string[]>> = {
  ApplicationOfferProcessing: [
    'The bank is checking your application.',
    'This check usually takes a few minutes. It can take up to one day.',
  ],
  CIF_FAILURE: [
    'The bank is adding you as a new customer.',
    'This step usually takes one hour. It can take up to two working days.',
  ],
  kyc: [
    'The bank is checking your identity.',
    'This check usually takes a few hours. It can take up to two working days.',
  ],
  posidex: [
    'The bank is comparing your details with its records.',
    'This check usually takes a few hours. It can take up to two working days.',
  ],
};
/**
 * Used when the reason is missing or isn't a key of the table. The sentence about the saved
 * application is added to these texts too, at render.
 */
const unknown = ['We’re processing your application.', 'Processing can take up to two working days.'];

/** Tells the applicant what the bank is still checking and how long the check can take. */
export default function OnboardingProcessing() {
  const navigation = useNavigation();
  const reason = useParams('OnboardingProcessing')?.reason;
  // `Object.hasOwn` ignores inherited names. With a plain lookup, the reason 'toString' would find
  // a function, and spreading it into the paragraphs would throw; here it gets the `unknown`
  // texts, while 'kyc' gets its own two sentences.
  const words = reason !== undefined && Object.hasOwn(reasons, reason) ? reasons[reason] : unknown;
  // Logs again only if the reason changes while the page stays mounted, not on other renders.
  useEffect(() => EventLogger.pageEvent({ pageName: 'OnboardingProcessing', reason }), [reason]);

  return (
    <ApplicationStoppedPage
      picture={
        <Floating>
          <DecisionIllustration subject="bank" mark="clock" />
        </Floating>
      }
      title="Your application is in progress"
      paragraphs={[...words, 'You can close the app and come back later. Your application is saved.']}
    >
      <VynButton
        text="Check status"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={() => navigation.navigate('StatusScreen')}
      />
    </ApplicationStoppedPage>
  );
}
