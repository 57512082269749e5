/*
 * Shows a sheet with numbered steps for a bank transfer and a note on how long NEFT can take. The
 * steps are fixed data that is turned into rows, while the parent controls whether the sheet is
 * open.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RepaymentSheet } from '../RepaymentSheet';

/**
 * The order matters, because the number of a step comes from its position: index 0 is shown as
 * "Step 1". The text serves as the key, so no two steps may have the same text.
 */
const steps: readonly [IconName, string][] = [
  ['content-copy', 'Copy your Quorvel account number.'],
  ['account-balance', 'Log in to your internet banking and add the Quorvel account as a beneficiary.'],
  ['arrow-up-right', 'Initiate NEFT/IMPS transfer to pay your Quorvel.'],
];

/** Explains how to pay the card's bill from the app of any bank. */
export const HowItWorksModal = ({
  isVisible,
  closeModal,
}: {
  isVisible: boolean;
  closeModal: () => void;
}) => (
  <RepaymentSheet title="How it works" isVisible={isVisible} closeModal={closeModal}>
    {steps.map(([icon, text], index) => (
      <View key={text} style={styles.step}>
        <RoundIcon name={icon} />
        <View style={styles.texts}>
          <VynText fontStyle="bold" textAlign="left">{`Step ${index + 1}`}</VynText>
          <VynText size="xs" color={THEME.text_body_main} textAlign="left" style={styles.text}>
            {text}
          </VynText>
        </View>
      </View>
    ))}
    <VynText size="xxs" color={THEME.text_warn} style={styles.note}>
      Note: Payment via NEFT may take up to 2 working days to reflect in your Quorvel app.
    </VynText>
  </RepaymentSheet>
);

/**
 * The texts take up the width beside the icon, so that long steps wrap. In the note, overflow
 * clips the tinted background to the rounded corners.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: DIMENSIONS.SPACING.r },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  text: { lineHeight: 20 },
  note: {
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    overflow: 'hidden',
    lineHeight: 18,
    backgroundColor: palette.amberTint,
  },
});
