/*
 * Shows the RuPay terms in a drawer whose visibility depends entirely on the `modalState` of the
 * parent. Pressing "Agree" logs the consent and then calls `onProceedPress`. The component keeps
 * no state of its own, so it stays open until the parent passes `MODAL_STATE.HIDDEN`.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { BrandAndBankFooter } from '../../../ui/branding/BrandAndBankFooter';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { LegalLink } from '../../../ui/LegalLink';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { MODAL_STATE, type ModalState } from './rupayStates';

interface TermsAndCondProps {
  /**
   * Without this prop the drawer stays hidden.
   */
  modalState?: ModalState;
  closeModal?: () => void;
  onProceedPress?: () => void;
}

export function TermsAndCond({
  modalState = MODAL_STATE.HIDDEN,
  closeModal = () => {},
  onProceedPress,
}: TermsAndCondProps) {
  // Every state except `HIDDEN` opens the drawer, not just `TERMS`, so the parent has to pass a
  // state that is meant for this dialog.
  const isVisible = modalState !== MODAL_STATE.HIDDEN;
  // The effect depends on `isVisible` alone. It logs one page event per opening, and rendering
  // again while the drawer is open adds none.
  useEffect(() => {
    if (isVisible) EventLogger.pageEvent({ pageName: 'RupayTermAndCondModal' });
  }, [isVisible]);

  const agree = () => {
    EventLogger.actionEvent({ action: 'AgreeT&C', pageName: 'RupayActivation' });
    onProceedPress?.();
  };

  return (
    <Drawer isVisible={isVisible} closeModal={closeModal} label="Terms & Conditions">
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
          Terms & Conditions
        </VynText>
        <VynText textAlign="left" style={styles.text}>
          {'By clicking below, I agree to the '}
          <LegalLink document="mitc">MITC</LegalLink>
          {', '}
          <LegalLink document="tnc">Terms & Conditions</LegalLink>
          {' & '}
          <LegalLink document="keyFact">Key Fact statement</LegalLink>
          {' for RuPay credit card & credit card on UPI'}
        </VynText>
        <VynButton
          text="Agree"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={agree}
        />
        <BrandAndBankFooter />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 24 },
});
