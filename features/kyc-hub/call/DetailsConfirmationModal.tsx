import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';

interface DetailsConfirmationModalProps {
  isVisible: boolean;
  handleModalClose: (action: 'CLOSE') => void;
  handleProceed: () => void;
}

const pageName = 'DetailsConfirmationModal';

/** Asks the applicant to check their personal details before the video call, because the agent will ask for them. */
export function DetailsConfirmationModal(props: DetailsConfirmationModalProps) {
  const { isVisible, handleModalClose, handleProceed } = props;
  useEffect(() => EventLogger.pageEvent({ pageName }), []);
  const close = () => handleModalClose('CLOSE');
  const press = (action: string, next?: () => void) => () => {
    EventLogger.actionEvent({ action, pageName });
    close();
    next?.();
  };
  return (
    <Drawer isVisible={isVisible} closeModal={close} label="Are your details correct?">
      <DrawerMarker />
      <KycIllustration subject="form" mark="check" width={SCREEN_WIDTH * 0.45} />
      <InfoNoteContainer
        style={{ backgroundColor: THEME.bg_yellow_details }}
        text="The above mentioned details were submitted by you earlier. Kindly keep this information handy for accurate KYC verification."
      />
      <View style={styles.buttons}>
        <VynButton text="Back" {...tinted} width={SCREEN_WIDTH * 0.4} onPress={press('BackButtonPressed')} />
        <VynButton
          text="Proceed"
          type={VynButtonTypes.ACTIVE}
          width={SCREEN_WIDTH * 0.4}
          onPress={press('Proceed_withDeltaDetails', handleProceed)}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm, marginTop: DIMENSIONS.SPACING.l },
});
