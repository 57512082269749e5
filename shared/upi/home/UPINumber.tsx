/*
 * Shows a link that starts the setup of a UPI number, the existing number, or both. The two parts
 * depend on separate values of the UPI store, and nothing is drawn if neither is set.
 */
import { StyleSheet, View } from 'react-native';
import { THEME } from '../../../ui/theme/THEME';
import { useUPINumberActivation } from '../useUPINumberActivation';
import { useUpiManagement } from '../useUpiManagement';
import { ChipLink } from './ChipLink';
import { ChipText } from './ChipText';

export function UPINumber() {
  const canSetUp = useUpiManagement((state) => state.showUpiNumber);
  // Tested with a ternary below, because `&&` would pass an empty text on as a bare string, which
  // React Native doesn't accept inside a `View`.
  const upiNumber = useUpiManagement((state) => state.upiNumber);
  return (
    <>
      {canSetUp && (
        <ChipLink
          value="Set up UPI Number"
          onPress={() => useUPINumberActivation.getState().startProcess()}
        />
      )}
      {upiNumber ? (
        <View style={styles.chip}>
          <ChipText label="UPI No:" value={upiNumber} />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 26,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 13,
    backgroundColor: THEME.pl_border_blue,
  },
});
