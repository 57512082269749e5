/*
 * Tells the applicant in a sheet that the agent can't visit the selected address. The sheet has no
 * state of its own: the button and the drawer both call `close`, and the parent then has to set
 * `isVisible` to false. Unlike `InfoModal`, it asks nothing, so it may be dismissed without an
 * answer.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes } from '../../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { Drawer } from '../../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/**
 * `PkycAddLocation` spreads `place.notServiceable` into these props, so renaming one here means
 * renaming it in that object too.
 */
interface AreaNotServiceableProps {
  isVisible: boolean;
  close: () => void;
}

export const AreaNotServiceable = ({ isVisible, close }: AreaNotServiceableProps) => (
  <Drawer isVisible={isVisible} closeModal={close} label="Area Not Serviceable">
    <DrawerMarker />
    <View style={styles.content}>
      <VynText size="r" fontStyle="bold" numberOfLines={1} accessibilityRole="header">
        Area Not Serviceable
      </VynText>
      <View style={styles.row}>
        <RoundIcon name="location-on" color={THEME.text_warn} backgroundColor={THEME.bg_yellow_info} />
        <VynText textAlign="left" style={styles.text}>
          Sorry, the selected address is not serviceable currently
        </VynText>
      </View>
      <VynButton text="Okay" type={VynButtonTypes.ACTIVE} width="100%" onPress={close} />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { flex: 1 },
});
