/*
 * Draws the sheet with the offer's icon, title, text and buttons. It keeps no record of being
 * open: the parent passes isVisible and must change it in closeModal or upgradeHandler, because a
 * press here only calls those handlers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../../core/config/remoteConfigValues';
import type { MigrationMessage } from '../../../../shared/repayment/oldCard/MigrationHelpers';
import { tinted, VynButton } from '../../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { ModalLayer } from '../../../../ui/sheets/ModalLayer';
import { DIMENSIONS, MODAL, THEME } from '../../../../ui/theme/THEME';
import { useInsets } from '../../../../ui/useInsets';
import { VynText } from '../../../../ui/VynText';

interface MigrationOfferModalProps {
  isVisible?: boolean;
  closeModal?: () => void;
  upgradeHandler?: () => void;
  messageObj?: Pick<MigrationMessage, 'title' | 'subTitle' | 'btnText'>;
}

/**
 * Stands in for a missing handler, so that a press does nothing instead of failing.
 */
const nothing = () => {};

/**
 * Bottom sheet that offers the customer another credit card. The customer can close the sheet only with its buttons.
 */
export function MigrationOfferModal({
  isVisible = false,
  closeModal = nothing,
  upgradeHandler = nothing,
  messageObj = { title: '', subTitle: '', btnText: '' },
}: MigrationOfferModalProps) {
  // Read once, when the component mounts, so a config that arrives later can't add or remove the
  // button while the sheet is in use. Without a configured value, "Later" is shown; with false,
  // the offer button is the only one.
  const [showLater] = useState(() => remoteConfigValues.migration?.showLater ?? true);
  // Adds the screen's bottom inset to the normal spacing, which keeps the buttons clear of the
  // system's navigation area.
  const paddingBottom = DIMENSIONS.SPACING.l + useInsets().bottom;
  // The duration follows the new visibility: 1500 when the sheet opens and 1000 when it closes.
  return (
    <ModalLayer isVisible={isVisible} label={messageObj.title} duration={isVisible ? 1500 : 1000}>
      <View style={[MODAL.infoContainer, styles.sheet, { paddingBottom }]}>
        <RoundIcon name="credit-card" size={72} />
        <View style={styles.texts}>
          <VynText fontStyle="bold" textAlign="left" accessibilityRole="header">
            {messageObj.title}
          </VynText>
          <VynText size="xs" color={THEME.text_body_main} textAlign="left" style={styles.text}>
            {messageObj.subTitle}
          </VynText>
          <View style={styles.buttons}>
            {showLater && <VynButton text="Later" {...tinted} width="38%" onPress={closeModal} />}
            <VynButton text={messageObj.btnText} width="58%" onPress={upgradeHandler} />
          </View>
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * The buttons take 38% and 58% of their row, so the gap between them has to fit into the remaining
 * 4%.
 */
const styles = StyleSheet.create({
  sheet: {
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.r,
    paddingHorizontal: DIMENSIONS.SPACING.l,
    paddingTop: DIMENSIONS.SPACING.l,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  text: { lineHeight: 20 },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s, marginTop: DIMENSIONS.SPACING.sm },
});
