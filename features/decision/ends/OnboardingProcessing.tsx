import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { Floating } from '../../../shared/decision/Floating';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';

/** Texts that say what is being checked and how long it takes, by reason. */
const reasons: Readonly<Record<string, readonly string[]>> = {
  ApplicationOfferProcessing: [
    'The bank is checking your application.',
    'This usually takes a few minutes, and a day at most.',
  ],
  CIF_FAILURE: [
    'The bank is setting up your customer record.',
    'This usually takes an hour, and two working days at most.',
  ],
  kyc: [
    'The bank is checking your identity.',
    'This usually takes a few hours, and two working days at most.',
  ],
  posidex: [
    'The bank is comparing your details with its own records.',
    'This usually takes a few hours, and two working days at most.',
  ],
};
const unknown = ['Your application is being processed.', 'This can take up to two working days.'];

/** Page for applications that take longer than the app polls for a result. */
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
      paragraphs={[...words, 'You can close the app. Your application will be here when you come back.']}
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
