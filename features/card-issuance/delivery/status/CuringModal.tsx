/*
 * Shows a dialog with the time left for the KYC and a button that opens the link. Visibility
 * belongs to the parent: the dialog only reports through `onClose` that it should disappear.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { WEB_REDIRECTION_DATA } from '../../../../shared/links/WEB_REDIRECTION_DATA';
import { VynButton } from '../../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { Dialog } from '../../../../ui/sheets/Dialog';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

const pageName = 'CardDeliveryStatus';

interface CuringModalProps {
  isVisible: boolean;
  onClose: () => void;
  /**
   * Days until the KYC is due: 0 on the last day, negative after it.
   */
  daysLeft: number;
  link: string;
}

/**
 * Returns the text of the pill: -1 gives "Expired", 0 gives "Last day to complete your KYC", 1
 * gives "Expires in 1 day" and 5 gives "Expires in 5 days".
 */
function endOf(daysLeft: number): string {
  if (daysLeft < 0) return 'Expired';
  return daysLeft === 0
    ? 'Last day to complete your KYC'
    : `Expires in ${daysLeft} ${daysLeft === 1 ? 'day' : 'days'}`;
}

/** Asks the customer to renew their KYC. The text depends on whether the due date has passed. */
export function CuringModal({ isVisible, onClose, daysLeft, link }: CuringModalProps) {
  const navigation = useNavigation();
  const handleClose = () => {
    EventLogger.actionEvent({ action: 'Curing_Modal_Closed', pageName });
    onClose();
  };
  // Closes the dialog first, so that it isn't still open over the page when the customer comes
  // back. As this goes through `handleClose`, one press logs two events: `Curing_Modal_Closed`,
  // then `Modal_Initiate_Pressed`. The URL must be stored before navigating, since the route gets
  // no parameters.
  const initiate = () => {
    handleClose();
    EventLogger.actionEvent({ action: 'Modal_Initiate_Pressed', pageName });
    WEB_REDIRECTION_DATA.url = link;
    navigation.navigate('ExternalLink');
  };
  return (
    <Dialog
      isVisible={isVisible}
      onClose={handleClose}
      entrance="fade"
      duration={300}
      label="Complete Your KYC"
      boxStyle={styles.box}
    >
      <RoundIcon name="person" size={80} />
      <VynText size="m" fontStyle="bold" color="white" accessibilityRole="header">
        Complete Your KYC
      </VynText>
      <View style={styles.pill}>
        <VynText size="xxxs" color="white">
          {endOf(daysLeft)}
        </VynText>
      </View>
      <VynButton
        text="Initiate"
        color={THEME.bg_white}
        textColor={THEME.text_black}
        width={154}
        height={40}
        borderRadius={20}
        onPress={initiate}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  box: { width: SCREEN_WIDTH * 0.8, backgroundColor: THEME.bg_black },
  pill: {
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
    backgroundColor: THEME.state_failed,
  },
});
