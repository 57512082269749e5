import { StyleSheet, View } from 'react-native';
import { Path, Rect } from 'react-native-svg';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Illustration } from '../../../ui/illustrations/Illustration';
import { Badge, Ground } from '../../../ui/illustrations/parts';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface DeactivationModalProps {
  isVisible: boolean;
  close: () => void;
  /** True while the request to replace the active offer is running. */
  isBusy: boolean;
  proceed: () => void;
}

/** Asks the customer whether to replace the active offer, because only one offer can be active. */
export const DeactivationModal = ({ isVisible, close, isBusy, proceed }: DeactivationModalProps) => (
  // The sheet can't be closed while the active offer is being replaced, because the request can't be cancelled.
  <Drawer
    isVisible={isVisible}
    closeModal={() => !isBusy && close()}
    label="You already have an active offer"
  >
    <DrawerMarker />
    <View style={styles.column}>
      <Illustration width={SCREEN_WIDTH * 0.45}>
        <Ground fill={palette.greenTint} />
        <Rect x="72" y="64" width="112" height="76" rx="14" fill={palette.line} />
        <Rect x="110" y="100" width="128" height="86" rx="14" fill={palette.green} />
        <Path d="M130 130H200M130 152H176" stroke={palette.white} strokeWidth="9" strokeLinecap="round" />
        <Badge mark="check" />
      </Illustration>
      <VynText size="s" fontStyle="semiBold" style={styles.text}>
        Activating this offer deactivates your other offer instantly
      </VynText>
      <VynButton
        text="Proceed with Activation"
        type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
        onPress={proceed}
      />
      <UnderlineButton text="Keep the other offer active" disabled={isBusy} onPress={close} />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 22 },
});
