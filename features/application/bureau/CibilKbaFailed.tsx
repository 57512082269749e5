import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { OnboardingButton } from '../../../shared/application/OnboardingButton';
import { DecisionPicture } from '../../../shared/decision/DecisionPicture';
import { EndPage } from '../../../shared/decision/EndPage';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';

/** Too few right answers for the credit bureau. */
export default function CibilKbaFailed() {
  const navigation = useNavigation();
  useFocusEffect(() => analytics.event('Page_KBAFailed'));
  return (
    <EndPage
      picture={<DecisionPicture subject="form" mark="warning" width={SCREEN_WIDTH * 0.6} />}
      title="CIBIL couldn’t verify you"
      paragraphs={[
        'As per CIBIL you answered less than 4 questions correctly.',
        'Hence, we weren’t able to get your credit report from CIBIL.',
      ]}
    >
      <OnboardingButton text="Continue" onPress={() => navigation.navigate('ApplicationStatus')} />
    </EndPage>
  );
}
