/*
 * Explains the waitlist in a bottom drawer, with paragraphs that come from the remote
 * configuration. The parent owns the visibility: the drawer and the button both call closeModal,
 * and nothing changes here until isVisible does.
 */
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { OnboardingButton } from '../../../shared/application/OnboardingButton';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { BottomDrawer } from '../../../ui/sheets/BottomDrawer';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface KnowMoreModalProps {
  isVisible: boolean;
  closeModal: () => void;
  /**
   * An empty string is treated like a missing number, so no row with a bare label appears.
   */
  reservationNumber?: string;
}

/**
 * Each paragraph serves as its own React key, so the configured texts must differ from one
 * another. The number is kept on one line, which cuts off a very long one instead of wrapping it.
 */
export const KnowMoreModal = ({ isVisible, closeModal, reservationNumber }: KnowMoreModalProps) => (
  <BottomDrawer isVisible={isVisible} closeModal={closeModal} isSwipeable label="You are on the waitlist">
    <View style={styles.column}>
      <RoundIcon name="schedule" size={64} />
      <VynText size="l" fontStyle="bold" accessibilityRole="header">
        You are on the waitlist
      </VynText>
      {remoteConfigValues.reservedScreen.modalText.map((paragraph) => (
        <VynText key={paragraph} color={THEME.text_body_main} style={styles.text}>
          {paragraph}
        </VynText>
      ))}
      {reservationNumber ? (
        <View style={styles.number}>
          <Icon name="receipt" size={20} color={THEME.waitlist_blue} />
          <VynText fontStyle="semiBold" numberOfLines={1}>
            {`Reservation No. ${reservationNumber}`}
          </VynText>
        </View>
      ) : null}
      <OnboardingButton text="Got It" onPress={closeModal} />
    </View>
  </BottomDrawer>
);

/**
 * The column takes 85% of the screen width, for example 340 of 400, so the paragraphs wrap inside
 * the drawer.
 */
const styles = StyleSheet.create({
  column: { width: SCREEN_WIDTH * 0.85, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 21 },
  number: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
