/*
 * Shows a sheet with a slider over the quoted tenures and, below it, the monthly instalment for
 * the tenure it stands on. The slider reports a tenure into local state, the matching quote is
 * looked up again on render, and that quote feeds the slider, the amount and the button text. The
 * parent learns of the tenure through onContinue when the button is pressed, and closing the sheet
 * is left to the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InstalmentDetail } from '../../../shared/emi/conversion/calculateInstalments';
import { tenureInWords } from '../../../shared/emi/tenures';
import { VynButton } from '../../../ui/buttons/VynButton';
import { EmiTenureSlider } from '../../../ui/forms/EmiTenureSlider';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface CustomTenureSelectorProps {
  isVisible: boolean;
  quotes: readonly InstalmentDetail[];
  /**
   * Tenure confirmed earlier, or undefined if there is none yet. It is just the starting position
   * of the slider.
   */
  chosen: number | undefined;
  closeModal: () => void;
  onContinue: (tenure: number) => void;
}

export const CustomTenureSelector = ({ isVisible, closeModal, ...choice }: CustomTenureSelectorProps) => (
  <Drawer isVisible={isVisible} closeModal={closeModal} propagateSwipe label="Choose your tenure">
    <DrawerMarker />
    <Choice {...choice} />
  </Drawer>
);

/**
 * Lets the customer choose a tenure. This component is mounted each time the sheet opens, so a tenure that wasn't
 * confirmed is forgotten.
 */
function Choice({ quotes, chosen, onContinue }: Omit<CustomTenureSelectorProps, 'isVisible' | 'closeModal'>) {
  const [tenure, setTenure] = useState(chosen);
  // A tenure without a quote falls back to the first quote. With quotes for 3, 6 and 12 and a
  // chosen tenure of 9, find returns undefined and the sheet starts at 3.
  const marked = quotes.find((quote) => quote.tenure === tenure) ?? quotes[0];
  // Without quotes there is no first one to fall back to, so the sheet stays empty apart from its
  // marker.
  if (!marked) return null;
  const nameOf = (value: number) => tenureInWords(value, marked.tenureUnit);
  return (
    <View style={styles.column}>
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        Choose your tenure
      </VynText>
      <EmiTenureSlider
        options={quotes.map((quote) => quote.tenure)}
        selectedValue={marked.tenure}
        nameOf={nameOf}
        width={SCREEN_WIDTH * 0.8}
        vibrateOnFocus
        onValueSelectedFinish={setTenure}
      />
      <View style={styles.instalment}>
        <VynText color={THEME.text_body_main}>You pay each month</VynText>
        <MoneyComp amount={marked.instalmentAmount} size="xl" />
        <VynText color={THEME.text_body_main}>{`for ${nameOf(marked.tenure)}`}</VynText>
      </View>
      <VynButton text={`Choose ${nameOf(marked.tenure)}`} onPress={() => onContinue(marked.tenure)} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.l },
  instalment: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderColor: THEME.pl_text_green,
    backgroundColor: THEME.pl_bg_green,
  },
});
