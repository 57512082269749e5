/*
 * Tells the applicant that the credit bureau couldn't verify them and that there is no credit
 * report, then leads on to the application status.
 */
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { OnboardingButton } from '../../../shared/application/OnboardingButton';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';

/** Shown if the applicant has answered too many of the credit bureau's questions incorrectly. */
export default function CibilKbaFailed() {
  const navigation = useNavigation();
  // Runs whenever the page gets focus, so returning to it logs another page view.
  useFocusEffect(() => analytics.event('Page_KBAFailed'));
  // The 4 in the text matches the pass mark of 4 out of 5 that `CibilMobExists` announces. If one
  // text changes, the other has to follow.
  return (
    <ApplicationStoppedPage
      picture={<DecisionIllustration subject="form" mark="warning" width={SCREEN_WIDTH * 0.6} />}
      title="CIBIL couldn’t verify you"
      paragraphs={[
        'As per CIBIL you answered less than 4 questions correctly.',
        'Hence, we weren’t able to get your credit report from CIBIL.',
      ]}
    >
      <OnboardingButton text="Continue" onPress={() => navigation.navigate('ApplicationStatus')} />
    </ApplicationStoppedPage>
  );
}
