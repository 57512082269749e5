/*
 * Ends the application with one of two messages, chosen by the `reason` in the route parameters.
 * That one choice sets the title, the paragraphs and the picture together. In both cases the
 * applicant can still share feedback or continue with UPI.
 */
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { Floating } from '../../../shared/decision/Floating';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';

/**
 * The entries are spread into `ApplicationStoppedPage`, so their field names must match its props.
 */
const texts = {
  ineligible: {
    title: 'Thank you for your support!',
    paragraphs: [
      'Currently, we will not be able to offer you a Quorvel. Trust us, we are as disappointed as you are. Even though we want to serve every individual in India, financial policies and guidelines only prevent us from doing so.',
      "But don't worry, we have a bunch of awesome products lined up, and we would be happy to inform you of further updates!",
    ],
  },
  panExists: {
    title: 'Thank you for your interest',
    paragraphs: [
      'Please note that your PAN is already registered with another mobile number.',
      'Please use the same number to log in to the app.',
    ],
  },
};

/** Shown if the application was declined, or if the PAN is registered with another mobile number. */
export default function ApplicationDeclined() {
  const navigation = useNavigation();
  // The parameters belong to the route 'IneligibleUsers', although the component has another name,
  // so a renamed route has to be changed here too. Only 'panExists' selects the message about the
  // other number; a missing or different reason falls back to 'ineligible'.
  const isKnown = useParams('IneligibleUsers')?.reason === 'panExists';

  // Tied to the focus instead of mounting, so returning from `Feedback` counts as another view of
  // the page.
  useFocusEffect(() => {
    analytics.event('Page_ApplicationDeclined');
    analytics.event('Onboarding_Status', { page: 'ApplicationDeclined' });
  });

  const share = () => {
    analytics.event('Action_ShareFeeback');
    navigation.navigate('Feedback');
  };
  return (
    <ApplicationStoppedPage
      {...texts[isKnown ? 'panExists' : 'ineligible']}
      picture={
        <Floating>
          <DecisionIllustration subject={isKnown ? 'phone' : 'card'} mark={isKnown ? 'lock' : undefined} />
        </Floating>
      }
      link={<UnderlineButton text="Share Feedback" fontStyle="semiBold" onPress={share} />}
    >
      <ContinueUPI isButton />
    </ApplicationStoppedPage>
  );
}
