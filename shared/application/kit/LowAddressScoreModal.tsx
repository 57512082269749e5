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
  /** Called when the applicant doesn't want to improve the address. The callback has to close the bottom sheet. */
  onPressHandler: () => void;
  isSwipeable?: boolean;
  /** Number of times that the applicant has submitted an address with a low score on this page, including this time. */
  lowScoreCount: number;
}

/** Bottom sheet that asks the applicant for a more complete address. */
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
      label="Please check and correct your address"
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
  // On small phones, a narrower title would be cut off.
  title: { width: Math.max(SCREEN_WIDTH / 2, 190) },
  text: { width: SCREEN_WIDTH * 0.7 },
});
