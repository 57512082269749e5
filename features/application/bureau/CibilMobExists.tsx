/*
 * Introduces the credit bureau's questions and lets the applicant begin or quit. Beginning opens
 * `CibilKba`, and quitting drops the pending question and opens the application status.
 */
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { dropQuestion } from '../../../shared/application/bureauQuestion';
import { OnboardingButton } from '../../../shared/application/OnboardingButton';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { SCREEN_HEIGHT } from '../../../ui/theme/THEME';

/** Explains that the credit bureau will ask five questions about the applicant's credit history. */
export default function CibilMobExists() {
  const navigation = useNavigation();
  useFocusEffect(() => {
    analytics.event('Page_CIBILKBA');
    analytics.event('Onboarding_Status', { page: 'CIBILKBA' });
  });

  // Unlike `quit`, leaves the pending question alone: `CibilKba` turns the applicant away if it
  // finds no questions.
  const begin = () => {
    analytics.event('Action_EnterKBA');
    navigation.navigate('CibilKba');
  };
  // Logs the same event as "Quit" in `CibilKba`, so this event alone doesn't tell on which of the
  // two pages the applicant gave up.
  const quit = () => {
    analytics.event('Action_QuitKBA');
    dropQuestion();
    navigation.navigate('ApplicationStatus');
  };
  // The numbers 5 and 4/5 are fixed text, whereas `CibilKba` counts the questions it has actually
  // received.
  return (
    <ApplicationStoppedPage
      picture={<DecisionIllustration subject="phone" mark="lock" width={SCREEN_HEIGHT * 0.25} />}
      title="CIBIL could not authenticate your phone number."
      paragraphs={[
        'Your details exist with CIBIL with another phone number.',
        'To authenticate your identity CIBIL will ask you 5 questions based on your credit history.',
        'You need to answer at least 4/5 questions correctly, so please take your time.',
      ]}
    >
      <OnboardingButton text="Continue" onPress={begin} />
      <UnderlineButton text="Quit" onPress={quit} btnStyle={{ marginTop: 20 }} />
    </ApplicationStoppedPage>
  );
}
