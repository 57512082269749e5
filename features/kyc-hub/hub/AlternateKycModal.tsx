/*
 * Offers the KYC methods that the backend has enabled as alternatives to the video call. The store
 * `useKycCards` opens and closes the sheet, `useKycData` supplies the flags, and the confirmed
 * choice goes back to the store through `optForAlternateKyc`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useKycData } from '../../../shared/kyc-hub/KycData';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useKycCards } from './useKycCards';

/**
 * Each `flag` names the field of the KYC data that switches the row on. The order here is the
 * order on the screen.
 */
const ways = [
  { way: 'ckyc', flag: 'isCkycEnabledFromBff', text: 'Use the KYC I did earlier (CKYC)' },
  { way: 'pkyc', flag: 'isPkycEnabledFromBff', text: 'An agent visits me and checks my documents' },
] as const;

export function AlternateKycModal() {
  const isVisible = useKycCards((page) => page.showAltenateKycModal);
  const showOtherWays = useKycCards((page) => page.showOtherWays);
  return (
    <Drawer isVisible={isVisible} closeModal={() => showOtherWays(false)} label="Other ways">
      <DrawerMarker />
      <Choice />
    </Drawer>
  );
}

/**
 * Lets the applicant choose another KYC method. This is a separate component, so that the selection is reset each time
 * the sheet opens.
 */
function Choice() {
  const navigation = useNavigation();
  const known = useKycData();
  const optForAlternateKyc = useKycCards((page) => page.optForAlternateKyc);
  const offered = ways.filter(({ flag }) => known[flag]);
  // An index into `offered`, not into `ways`. If only `isPkycEnabledFromBff` is true, `offered`
  // has one entry, so index 0 is preselected and means 'pkyc'. With two entries nothing is
  // preselected.
  const [chosen, setChosen] = useState(offered.length === 1 ? 0 : undefined);
  // Undefined until a row is chosen. The button then looks inactive, and the check in its
  // `onPress` makes a press do nothing.
  const picked = chosen === undefined ? undefined : offered[chosen];
  return (
    <View style={styles.content}>
      <VynText size="r" fontStyle="bold" accessibilityRole="header">
        Do your KYC without a video call
      </VynText>
      <RadioRows
        label="Other ways"
        options={offered.map(({ text }) => text)}
        chosen={chosen}
        onChoose={setChosen}
      />
      <VynButton
        text="Continue"
        type={picked ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
        width="100%"
        onPress={() => picked && optForAlternateKyc(navigation, picked.way)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
});
