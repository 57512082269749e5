import { StyleSheet, View } from 'react-native';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { limitTerms } from './limitTerms';

interface LimitTermsDrawerProps {
  isVisible: boolean;
  closeModal: () => void;
}

export function LimitTermsDrawer({ isVisible, closeModal }: LimitTermsDrawerProps) {
  const isLower = useSession((data) => data.reviseCreditLimit) === 'decreaseLimit';
  return (
    <Drawer isVisible={isVisible} closeModal={closeModal} label="Terms & Conditions">
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Terms & Conditions
        </VynText>
        <VynText color={THEME.text_body_main} textAlign="left" style={styles.text}>
          {isLower ? limitTerms.revision : limitTerms.enhancement}
        </VynText>
        <VynButton
          text="Got It"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={closeModal}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.m },
  text: { lineHeight: 22 },
});
