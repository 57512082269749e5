import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { CARD, DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { processTypes } from '../bridge/upiEnums';
import { useUpiManagement } from '../useUpiManagement';
import { returnHere } from './startFromHere';

/** The way to the SDK's pages for accounts and payments. */
export function UpiManagementBar() {
  const navigation = useNavigation();
  const isShown = useUpiManagement((state) => state.showScanAndPayButton);
  if (!isShown) return null;

  const press = () => {
    returnHere();
    navigation.navigate('UPIManagement', { processType: processTypes.MANAGEMENT });
  };
  return (
    <Touchable onPress={press} style={styles.row}>
      <RoundIcon name="settings" />
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left">
          Manage UPI
        </VynText>
        <VynText size="xxs" color="inactive" textAlign="left">
          Payment history and account management
        </VynText>
      </View>
      <Icon name="chevron-right" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...CARD,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
  texts: { flex: 1, gap: 2 },
});
