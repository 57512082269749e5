import { StyleSheet } from 'react-native';
import { analytics } from '../../../platform/analytics';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { APPLICATION_FORM_DATA } from '../APPLICATION_FORM_DATA';
import { OnboardingButton } from '../OnboardingButton';
import { IconSheet } from './IconSheet';

interface LowAddressScoreModalProps {
  isVisible: boolean;
  closeModal: () => void;
  /** For who won't improve the address; it says whether the sheet closes. */
  onPressHandler: () => void;
  isSwipeable?: boolean;
  /** How often the score was too low on this page, this time included. */
  lowScoreCount: number;
}

/** Asks for a more complete address. */
export function LowAddressScoreModal({
  closeModal,
  onPressHandler,
  isSwipeable = true,
  lowScoreCount,
  isVisible,
}: LowAddressScoreModalProps) {
  const improve = () => {
    analytics.event('Action_ImproveAdd');
    closeModal();
  };
  const leave = () => {
    analytics.event('Action_NotImproveAdd');
    onPressHandler();
  };
  return (
    <IconSheet
      isVisible={isVisible}
      closeModal={closeModal}
      isSwipeable={isSwipeable}
      icon="location-on"
      label="Your address score is low"
    >
      <VynText size="m" numberOfLines={2} style={styles.title}>
        {'Heads Up: Your Address Score is '}
        <VynText size="m" fontStyle="bold" color="#ff5576">
          LOW!
        </VynText>
      </VynText>
      <VynText color={THEME.text_body_main} numberOfLines={3} adjustsFontSizeToFit style={styles.text}>
        Providing the most accurate address increases your chances of getting a Quorvel significantly.
      </VynText>
      <OnboardingButton text="Let me improve" height={35} onPress={improve} />
      {lowScoreCount > APPLICATION_FORM_DATA.LOW_SCORE_COUNT && (
        <OnboardingButton
          text="Maybe Later"
          height={35}
          color="transparent"
          textColor={THEME.text_black}
          shadow={false}
          onPress={leave}
        />
      )}
    </IconSheet>
  );
}

const styles = StyleSheet.create({
  // On the smallest phones half the screen would cut the verdict off.
  title: { width: Math.max(SCREEN_WIDTH / 2, 190) },
  text: { width: SCREEN_WIDTH * 0.7 },
});
