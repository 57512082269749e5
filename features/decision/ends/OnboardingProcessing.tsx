import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { Floating } from '../../../shared/decision/Floating';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';

/** What is being looked at, and for how long. */
const reasons: Readonly<Record<string, readonly string[]>> = {
  ApplicationOfferProcessing: [
    'The bank is looking at your application.',
    'This takes a few minutes as a rule, and a day at most.',
  ],
  CIF_FAILURE: [
    'The bank is setting up your customer record.',
    'This takes an hour as a rule, and two working days at most.',
  ],
  kyc: [
    'The bank is checking your identity.',
    'This takes a few hours as a rule, and two working days at most.',
  ],
  posidex: [
    'The bank is comparing your details with its own records.',
    'This takes a few hours as a rule, and two working days at most.',
  ],
};
const unknown = ['Your application is being processed.', 'This can take up to two working days.'];

/** For who waits longer than the app keeps asking. */
export default function OnboardingProcessing() {
  const navigation = useNavigation();
  const reason = useParams('OnboardingProcessing')?.reason;
  const words = reason !== undefined && Object.hasOwn(reasons, reason) ? reasons[reason] : unknown;
  useEffect(() => EventLogger.pageEvent({ pageName: 'OnboardingProcessing', reason }), [reason]);

  return (
    <ApplicationStoppedPage
      picture={
        <Floating>
          <DecisionIllustration subject="bank" mark="clock" />
        </Floating>
      }
      title="We’re on it"
      paragraphs={[...words, 'You can close the app meanwhile: you will find your application here.']}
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
